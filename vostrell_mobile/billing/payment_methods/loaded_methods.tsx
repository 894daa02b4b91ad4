import type { ReactNode } from 'react';
import { BlocProvider, useBloc, useBlocState } from '../../../base/bloc_react';
import { type Page, navigator } from '../../../base/navigator';
import { warnOfLimit, fullTypes } from '../enter_method/method_limit';
import { billingPages } from '../pages';
import { PaymentMethodBloc, RetrievePaymentMethods } from './payment_method_bloc';

const load = () => new PaymentMethodBloc().add(new RetrievePaymentMethods());

/** Gives a page the saved methods: the list of the page that opened it, or one fresh from the service. */
export const LoadedMethods = ({ list, children }: { list?: PaymentMethodBloc; children: ReactNode }) => (
  <BlocProvider holders={[[PaymentMethodBloc, list ?? load]]}>{children}</BlocProvider>
);

/** For a page inside `LoadedMethods`. */
export function useLoadedMethods() {
  const list = useBloc(PaymentMethodBloc);
  const state = useBlocState(list);
  const reload = () => void list.add(new RetrievePaymentMethods());

  /** Opens a page that shares the list. Unless something was changed there, the list stays as it is. */
  async function open<Result>(page: Page<Result>) {
    const result = await navigator.push(page);
    if (!list.state.data) reload();
    return result;
  }

  /** Lets the customer add a method, if there is room for one, and resolves with it. */
  async function add() {
    if (fullTypes(state.data ?? []).length > 1) return void warnOfLimit('EFT');
    return open(billingPages.pageOf('/addPaymentMethods', list));
  }

  return { list, state, reload, open, add };
}
