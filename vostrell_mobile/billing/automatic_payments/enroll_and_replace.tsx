import { useState } from 'react';
import { logAnalyticsEvent } from '../../common/util';
import type { BillingAccount } from '../../services/billing/billing_account';
import { useSignedInCustomer } from '../../services/signed_in_customer';
import { maySubmitBankAccount, showRefusal } from '../enter_method/bank_submission';
import { type BankAccountKind, MethodTabs } from '../enter_method/method_tabs';
import { EnrollAutomaticPaymentEvent, type TypedMethod } from './automatic_payment_bloc';
import {
  type BankEntries,
  BankPaymentMethodInput,
  type CardEntries,
  CardPaymentMethodInput,
  bankAccountOf,
  cardOf,
} from './method_inputs';
import { useMethodChange, usePlanChange } from './use_plan_change';

export interface Enrolment {
  accounts: readonly BillingAccount[];
  /** Whether an account of type "PERSONAL" is concerned. */
  personal: boolean;
}

export function EnrollAutomaticPayment({ accounts, personal }: Enrolment) {
  const change = usePlanChange();
  const [notEnrolled, setNotEnrolled] = useState(accounts);

  async function enroll(method: TypedMethod) {
    const failure = await change(new EnrollAutomaticPaymentEvent(notEnrolled, method));
    if (!failure) return;
    setNotEnrolled(failure.failedAccounts ?? notEnrolled);
    await showRefusal(failure.message);
  }

  return (
    <AutomaticPaymentTabs
      personal={personal}
      reportedAs={kind => `Enrolled with ${kind} - Automatic Payments`}
      onSubmit={enroll}
    />
  );
}

export function ReplaceAutomaticPayment({ account }: { account: BillingAccount }) {
  const replace = useMethodChange(account);
  return (
    <AutomaticPaymentTabs
      personal={account.type === 'PERSONAL'}
      reportedAs={kind => `${kind === 'Card' ? 'Replace' : 'Replaced'} Automatic Payment ${kind}`}
      onSubmit={replace}
    />
  );
}

interface TabsProps {
  personal: boolean;
  reportedAs(kind: 'Card' | BankAccountKind): string;
  onSubmit(method: TypedMethod): Promise<void>;
}

function AutomaticPaymentTabs({ personal, reportedAs, onSubmit }: TabsProps) {
  const { user } = useSignedInCustomer();
  const input = { payer: { firstName: user?.firstName, lastName: user?.lastName }, beginsNextCycle: personal };

  function submitCard(entries: CardEntries) {
    logAnalyticsEvent(reportedAs('Card'));
    return onSubmit(cardOf(entries));
  }

  async function submitBankAccount(entries: BankEntries, kind: BankAccountKind) {
    logAnalyticsEvent(reportedAs(kind));
    if (await maySubmitBankAccount()) await onSubmit(bankAccountOf(entries, kind));
  }

  return (
    <MethodTabs
      cardFields={<CardPaymentMethodInput {...input} />}
      bankFields={<BankPaymentMethodInput {...input} />}
      onCard={submitCard}
      onBank={submitBankAccount}
    />
  );
}
