import { customers } from '../data/customers';
import { people } from '../data/people';
import { Devices } from './devices';
import { Passcodes } from './passcodes';
import type { Customer } from './records';
import { Tokens } from './tokens';

/** Everything that the service knows. It lasts as long as the service runs. */
export class State {
  readonly customers: Customer[] = [...customers(), ...people()];
  readonly tokens = new Tokens();
  readonly passcodes = new Passcodes();
  readonly devices = new Devices();

  private readonly kept = new Map<unknown, unknown>();

  /** What a feature keeps for itself; it is made when it is first asked for. */
  of<Kept>(type: new (state: State) => Kept): Kept {
    if (!this.kept.has(type)) this.kept.set(type, new type(this));
    return this.kept.get(type) as Kept;
  }

  byNumber = (ecn?: string) => this.customers.find(customer => customer.ecn === ecn);
  byGuid = (guid?: string) => this.customers.find(({ account }) => account?.guid === guid);
  /** Letter case doesn't count in user names. */
  byUserName = (userName = '') =>
    this.customers.find(({ account }) => account?.userName.toLowerCase() === userName.toLowerCase());
  byAccessToken = (token?: string) => this.byNumber(this.tokens.holder(token));
}
