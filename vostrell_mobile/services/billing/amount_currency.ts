import { Model, number, text } from '../../../base/model';

/** An amount with the text that it is shown as. */
export class AmountCurrency extends Model({ amount: number, displayAmount: text, currency: text }) {}
