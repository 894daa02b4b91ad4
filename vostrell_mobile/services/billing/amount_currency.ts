import { currency } from '../../../base/amounts';
import { Model, number, text } from '../../../base/model';

/** An amount with the text that it is shown as. */
export class AmountCurrency extends Model({ amount: number, displayAmount: text, currency: text }) {
  /** The number in dollars and cents. */
  get formatted(): string | undefined {
    return this.amount === undefined ? undefined : currency(this.amount);
  }

  /** The service's text, or the number where it sent none. */
  get shown(): string | undefined {
    return this.displayAmount || this.formatted;
  }
}
