import { randomUUID } from 'node:crypto';
import type { Customer } from './records';

/** The one that every customer gets. */
export const passcode = '123456';
const life = 15 * 60_000;

interface Passcode {
  id: string;
  ecn: string;
  requested: Date;
  expires: Date;
}

/** The one live passcode of each customer, and the keys that accepted ones were exchanged for. */
export class Passcodes {
  private readonly live = new Map<string, Passcode>();
  private readonly keys = new Map<string, string>();

  /** Replaces the one that was live. */
  send({ ecn }: Customer): Passcode {
    const requested = new Date();
    const sent = { id: randomUUID(), ecn, requested, expires: new Date(requested.getTime() + life) };
    this.live.set(ecn, sent);
    return sent;
  }

  /** A right one is used up. */
  accept(ecn: string, code: unknown): boolean {
    const sent = this.live.get(ecn);
    const isRight = code === passcode && sent !== undefined && sent.expires > new Date();
    if (isRight) this.live.delete(ecn);
    return isRight;
  }

  /** The key that an account creation or a credential change has to show. */
  exchange(id: string, code: unknown): string | undefined {
    const sent = [...this.live.values()].find(one => one.id === id);
    if (!sent || !this.accept(sent.ecn, code)) return undefined;
    const key = randomUUID();
    this.keys.set(key, sent.ecn);
    return key;
  }

  isKeyOf = ({ ecn }: Customer, key: string) => this.keys.get(key) === ecn;
  useUp = (key: string) => this.keys.delete(key);
}
