import { Model, flag, object, or, text } from '../../../base/model';
import type { EncryptedCard } from '../payment_cards/encryption_repository';
import { Payer } from './payer';
import type { PaymentMethod } from './payment_method';

/** Saves or changes a bank account, for payments or for the automatic payment of a bill. */
export class BankPaymentMethodAddRequest extends Model({
  id: text,
  preferred: flag,
  type: or(text, 'EFT'),
  bankRoutingNumber: text,
  bankAccountNumber: text,
  bankAccountType: text,
  payer: object(() => Payer),
}) {
  /** Whether a method that the service holds looks like this one. */
  describes({ bankRoutingNumber, bankAccountNumberMasked }: PaymentMethod): boolean {
    return (
      bankRoutingNumber === this.bankRoutingNumber &&
      bankAccountNumberMasked?.slice(-3) === this.bankAccountNumber?.slice(-3)
    );
  }
}

/** The same for a card, whose number goes out encrypted. */
export class PaymentMethodCardRequest extends Model({
  id: text,
  preferred: or(flag, false),
  type: or(text, 'CARD'),
  brand: text,
  cardNumberEncrypted: text,
  cardNumberLastFour: text,
  sessionKey: text,
  fingerPrint: text,
  profileId: text,
  expirationDate: text,
  cvv: text,
  payer: object(() => Payer),
}) {
  static constructWithEncryptedCard(
    card: EncryptedCard,
    more: Partial<Pick<PaymentMethodCardRequest, 'id' | 'preferred' | 'expirationDate' | 'cvv' | 'payer'>>,
  ) {
    return new PaymentMethodCardRequest({
      ...more,
      id: more.id || undefined,
      brand: card.cardType,
      cardNumberEncrypted: card.encryptedCardNumber,
      cardNumberLastFour: card.last4Digits,
      sessionKey: card.sessionKey,
      fingerPrint: card.recipientCertificateFingerPrint,
      profileId: card.profileRefNum,
    });
  }

  describes({ cardNumberLastFour, expirationDate }: PaymentMethod): boolean {
    return cardNumberLastFour === this.cardNumberLastFour && expirationDate === this.expirationDate;
  }
}
