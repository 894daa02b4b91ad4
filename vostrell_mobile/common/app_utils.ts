import { amountIn } from '../../base/amounts';
import { DateFormatter } from '../../base/date_formatter';
import type { Json } from '../../base/model';
import type { UIDisplayAddress } from '../services/accounts/ui_display_address';

const wordStart = /(?<![\p{L}\d'’])(?:[a-z]['’])?\p{L}/gu;

/** Gives each word a capital. A text all in capitals is made small first; in any other, inner capitals are meant. */
const capitalized = (text: string) =>
  (text === text.toUpperCase() ? text.toLowerCase() : text).replace(wordStart, start => start.toUpperCase());

const addressText = (address: UIDisplayAddress | undefined, afterCity: string) =>
  [
    address?.addressLine1 && `${address.addressLine1}\n`,
    address?.addressLine2 && `${capitalized(address.addressLine2)}\n`,
    address?.city && capitalized(address.city) + afterCity,
    address?.state && `${address.state} `,
    address?.postalCode,
  ].join('');

export const AppUtils = {
  /** The payload of a token; its signature is not checked. */
  decodeJWT(token: string): Json | undefined {
    const parts = token.split('.');
    if (parts.length !== 3) return void console.debug('Invalid JWT length');
    try {
      const bytes = atob(parts[1].replaceAll('-', '+').replaceAll('_', '/'));
      const payload = JSON.parse(new TextDecoder().decode(Uint8Array.from(bytes, byte => byte.charCodeAt(0))));
      if (payload?.constructor === Object) return payload;
    } catch {
      // the error would show pieces of the token
    }
    console.debug('Invalid JWT format');
  },

  /** Takes off what scanners add around the 17 characters. */
  normalizeVin(text: string | undefined): string {
    const [start, end] = { 18: [1, 18], 19: [1, 18], 20: [2, 19] }[text?.length ?? 0] ?? [0];
    return (text ?? '').slice(start, end).toUpperCase();
  },

  formatAddressData: (address: UIDisplayAddress | undefined) => addressText(address, ', '),
  /** For an address offered as a choice. */
  formatAddressForOption: (address: UIDisplayAddress | undefined) => addressText(address, ',\n '),

  getParsedYesNo: (value: string | undefined) => value === 'yes',
  isNumeric: (text: string | undefined) => /^\s*[+-]?(\d+\.?\d*|\.\d+)\s*$/.test(text ?? ''),

  /** Also takes codes apart: "CoOwner" gives "Co Owner". */
  toTitleCase: <T extends string | undefined>(text: T): T | string =>
    text && capitalized(/\s/.test(text) ? text : text.replace(/_+|(?<=[a-z])(?=[A-Z])/g, ' ')),
};

export const CheckCostChange = {
  /** Nothing where the amounts don't differ or one of them cannot be read. */
  costIncreased(newAmount: string | undefined, oldAmount: string | undefined): boolean | undefined {
    const difference = (amountIn(newAmount) ?? NaN) - (amountIn(oldAmount) ?? NaN);
    return difference ? difference > 0 : undefined;
  },

  formattedNewMonthlyPremium(text: string): string {
    const amount = amountIn(text);
    if (amount === undefined) return text;
    return Number.isInteger(amount) ? amount.toFixed(1) : String(amount);
  },
};

export const EffectiveDateUtility = {
  /** The effective date of a change of the policy with these details. */
  getEffectiveDate(
    details: { activeEnvironment?: string; policyChangeEffectiveDate?: string } | undefined,
  ): string | undefined {
    const isToday = ['prod', 'beta'].includes(details?.activeEnvironment ?? '');
    return isToday ? DateFormatter.format(new Date(), 'yyyy-MM-dd') : details?.policyChangeEffectiveDate;
  },
};
