/** Blends two colours, written as #RRGGBB or #RRGGBBAA: `to` counts for the part `t`. */
export function lerp(from: string, to: string, t: number): string {
  const [start, end] = [channels(from), channels(to)];
  return `#${start.map((channel, index) => hex(channel * (1 - t) + end[index] * t)).join('')}`;
}

/** The colour at a position on a row of colours, each blending into the next. */
export function colorAlong(colors: readonly string[], position: number): string {
  const index = Math.max(0, Math.min(Math.floor(position), colors.length - 2));
  return lerp(colors[index], colors[index + 1], Math.max(0, Math.min(position - index, 1)));
}

const channels = (color: string) =>
  (color.slice(1) + 'FF')
    .match(/../g)!
    .slice(0, 4)
    .map(pair => parseInt(pair, 16));
const hex = (channel: number) => Math.trunc(channel).toString(16).padStart(2, '0').toUpperCase();
