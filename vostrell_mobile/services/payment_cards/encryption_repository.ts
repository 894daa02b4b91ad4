import { Model, text } from '../../../base/model';
import { MobileException } from '../client/exceptions';
import { CardEncryptionProvider, CardEncryptionRequest } from './card_encryption_provider';
import { PaymentCardProfileProvider, PaymentCardProfileRequest } from './payment_card_profile_provider';

/** A card as the billing service may have it. */
export class EncryptedCard extends Model({
  cardType: text,
  encryptedCardNumber: text,
  last4Digits: text,
  sessionKey: text,
  recipientCertificateFingerPrint: text,
  /** Names the card's profile at the payment processor. */
  profileRefNum: text,
}) {}

interface TypedCard {
  billingZip: string;
  cardholderName: string;
  cardNumber: string;
  cardType: string;
  expiryMonth: string;
  expiryYear: string;
}

export const EncryptionRepository = {
  /** Encrypts the card, then makes its profile. The first step that fails or gives no value ends it with its message. */
  async encryptBankcard({ billingZip, cardholderName, cardNumber, ...card }: TypedCard): Promise<EncryptedCard> {
    const encryption = await CardEncryptionProvider.encryptBankCard(new CardEncryptionRequest({ ...card, cardNumber }));
    if (!encryption.encryptedCardNumber) throw refusal(encryption);

    const profile = await PaymentCardProfileProvider.createPaymentCardProfile(
      new PaymentCardProfileRequest({
        cardholderName,
        billingZIP: billingZip,
        accountNumber: cardNumber,
        expirationDate: card.expiryYear + card.expiryMonth,
      }),
    );
    if (!profile.profileRefNum) throw refusal(profile);

    const { cardType } = card;
    return new EncryptedCard({ ...encryption, cardType, profileRefNum: profile.profileRefNum });
  },
};

interface Step {
  statusCode?: number;
  message?: string;
  developerMessage?: string;
  statusMessage?: string;
}
const refusal = ({ statusCode = 500, message, developerMessage, statusMessage }: Step) =>
  new MobileException(statusCode, { message: message ?? statusMessage, developerMessage });
