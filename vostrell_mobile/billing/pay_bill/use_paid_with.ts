import { useEffect, useState } from 'react';
import type { BillingAccount } from '../../services/billing/billing_account';
import { billingPages } from '../pages';
import { useLoadedMethods } from '../payment_methods/loaded_methods';
import { AlternatePay } from './alternate_pay';
import { type PaidWith, chooseMethod, isLinked, wallet } from './method_chooser';

/** What the customer pays with: the first linked method until another is chosen, and again if that one is removed. */
export function usePaidWith(account: BillingAccount) {
  const { list, state, open, add } = useLoadedMethods();
  const { data: methods = [] } = state;
  const [chosen, setChosen] = useState<PaidWith>();
  const [phoneHasWallet, setPhoneHasWallet] = useState(false);
  useEffect(() => void AlternatePay.isApplePaySupported().then(setPhoneHasWallet), []);

  async function choose() {
    const answer = await chooseMethod({ account, methods, hasWallet: phoneHasWallet && !account.isVaduvevozAccount });
    if (answer === 'edit') {
      return void (await open(billingPages.pageOf('/paymentMethodsSavedList', list)));
    }
    if (answer !== 'add') return setChosen(answer ?? chosen);
    const method = await add();
    if (method?.id) setChosen(method);
  }

  const usable = methods.filter(({ id }) => id);
  const preselected = usable.find(method => isLinked(method, account));
  const paidWith: PaidWith | undefined =
    chosen === wallet ? wallet : (usable.find(({ id }) => id === chosen?.id) ?? preselected);
  return { paidWith, choose };
}
