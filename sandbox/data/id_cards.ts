/*
 * Joins the text of a sample card with its picture, read from disk and sent as base64, and with a
 * term of twelve months that began three months ago. An entry's key is also the name of its PNG in
 * `id_cards`, so the two have to be renamed together.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { inMonths, slashed } from './days';

/** What is printed on the sample cards. `tools/draw_id_cards.ts` makes the pictures. */
export const printedCards = {
  outback: {
    policyType: 'Auto',
    title: '2021 Subaru Outback',
    policyNumber: 'AU-4471902',
    insured: 'Margaret Allen',
    lines: ['VIN 4S4BTAFC3M3118205', 'NAIC 99147', 'Illinois'],
  },
  corolla: {
    policyType: 'Auto',
    title: '2019 Toyota Corolla',
    policyNumber: 'AU-5120386',
    insured: 'Margaret Allen',
    lines: ['VIN 2T1BURHE4KC190358', 'NAIC 99147', 'Illinois'],
  },
  biscuit: {
    policyType: 'Pet',
    title: 'Biscuit',
    policyNumber: 'PT-1190342',
    insured: 'Margaret Allen',
    lines: ['Dog, Beagle', 'Accident and illness', 'Show this card to your vet'],
  },
  temporary: {
    policyType: 'Auto',
    title: 'Temporary ID card',
    policyNumber: 'See your new declarations page',
    insured: 'The named insured of the policy',
    lines: ['For the vehicle changed last', 'NAIC 99147', 'Valid for 30 days'],
  },
};

/** One card as the service sends it. */
export function idCard(name: keyof typeof printedCards) {
  // `insured` and `lines` stay out of the answer. If the picture is missing, `readFileSync` throws
  // and no card is returned.
  const { policyType, title, policyNumber } = printedCards[name];
  return {
    policyType,
    title,
    policyNumber,
    encodedImage: readFileSync(join(__dirname, 'id_cards', `${name}.png`), 'base64'),
    effectiveDate: slashed(inMonths(-3)),
    expirationDate: slashed(inMonths(9)),
  };
}
