/*
 * Connects the billing paths with their pages and lists the blocs that billing provides.
 * BillingRoutes states what argument a path takes, the module declaration adds those paths to the
 * app's shared Routes, and billingRoutes holds the builders that turn the argument into a page's
 * props. Pages that work with payment methods are wrapped in LoadedMethods, which gets the
 * caller's list where the route carries one. The holders at the end are factories for blocs that
 * are looked up by class.
 */
import type { Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { BillingAccount } from '../services/billing/billing_account';
import type { BillingDocuments } from '../services/billing/billing_documents';
import type { PaymentMethod } from '../services/billing/payment_method';
import { AutomaticPaymentBloc } from './automatic_payments/automatic_payment_bloc';
import { EditAutomaticPaymentBank, EditAutomaticPaymentCard } from './automatic_payments/edit_automatic_payment';
import {
  EnrollAutomaticPayment,
  type Enrolment,
  ReplaceAutomaticPayment,
} from './automatic_payments/enroll_and_replace';
import { ManageAutomaticPayment, UpdateAutomaticPayment } from './automatic_payments/manage_automatic_payment';
import {
  type AutomaticPaymentsArguments,
  AutomaticPaymentsLanding,
  AutomaticPaymentsSetup,
} from './automatic_payments/setup_and_landing';
import { RemoveAutomaticPayment, SuspendAutomaticPayment } from './automatic_payments/stop_and_cancel';
import { BillingBloc } from './billing_bloc';
import { MakePayment } from './pay_bill/make_payment';
import { PaymentBloc } from './pay_bill/payment_bloc';
import { AddPaymentMethods } from './payment_methods/add_payment_methods';
import { EditBankPaymentMethod, EditCardPaymentMethod } from './payment_methods/edit_payment_methods';
import { LoadedMethods } from './payment_methods/loaded_methods';
import type { PaymentMethodBloc } from './payment_methods/payment_method_bloc';
import { SavedPaymentMethodsView } from './payment_methods/saved_payment_methods';
import { BillingDetails } from './read_details/billing_details';
import {
  type BillingDocumentsArguments,
  BillingDocumentsPage,
  BillingDocumentViewerPage,
} from './read_details/billing_documents';
import { CurrentBills, FutureBills } from './read_details/bills';
import { type PaymentHistoryArguments, PaymentsHistory } from './read_details/payments_history';

/**
 * For pages that need nothing beyond the account. The name 'billing' is also the key under which
 * billingRoutes lists the builders.
 */
type AccountRoute = Route<'billing', BillingAccount>;

/**
 * The two edit routes take both parts because they go to different places: the method to the edit
 * page, the list to the LoadedMethods around it.
 */
interface MethodOfList {
  /**
   * The payment method that the edit page is opened for.
   */
  method: PaymentMethod;
  /**
   * The caller's own bloc, so the edit page sits under the list it was opened from.
   */
  list: PaymentMethodBloc;
}

/**
 * The list is optional for the saved methods alone, so that page can be opened with no argument,
 * as the action bar does. The add and edit routes require it. Two of the paths are phrases with
 * spaces and without a slash; like the others they are plain keys and must match those in
 * billingRoutes letter for letter.
 */
interface BillingRoutes {
  '/billingDetails': AccountRoute;
  '/currentBills': AccountRoute;
  '/futureBills': AccountRoute;
  '/paymentsHistory': Route<'billing', PaymentHistoryArguments>;
  '/billingDocuments': Route<'billing', BillingDocumentsArguments>;
  '/billingDocumentViewer': Route<'billing', BillingDocuments>;

  '/makePayment': AccountRoute;

  /** From a page that has loaded the list already, opened with that. */
  '/paymentMethodsSavedList': Route<'billing', PaymentMethodBloc | undefined>;
  '/addPaymentMethods': Route<'billing', PaymentMethodBloc, PaymentMethod>;
  '/editCardPaymentMethod': Route<'billing', MethodOfList, PaymentMethod>;
  '/editBankPaymentMethod': Route<'billing', MethodOfList, PaymentMethod>;

  '/automaticPaymentsSetup': Route<'billing', readonly BillingAccount[]>;
  '/automaticPaymentsLanding': Route<'billing', AutomaticPaymentsArguments>;
  '/enrollAutomaticPayment': Route<'billing', Enrolment>;
  '/manageAutomaticPayment': AccountRoute;
  '/updateAutomaticPayment': AccountRoute;
  '/replaceAutomaticPayment': AccountRoute;
  '/autopayEditBank': AccountRoute;
  '/autopayEditCreditCard': AccountRoute;
  'Automatic Payments - Stop': AccountRoute;
  'Automatic Payments - Cancel': AccountRoute;
}
/**
 * Interface merging adds the billing paths to Routes in base/routes, so code typed against Routes
 * knows them and their arguments. It works on types alone and leaves nothing at run time. The
 * module path must keep pointing at the file that declares Routes, or the merge misses its target.
 */
declare module '../../base/routes' {
  interface Routes extends BillingRoutes {}
}

/**
 * A new path belongs in two places: its type in BillingRoutes and its builder here. Builders that
 * spread their argument, such as the one for '/paymentsHistory', tie the field names of the
 * argument to the props of the page, so renaming one changes both. '/makePayment' gives
 * LoadedMethods no list, and '/paymentMethodsSavedList' may pass undefined, so LoadedMethods has
 * to cope without one.
 */
export const billingRoutes: RouteTables<BillingRoutes> = {
  billing: {
    '/billingDetails': account => <BillingDetails account={account} />,
    '/currentBills': account => <CurrentBills account={account} />,
    '/futureBills': account => <FutureBills account={account} />,
    '/paymentsHistory': history => <PaymentsHistory {...history} />,
    '/billingDocuments': list => <BillingDocumentsPage {...list} />,
    '/billingDocumentViewer': document => <BillingDocumentViewerPage document={document} />,

    '/makePayment': account => (
      <LoadedMethods>
        <MakePayment account={account} />
      </LoadedMethods>
    ),

    '/paymentMethodsSavedList': list => (
      <LoadedMethods list={list}>
        <SavedPaymentMethodsView />
      </LoadedMethods>
    ),
    '/addPaymentMethods': list => (
      <LoadedMethods list={list}>
        <AddPaymentMethods />
      </LoadedMethods>
    ),
    '/editCardPaymentMethod': ({ method, list }) => (
      <LoadedMethods list={list}>
        <EditCardPaymentMethod method={method} />
      </LoadedMethods>
    ),
    '/editBankPaymentMethod': ({ method, list }) => (
      <LoadedMethods list={list}>
        <EditBankPaymentMethod method={method} />
      </LoadedMethods>
    ),

    '/automaticPaymentsSetup': accounts => <AutomaticPaymentsSetup billingAccounts={accounts} />,
    '/automaticPaymentsLanding': list => <AutomaticPaymentsLanding {...list} />,
    '/enrollAutomaticPayment': enrolment => <EnrollAutomaticPayment {...enrolment} />,
    '/manageAutomaticPayment': account => <ManageAutomaticPayment account={account} />,
    '/updateAutomaticPayment': account => <UpdateAutomaticPayment account={account} />,
    '/replaceAutomaticPayment': account => <ReplaceAutomaticPayment account={account} />,
    '/autopayEditBank': account => <EditAutomaticPaymentBank account={account} />,
    '/autopayEditCreditCard': account => <EditAutomaticPaymentCard account={account} />,
    'Automatic Payments - Stop': account => <SuspendAutomaticPayment account={account} />,
    'Automatic Payments - Cancel': account => <RemoveAutomaticPayment account={account} />,
  },
};

/**
 * Each entry pairs a class with a function that makes an instance, so loading this module creates
 * no bloc. The class serves as the key: BillAction gets its bloc with useBloc(BillingBloc).
 * PaymentMethodBloc is not listed, since it travels as a route argument.
 */
export const billingHolders: Provided = [
  [BillingBloc, () => new BillingBloc()],
  [PaymentBloc, () => new PaymentBloc()],
  [AutomaticPaymentBloc, () => new AutomaticPaymentBloc()],
];
