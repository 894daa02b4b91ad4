/*
 * Registers the billing routes with pagesOf under the feature name 'billing'; a page is then made
 * with its route and argument, as in billingPages.pageOf('/makePayment', account).
 */
import { pagesOf } from '../common/pages/pages_of';

/**
 * Keys and names must be kept letter for letter. Some routes are their own name, and the two
 * "Stop" and "Cancel" keys have no leading slash.
 */
export const billingPages = pagesOf('billing', {
  '/billingDetails': 'Billing Details',
  '/currentBills': 'Billing Timeline',
  '/futureBills': 'Future Bills',
  '/paymentsHistory': 'Payment History',
  '/billingDocuments': 'Billing Documents',
  '/billingDocumentViewer': 'View Billing Document',

  '/makePayment': 'Pay Bill',

  '/paymentMethodsSavedList': '/paymentMethodsSavedList',
  '/addPaymentMethods': 'Manage Payments - Add Payment method',
  '/editCardPaymentMethod': '/editCardPaymentMethod',
  '/editBankPaymentMethod': '/editBankPaymentMethod',

  '/automaticPaymentsSetup': 'Automatic Payments Setup First Time',
  '/automaticPaymentsLanding': 'Automatic Payments List',
  '/enrollAutomaticPayment': 'Enroll Automatic Payment Method',
  '/manageAutomaticPayment': '/manageAutomaticPayment',
  '/updateAutomaticPayment': 'Update Automatic Payment Method',
  '/replaceAutomaticPayment': 'Replace Automatic Payment Method',
  '/autopayEditBank': 'Automatic Payments - Edit Bank Account',
  '/autopayEditCreditCard': 'Automatic Payments -  Edit Credit Card', // analytics knows it with two blanks
  'Automatic Payments - Stop': 'Automatic Payments - Stop',
  'Automatic Payments - Cancel': 'Automatic Payments - Cancel',
});
