import type { ReactNode } from 'react';
import { BlocProvider, useBloc, useBlocState } from '../../../base/bloc_react';
import { Argument } from '../../../base/routes';
import { warnOfLimit, fullTypes } from '../enter_method/method_limit';
import { openBillingPage } from '../open_billing_page';
import { PaymentMethodBloc, RetrievePaymentMethodsEvent } from './payment_method_bloc';

/** Gives a page its own list of the saved methods, fresh from the service. */
export const LoadedMethods = ({ children }: { children: ReactNode }) => (
  <BlocProvider holders={[[PaymentMethodBloc, () => new PaymentMethodBloc().add(new RetrievePaymentMethodsEvent())]]}>
    {children}
  </BlocProvider>
);

/** For a page inside `LoadedMethods`. */
export function useLoadedMethods() {
  const bloc = useBloc(PaymentMethodBloc);
  const { paymentMethods: methods, hasFailed = false } = useBlocState(bloc);
  const reload = () => void bloc.add(new RetrievePaymentMethodsEvent());

  /** Lets the customer add a method, if there is room for one, and resolves with it. */
  async function add() {
    const saved = methods ?? [];
    if (fullTypes(saved).length > 1) return void warnOfLimit('EFT');
    const added = await openBillingPage(
      new Argument('/addPaymentMethods', 'Manage Payments - Add Payment method', saved),
    );
    reload(); // also without one: its answer may have been lost
    return added;
  }

  return { methods, hasFailed, reload, add };
}
