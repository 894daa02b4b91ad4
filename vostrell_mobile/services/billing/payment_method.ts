import { Model, at, flag, list, number, object, or, text } from '../../../base/model';
import { anything, sentOnly } from '../client/fields';
import { ServiceResponse, flat } from '../client/service_response';
import { Payer } from './payer';

/** What a payment is made with: a card, a bank account, a saved one of these, or the phone's wallet. */
export class PaymentMethod extends Model({
  id: text,
  /** "CARD", "EFT" for a bank account, "SAVED", or a kind of wallet. */
  type: text,
  description: text,
  preferred: or(flag, false),
  brand: text,
  cardNumberLastFour: text,
  expirationDate: text,
  bankName: text,
  bankRoutingNumber: text,
  bankAccountType: text,
  bankAccountNumber: text,
  bankAccountNumberEncrypted: text,
  bankAccountNumberMasked: text,
  /** What the wallet hands over for the payment. */
  paymentData: sentOnly(anything()),
  payer: object(() => Payer),
  displayOrder: number,
}) {
  toJson() {
    const { bankName: _, ...body } = super.toJson();
    return { ...body, orderId: null };
  }

  /** The kind, as pages name it. */
  get extractPaymentMethodType(): string {
    return this.names.kind;
  }

  /** The label in lists and pickers. */
  get displayedInfo(): string {
    return this.names.label;
  }

  private get names() {
    const { brand = '', cardNumberLastFour = '', bankAccountNumberMasked = '' } = this;
    const account = this.bankAccountType?.toUpperCase() === 'CHECKING' ? 'Checking' : 'Savings';
    const cardName = brand.includes('American') ? 'AmEx' : brand;
    const names: Record<string, { kind: string; label: string }> = {
      CARD: { kind: 'Credit/Debit Card', label: `${cardName} ${cardNumberLastFour.slice(-4)}` },
      EFT: { kind: account, label: `${account} ${bankAccountNumberMasked.slice(-3)}` },
      SAVED: { kind: 'Saved Payment Method', label: '' },
      DIGITAL_WALLET: { kind: 'Digital Wallet', label: '' },
    };
    return names[this.type ?? ''] ?? { kind: '', label: '' };
  }
}

export class PaymentMethodResponse extends ServiceResponse({
  methods: at('data', list(object(() => PaymentMethod))),
  method: flat(() => PaymentMethod, 'data'),
}) {}
