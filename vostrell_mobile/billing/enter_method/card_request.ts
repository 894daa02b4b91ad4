/*
 * Turns a typed card into the request that saves it. The expiry is parsed before the number goes
 * out for encryption, so an unreadable or past date costs no call. The CVV is not handed to the
 * encryption step and joins the encrypted card only in the final request.
 */
import { DateFormatter } from '../../../base/date_formatter';
import type { Payer } from '../../services/billing/payer';
import { PaymentMethodCardRequest } from '../../services/billing/payment_method_requests';
import { MobileException, isRefusal } from '../../services/client/exceptions';
import { EncryptionRepository } from '../../services/payment_cards/encryption_repository';
import { generalMessage } from '../../settings';

export interface TypedCard {
  /** May hold blanks. */
  cardNumber: string;
  /** MM/YY, or MM/YYYY as some cards have it */
  expirationDate: string;
  cvv: string;
  payer: Payer;
}

/**
 * The patterns cover the whole number, so length counts as much as prefix, and blanks must be gone
 * before the test.
 */
const brands: readonly [brand: string, numbers: RegExp][] = [
  ['Mastercard', /^(5[1-5]\d\d|222[1-9]|22[3-9]\d|2[3-6]\d\d|27[01]\d|2720)\d{12}$/],
  ['American Express', /^3[47]\d{13}$/],
  ['Discover', /^6(011|5\d\d)\d{12}$/],
];

export const CardBrand = {
  findType: (cardNumber: string) => brands.find(([, numbers]) => numbers.test(cardNumber))?.[0] ?? 'Visa',
};

/**
 * Gives an error found on the device the shape of a service's refusal, so that callers read the
 * message of both in one way.
 */
const refusal = (message: string) => new MobileException(400, { message });

/** Gives a typed expiry its century. */
export function parseExpiryMonthYear(typed: string) {
  // An optional 20 before the year is dropped, so 07/30 and 07/2030 both give 07 and 30. Without a
  // match the empty array leaves shortYear undefined.
  const [, month, shortYear] = /^(0[1-9]|1[0-2])\/(?:20)?(\d\d)$/.exec(typed) ?? [];
  if (!shortYear) throw refusal('Please enter the expiration date as MM/YY.');
  const year = DateFormatter.getCurrentYearPrefix() + shortYear;
  // The Date month counts from 0, so 05 means June here, and day 0 of June is May 31. The card is
  // good through that day.
  const lastDay = new Date(Number(year), Number(month), 0);
  if (DateFormatter.daysFromToday(lastDay) < 0) throw refusal('This expiration date has passed. Please check it.');
  return { month, year, expirationDate: `${month}/${year}` };
}

/** Has a card encrypted and makes the request that saves it. What this throws carries the message to show. */
export async function cardRequest(
  { cardNumber: typedNumber, expirationDate: typedExpiry, cvv, payer }: TypedCard,
  more: { id?: string; preferred?: boolean } = {},
): Promise<PaymentMethodCardRequest> {
  const cardNumber = typedNumber.replaceAll(' ', '');
  const { month, year, expirationDate } = parseExpiryMonthYear(typedExpiry);
  const card = await EncryptionRepository.encryptBankcard({
    billingZip: payer.postalCode ?? '',
    cardholderName: `${payer.firstName} ${payer.lastName}`,
    cardNumber,
    cardType: CardBrand.findType(cardNumber),
    expiryMonth: month,
    expiryYear: year,
  }).catch(error => {
    // Replaces whatever went wrong with one of two messages fit for the customer; the original
    // error goes no further.
    throw refusal(isCardRefused(error) ? 'Credit card number is invalid' : generalMessage);
  });
  return PaymentMethodCardRequest.constructWithEncryptedCard(card, { ...more, expirationDate, cvv, payer });
}

/** A gateway that answers nothing has not judged the card. */
const isCardRefused = (error: unknown) =>
  isRefusal(error) && (error.statusCode !== 200 || Boolean(error.messages.message));
