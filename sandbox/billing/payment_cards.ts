import { randomBytes, randomUUID } from 'node:crypto';
import { family, Refusal, signedIn } from '../calls/service';

const refusedCard = '4000000000000002';
const isCardNumber = (text: unknown) => typeof text === 'string' && /^\d{13,19}$/.test(text) && text !== refusedCard;

class Gateway {
  /** How it answered last: in plain JSON, or in JSON inside a text. */
  answersInText = true;
}

/** Encrypts card numbers for the payment processor. Every other answer is JSON inside a text. */
export const cardEncryption = family().post('/credit-cards/chase-payment-tech/encrypt', signedIn, c => {
  const { cardType, cardNumber } = c.var.body;
  if (!isCardNumber(cardNumber)) throw new Refusal(400, 'Credit card number is invalid');
  const answer = {
    encryptedCardNumber: randomBytes(48).toString('base64'),
    sessionKey: randomBytes(24).toString('base64'),
    recipientCertificateFingerPrint: randomBytes(20).toString('hex'),
    last4Digits: cardNumber.slice(-4),
    cardType,
  };
  const gateway = c.var.state.of(Gateway);
  gateway.answersInText = !gateway.answersInText;
  return c.json(gateway.answersInText ? JSON.stringify(answer) : answer);
});

/** Keeps a profile of each card at the payment processor. */
export const cardProfiles = family().post('/payment-card-profiles', signedIn, c => {
  const { accountNumber, expirationDate } = c.var.body;
  if (!isCardNumber(accountNumber) || !/^\d{6}$/.test(expirationDate)) {
    throw new Refusal(400, 'Credit card number is invalid');
  }
  return c.json({ profileRefNum: randomUUID(), status: '0', statusMessage: 'Profile Created' });
});
