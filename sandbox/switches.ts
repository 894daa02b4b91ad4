/** What a call is answered instead of the true answer. With a `delay` alone the true answer comes, but late. */
export interface Instead {
  /** 200 unless given. */
  status?: number;
  /** Empty unless given. */
  body?: 'empty' | 'broken' | 'html' | object;
  /** Milliseconds. */
  delay?: number;
  /** The connection ends without an answer. */
  drop?: boolean;
  /** The service does what the call asks for, and only its answer is lost or replaced. */
  takesEffect?: boolean;
  /** For how many calls; one unless given. 0 takes back what was said for the path. */
  times?: number;
  method?: string;
}

/** What the next calls are answered instead, for tests and demonstrations. */
export class Switches {
  private set: (Instead & { path: string; times: number })[] = [];

  answer(path: string, instead: Instead) {
    const { times = 1 } = instead;
    if (times === 0) this.set = this.set.filter(one => one.path !== path);
    else this.set.push({ ...instead, path, times });
  }

  /** Those for a number of calls come first, in their order; then the newest of those for all calls. */
  take(method: string, path: string): Instead | undefined {
    const fitting = this.set.filter(one => path.includes(one.path) && (one.method ?? method) === method);
    const found = fitting.find(({ times }) => times < Infinity) ?? fitting.at(-1);
    if (found && --found.times === 0) this.set.splice(this.set.indexOf(found), 1);
    return found;
  }

  clear() {
    this.set = [];
  }
}

const json = 'application/json';
const bodies = {
  empty: [null, json],
  broken: ['{"message": "The answer was cut o', json],
  html: ['<!doctype html><title>502 Bad Gateway</title><h1>Bad Gateway</h1>', 'text/html'],
} as const;

export function otherAnswer({ status = 200, body = 'empty' }: Instead): Response {
  const [text, type] = typeof body === 'string' ? bodies[body] : [JSON.stringify(body), json];
  return new Response(text, { status, headers: { 'Content-Type': type } });
}
