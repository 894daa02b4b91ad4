import { randomUUID } from 'node:crypto';
import type { Customer } from './records';

/** Whom a passcode has confirmed on which device. Several customers can share one. */
export class Devices {
  private readonly confirmed = new Map<string, Set<string>>();

  knows = ({ ecn }: Customer, token = '') => this.confirmed.get(token)?.has(ecn) ?? false;

  /** Gives the token by which the device is known from now on. */
  confirm({ ecn }: Customer, token = ''): string {
    const held = this.confirmed.get(token);
    if (held) {
      held.add(ecn);
      return token;
    }
    const made = randomUUID();
    this.confirmed.set(made, new Set([ecn]));
    return made;
  }
}
