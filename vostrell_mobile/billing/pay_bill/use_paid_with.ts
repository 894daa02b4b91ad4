import { useEffect, useState } from 'react';
import { Argument } from '../../../base/routes';
import type { BillingAccount } from '../../services/billing/billing_account';
import type { PaymentMethod } from '../../services/billing/payment_method';
import { openBillingPage } from '../open_billing_page';
import { useLoadedMethods } from '../payment_methods/loaded_methods';
import { AlternatePay } from './alternate_pay';
import { type PaidWith, chooseMethod, isLinked, wallet } from './method_chooser';

/** What the customer pays with: the first linked method until another is chosen, and again if that one is removed. */
export function usePaidWith(account: BillingAccount) {
  const { methods = [], add, reload } = useLoadedMethods();
  const [chosen, setChosen] = useState<PaidWith>();
  // The service's list may lag behind; the payment must not slip back to the first method then.
  const [added, setAdded] = useState<PaymentMethod>();
  const [phoneHasWallet, setPhoneHasWallet] = useState(false);
  useEffect(() => void AlternatePay.isApplePaySupported().then(setPhoneHasWallet), []);

  async function choose() {
    const answer = await chooseMethod({ account, methods, hasWallet: phoneHasWallet && !account.isVaduvevozAccount });
    if (answer === 'edit') {
      await openBillingPage(new Argument('/paymentMethodsSavedList', '/paymentMethodsSavedList'));
      setAdded(undefined);
      return reload();
    }
    if (answer !== 'add') return setChosen(answer ?? chosen);
    const method = await add();
    if (!method?.id) return;
    setAdded(method);
    setChosen(method);
  }

  const usable = (added ? [...methods, added] : methods).filter(({ id }) => id);
  const preselected = usable.find(method => isLinked(method, account));
  const paidWith: PaidWith | undefined =
    chosen === wallet ? wallet : (usable.find(({ id }) => id === chosen?.id) ?? preselected);
  return { paidWith, choose };
}
