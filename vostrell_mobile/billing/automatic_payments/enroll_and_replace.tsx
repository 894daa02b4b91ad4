/*
 * Lets the customer enter a new card or bank account, either to enrol accounts or to replace the
 * method that pays for one. Both pages share the same tabs, which log the attempt, apply the check
 * for bank accounts and pass a typed method on. Enrolling may succeed in part, so its page
 * remembers where each account stands from one try to the next, sends only those not yet enrolled,
 * and words the result for the customer.
 */
import { useState } from 'react';
import type { ResetDrag } from '../../../vostrell_ui/frame/drag_bar';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { logAnalyticsEvent } from '../../common/reports';
import type { BillingAccount } from '../../services/billing/billing_account';
import { useSignedInCustomer } from '../../services/signed_in_customer';
import { lastFour } from '../billing_texts';
import { maySubmitBankAccount, showRefusal } from '../enter_method/bank_submission';
import { type BankAccountKind, MethodTabs } from '../enter_method/method_tabs';
import { IncompleteEnrolment, type Standing, StartAutomaticPayment, type TypedMethod } from './automatic_payment_bloc';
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
  // Lives as long as the page and is empty before the first try. Its keys are the account objects,
  // so the `accounts` given to the page must stay the same instances between tries.
  const [standings, setStandings] = useState<Standings>(new Map());

  async function enroll(method: TypedMethod, resetDrag: ResetDrag) {
    // The first try sends every account. If 1001 and 1003 were then enrolled, the next sends 1002
    // alone. Unconfirmed accounts are sent again too.
    const notEnrolled = accounts.filter(account => standings.get(account) !== 'enrolled');
    await change(new StartAutomaticPayment(notEnrolled, method), async ({ message, cause }) => {
      // A failure without standings, such as a thrown error, changes nothing that is known.
      // Otherwise the latest standing wins, except that a refusal never replaces an earlier one:
      // 1002 unconfirmed and then refused stays unconfirmed.
      const now = cause instanceof IncompleteEnrolment ? merged(standings, cause.standings) : standings;
      // The new state reaches this component only with the next render, so the report below uses
      // `now` and not `standings`.
      setStandings(now);
      await showRefusal(message, report(now));
      resetDrag();
    });
  }

  return (
    <AutomaticPaymentTabs
      personal={personal}
      reportedAs={kind => `Enrolled with ${kind} - Automatic Payments`}
      onSubmit={enroll}
    />
  );
}

type Standings = ReadonlyMap<BillingAccount, Standing>;

/** A refusal of the second try doesn't tell what became of an unconfirmed first. */
const merged = (before: Standings, latest: Standings): Standings =>
  new Map([...before, ...[...latest].filter(([account, standing]) => standing !== 'refused' || !before.has(account))]);

/**
 * The order here is the order in which the sentences appear in the report.
 */
const sentences: [Standing, (accounts: string) => string][] = [
  ['enrolled', accounts => `Enrolled: ${accounts}`],
  ['refused', accounts => `Not enrolled: ${accounts}`],
  [
    'unconfirmed',
    accounts =>
      mayHaveGoneThrough(`the enrollment of ${accounts}`, 'Please check your automatic payments before you try again.'),
  ],
];

/** Which account stands where, unless the refusal holds for them all. */
function report(standings: Standings): string[] {
  const all = [...standings];
  // Also true for an empty map, so a failure that came without standings shows its message alone.
  if (all.every(([, standing]) => standing === 'refused')) return [];
  return sentences.flatMap(([told, sentence]) => {
    // Standings of enrolled, refused, enrolled for 1001 to 1003 give "billing accounts 1001, 1003"
    // and "billing account 1002". A standing that no account has yields no sentence.
    const numbers = all.filter(([, standing]) => standing === told).map(([account]) => lastFour(account.accountNumber));
    if (numbers.length === 0) return [];
    return sentence(`billing ${numbers.length > 1 ? 'accounts' : 'account'} ${numbers.join(', ')}`);
  });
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
  onSubmit(method: TypedMethod, resetDrag: ResetDrag): Promise<void>;
}

function AutomaticPaymentTabs({ personal, reportedAs, onSubmit }: TabsProps) {
  const { user } = useSignedInCustomer();
  // Only the names are known beforehand; the address starts empty. Here the note about the next
  // cycle depends on `personal`.
  const input = { payer: { firstName: user?.firstName, lastName: user?.lastName }, beginsNextCycle: personal };

  function submitCard(entries: CardEntries, resetDrag: ResetDrag) {
    logAnalyticsEvent(reportedAs('Card'));
    return onSubmit(cardOf(entries), resetDrag);
  }

  async function submitBankAccount(entries: BankEntries, kind: BankAccountKind, resetDrag: ResetDrag) {
    // Logged before the check, so an attempt that the check stops is reported as well.
    logAnalyticsEvent(reportedAs(kind));
    if (await maySubmitBankAccount()) await onSubmit(bankAccountOf(entries, kind), resetDrag);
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
