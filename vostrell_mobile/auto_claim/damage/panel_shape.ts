interface Point {
  x: number;
  y: number;
}

/** Enough straight pieces for a curve that a finger cannot tell them from it. */
const steps = [1, 2, 3, 4, 5, 6, 7, 8].map(step => step / 8);

/**
 * The area inside the path of a panel. Phones and browsers each have their own idea of which shape a touch hits, so
 * the app works it out itself.
 */
export class PanelShape {
  private readonly corners: Point[] = [];

  constructor(path: string) {
    for (const command of path.match(/[MLQ][^A-Z]+/g) ?? []) {
      const [x, y, endX, endY] = command.slice(1).trim().split(' ').map(Number);
      if (command[0] === 'Q') this.addCurve({ control: { x, y }, end: { x: endX, y: endY } });
      else this.corners.push({ x, y });
    }
  }

  /** By the non-zero rule. */
  contains({ x, y }: Point): boolean {
    let winding = 0;
    this.corners.forEach((to, index) => {
      const from = this.corners.at(index - 1)!;
      const crossesLevel = from.y <= y !== to.y <= y;
      if (crossesLevel && x < from.x + ((y - from.y) / (to.y - from.y)) * (to.x - from.x)) {
        winding += Math.sign(to.y - from.y);
      }
    });
    return winding !== 0;
  }

  get bounds() {
    const xs = this.corners.map(({ x }) => x);
    const ys = this.corners.map(({ y }) => y);
    const [left, top] = [Math.min(...xs), Math.min(...ys)];
    return { left, top, width: Math.max(...xs) - left, height: Math.max(...ys) - top };
  }

  private addCurve({ control, end }: { control: Point; end: Point }) {
    const start = this.corners.at(-1)!;
    const along = (axis: keyof Point, t: number) =>
      (1 - t) ** 2 * start[axis] + 2 * t * (1 - t) * control[axis] + t ** 2 * end[axis];
    this.corners.push(...steps.map(t => ({ x: along('x', t), y: along('y', t) })));
  }
}
