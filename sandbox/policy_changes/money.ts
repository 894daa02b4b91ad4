import { currency } from '../../base/amounts';

/** An amount as policy changes answer it, in whole cents. */
export function money(value: number) {
  const amount = Math.round(value * 100) / 100 || 0; // never -0
  return { amount, displayAmount: currency(amount), currency: 'usd' };
}
