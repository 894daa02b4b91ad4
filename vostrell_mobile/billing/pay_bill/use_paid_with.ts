import { useEffect, useState } from 'react';
import { Argument } from '../../../base/routes';
import type { BillingAccount } from '../../services/billing/billing_account';
import { openBillingPage } from '../open_billing_page';
import { useLoadedMethods } from '../payment_methods/loaded_methods';
import { AlternatePay } from './alternate_pay';
import { type PaidWith, chooseMethod, wallet } from './method_chooser';

/** What the customer pays with: the first saved method until another is chosen, and again if that one is removed. */
export function usePaidWith(account: BillingAccount) {
  const { methods = [], add, reload } = useLoadedMethods();
  const [chosen, setChosen] = useState<PaidWith>();
  const [phoneHasWallet, setPhoneHasWallet] = useState(false);
  useEffect(() => void AlternatePay.isApplePaySupported().then(setPhoneHasWallet), []);

  async function choose() {
    const answer = await chooseMethod({ account, methods, hasWallet: phoneHasWallet && !account.isVaduvevozAccount });
    if (answer === 'edit') {
      await openBillingPage(new Argument('/paymentMethodsSavedList', '/paymentMethodsSavedList'));
      return reload();
    }
    const method = answer === 'add' ? await add() : answer;
    if (method) setChosen(method);
  }

  const usable = methods.filter(({ id }) => id);
  const paidWith: PaidWith | undefined =
    chosen === wallet ? wallet : (usable.find(({ id }) => id === chosen?.id) ?? usable.at(0));
  return { paidWith, choose };
}
