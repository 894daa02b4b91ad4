/** Takes off what scanners add around the 17 characters. */
export function normalizeVin(text: string | undefined): string {
  const [start, end] = { 18: [1, 18], 19: [1, 18], 20: [2, 19] }[text?.length ?? 0] ?? [0];
  return (text ?? '').slice(start, end).toUpperCase();
}
