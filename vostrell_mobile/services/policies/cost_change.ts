import { amountIn } from '../../../base/amounts';

export const CheckCostChange = {
  /** Nothing where the amounts don't differ or one of them cannot be read. */
  costIncreased(newAmount: string | undefined, oldAmount: string | undefined): boolean | undefined {
    const difference = (amountIn(newAmount) ?? NaN) - (amountIn(oldAmount) ?? NaN);
    return difference ? difference > 0 : undefined;
  },
};
