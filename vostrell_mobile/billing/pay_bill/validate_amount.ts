import { readAmount } from '../../../base/amounts';

/** What the check of a typed payment reads of a billing account. */
interface PayableAccount {
  isSapBillingAccount?: boolean;
  relatedPolicies?: readonly { policyStatus?: string }[];
  currentBill?: { remainingMinimumDue?: number; minPayAmount?: number; maxPayAmount?: number };
}

/** What an account of this kind takes at once, by type of payment method. */
const sapLimits: Record<string, number> = { CARD: 10_000, EFT: 100_000 };

/** Some keypads have only the comma, so without a point it is the decimal point. "1,200" could mean either: no amount. */
export function readTypedAmount(typed: string): number | undefined {
  const withPoint = typed.includes('.') ? typed : typed.replace(',', '.');
  return /\.\d{3}/.test(withPoint) ? undefined : readAmount(withPoint);
}

/** Checks a typed payment for an account and the type of the chosen payment method, "CARD" or "EFT". */
export const validateAmount =
  (account?: PayableAccount, paymentType?: string) =>
  (value: string | undefined): string | undefined => {
    if (value === undefined) return undefined;
    const amount = readTypedAmount(value);
    if (amount === undefined && value.includes(',')) return 'Use a comma only before the cents';
    if (amount === undefined || amount < 1) return 'Enter amount greater than 1.00';

    const { remainingMinimumDue = 0, minPayAmount = 0, maxPayAmount = Infinity } = account?.currentBill ?? {};
    const isWarned = account?.relatedPolicies?.some(policy => policy.policyStatus?.toLowerCase().includes('warned'));
    if (isWarned && amount < remainingMinimumDue) return ` Pay at least ${remainingMinimumDue.toFixed(2)}`;
    const isSap = account?.isSapBillingAccount;
    if (isSap && amount < minPayAmount) return ` Pay at least ${minPayAmount.toFixed(2)}`;
    if (isSap && amount > maxPayAmount) return ` Pay at most ${maxPayAmount.toFixed(2)}`;
    const limit = isSap ? sapLimits[paymentType ?? ''] : 10_000;
    return amount >= limit ? `Enter amount less than ${limit.toFixed(2)}` : undefined;
  };
