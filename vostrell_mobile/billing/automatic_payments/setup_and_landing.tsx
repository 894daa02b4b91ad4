/*
 * Introduces automatic payments and lists the accounts, so that the customer can enrol them or
 * manage those already enrolled. The first time, accounts are ticked and enrolled together through
 * one button; later each row has its own button. The list follows the latest accounts that were
 * loaded, while the ticks are kept in the page and so outlast a reload. Enrolling itself happens
 * on the page opened from here, which receives the chosen accounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigator } from '../../../base/navigator';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { BigCheckboxButton } from '../../../vostrell_ui/choices/big_checkbox_button';
import { LoadingSwitch } from '../../../vostrell_ui/notices/loading_switch';
import { AlertText } from '../../../vostrell_ui/notices/spoken';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { logAnalyticsEvent } from '../../common/reports';
import type { BillingAccount } from '../../services/billing/billing_account';
import { AccountIcon } from '../account_title';
import { loadAccounts, useLatest } from '../billing_bloc';
import { BillingPage, Paragraphs } from '../billing_page';
import { lastFour } from '../billing_texts';
import { MethodButton } from '../method_row';
import { billingPages } from '../pages';
import { AccountRow, PlanPage } from './page_parts';

const setupInfo = [
  'Make your insurance payment on time, every time.',
  'Simply enter your preferred payment method and your payments will be automatically deducted at the same time each month.',
  'If you ever want to cancel automatic payments, you can do so online anytime.',
];

/** Explains automatic payments to a customer who has none yet. */
export function AutomaticPaymentsSetup({ billingAccounts }: { billingAccounts: readonly BillingAccount[] }) {
  const goOn = () => billingPages.open('/automaticPaymentsLanding', { billingAccounts, firstTimeSetup: true });
  return (
    <BillingPage pageTitle="Set up" onCancel={navigator.pop} onContinue={goOn}>
      <Paragraphs heading="Automatic Payments" texts={setupInfo} />
    </BillingPage>
  );
}

export interface AutomaticPaymentsArguments {
  billingAccounts: readonly BillingAccount[];
  firstTimeSetup: boolean;
}

/**
 * Both the buttons and the selection rest on this test, so an account that cannot be enrolled gets
 * no checkbox and is not picked from among several.
 */
const canEnroll = ({ payPlan }: BillingAccount) => payPlan.isDirectBilled;
const isPersonal = ({ type }: BillingAccount) => type === 'PERSONAL';

/** The accounts: the first time to tick those that shall pay automatically, later to enrol or manage each. */
export function AutomaticPaymentsLanding({ billingAccounts, firstTimeSetup }: AutomaticPaymentsArguments) {
  const latest = useLatest(billingAccounts);
  // Without data the list is empty, so the lines below work while accounts are still loading or
  // could not be loaded.
  const { data: accounts = [] } = latest;
  const isAlone = accounts.length === 1;
  // Records what was unticked, by position in the list, so each box starts ticked. Unticking the
  // third account gives { 2: true }. The positions must therefore mean the same accounts after a
  // reload.
  const [unticked, setUnticked] = useState<Record<number, boolean>>({});
  const [hasTried, setHasTried] = useState(false);
  // An account that stands alone has no checkbox the first time, so it counts as selected without
  // one.
  const selected = accounts.filter((account, index) => isAlone || (canEnroll(account) && !unticked[index]));

  function enroll(chosen: readonly BillingAccount[], personal: boolean) {
    logAnalyticsEvent('Selects add payment method via autopay');
    // With nothing chosen no page opens. The flag makes the list show its alert, which goes away
    // once an account is ticked, because the alert also requires an empty selection.
    if (chosen.length === 0) return setHasTried(true);
    billingPages.open('/enrollAutomaticPayment', { accounts: chosen, personal });
  }

  // The order of the cases matters: an enrolled account gets its manage button whether or not this
  // is the first time, and only then do the ways to enrol come into question.
  function leadingOf(account: BillingAccount, index: number) {
    const name = `billing account ${lastFour(account.accountNumber)}`;
    if (account.payPlan.hasAutoPay) {
      return <IconButton icon="edit" size={30} semanticLabel={`Manage ${name}`} onPressed={() => manage(account)} />;
    }
    // After the first setup each account is enrolled by its own button, so the selection plays no
    // part there.
    if (canEnroll(account) && !firstTimeSetup) {
      return (
        <IconButton
          icon="add"
          size={30}
          semanticLabel={`Enroll ${name}`}
          onPressed={() => enroll([account], isPersonal(account))}
        />
      );
    }
    // A single account leaves nothing to choose, so its icon takes the place of the checkbox.
    if (isAlone) return <AccountIcon account={account} />;
    // Builds on the previous state, so two quick changes don't overwrite each other. The value is
    // stored inverted, since the record holds what is unticked.
    const onChanged = (_: number, isTicked: boolean) => setUnticked(known => ({ ...known, [index]: !isTicked }));
    return (
      canEnroll(account) && (
        <BigCheckboxButton
          index={index}
          isChecked={!unticked[index]}
          semanticLabel={`Enroll ${name}`}
          onChanged={onChanged}
        />
      )
    );
  }

  // The amount is asked for only when the minimum due is above zero; a missing bill counts as
  // zero. The row itself still hides the amount of a paid bill.
  const list = () => (
    <>
      {accounts.map((account, index) => (
        <AccountRow
          key={index}
          account={account}
          leading={leadingOf(account, index)}
          showsAmount={(account.currentBill?.minimumDue ?? 0) > 0}
        />
      ))}
      {hasTried && selected.length === 0 && (
        <AlertText
          text="Select billing account(s) to add an automatic payment method"
          fontSize={14}
          color={VLColors.redAccent}
        />
      )}
      {firstTimeSetup && (
        <>
          <View style={styles.section}>
            <Copy text="Payment method" fontSize={20} role="heading" />
          </View>
          <MethodButton
            icon="add"
            title="Add payment method"
            onPressed={() => enroll(selected, accounts.some(isPersonal))}
          />
        </>
      )}
    </>
  );

  // A retry loads the accounts anew, and `useLatest` brings the result back into this page.
  return (
    <PlanPage>
      <LoadingSwitch state={latest} onRetry={loadAccounts}>
        {list}
      </LoadingSwitch>
    </PlanPage>
  );
}

function manage(account: BillingAccount) {
  logAnalyticsEvent('Selects manage button AutoPay');
  return billingPages.open('/manageAutomaticPayment', account);
}

const styles = StyleSheet.create({
  section: { paddingVertical: 12, borderBottomWidth: 1, borderColor: VLColors.green },
});
