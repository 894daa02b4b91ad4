/*
 * Draws the current bill and the future bills of an account, each with the events that changed the
 * amount. Both pages work from the account they are given and share the title, the event count and
 * the event line. The current bill also breaks each event down by product, while future bills stop
 * at the line itself.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy, VLText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { BillingEvent } from '../../services/billing/bill';
import type { BillingAccount } from '../../services/billing/billing_account';
import { accountTitle } from '../account_title';
import { amountText, monthDay } from '../billing_texts';
import { AmountRow, Entry, IconHeading, ReadingPage } from './page_parts';

/** The current bill, and what changed it, policy by policy. */
export function CurrentBills({ account }: { account: BillingAccount }) {
  // The empty object stands in for a missing current bill, so the page still opens, with a count
  // of 0 and no events.
  const { dueDate, remainingMinimumDue, impactingEventsCount = 0, billingEvents = [] } = account.currentBill ?? {};
  return (
    <ReadingPage pageTitle="Current bills" hasBand>
      <Title account={account} />
      <Entry>
        <AmountRow title={monthDay(dueDate)} amount={amountText(remainingMinimumDue)} />
        <EventCount count={impactingEventsCount} />
      </Entry>
      {billingEvents.map((event, index) => (
        <Entry key={index}>
          <EventLine event={event} />
          <EventDetails event={event} />
        </Entry>
      ))}
    </ReadingPage>
  );
}

export function FutureBills({ account }: { account: BillingAccount }) {
  const { paymentMethod } = account.payPlan;
  // Undefined when the pay plan has no payment method, in which case the row's notes hold no text.
  const autopay = paymentMethod && `Autopay - ${paymentMethod.displayedInfo}`;
  return (
    <ReadingPage pageTitle="Future bills" hasBand>
      <Title account={account} />
      {account.futureBills?.map(({ dueDate, minimumDue, billingEvents }, index) => (
        <Entry key={index}>
          <AmountRow title={monthDay(dueDate)} notes={[autopay]} amount={amountText(minimumDue)} />
          {billingEvents.length > 0 && <EventCount count={billingEvents.length} />}
          {billingEvents.map((event, place) => (
            <View key={place} style={styles.ruled}>
              <EventLine event={event} />
            </View>
          ))}
        </Entry>
      ))}
    </ReadingPage>
  );
}

function Title({ account }: { account: BillingAccount }) {
  // Without a title the falsy value itself is returned, so no entry is drawn.
  const title = accountTitle(account);
  return (
    title && (
      <Entry>
        <IconHeading icon={title.icon} text={`${title.name} ${title.number}`} />
      </Entry>
    )
  );
}

/**
 * The two pages count differently: the current bill brings its own number, shown even when it is
 * 0, while a future bill uses the length of its event list and leaves this row out when that is
 * empty.
 */
const EventCount = ({ count }: { count: number }) => (
  <View style={styles.count}>
    <Icon name="info" />
    <Copy text={`${count} event(s) impacted your bill`} />
  </View>
);

const EventLine = ({ event: { date = '', message } }: { event: BillingEvent }) => (
  <VLText>
    <Copy text={`${date}: `} fontWeight="700" />
    {message}
  </VLText>
);

/**
 * Lists the changes by product, in descending order: for 'Auto' and 'Home' the comparison gives 1,
 * which puts 'Home' first. The list is copied beforehand because `sort` works in place and would
 * reorder the account's own data. Equal names keep their order.
 */
const EventDetails = ({ event: { billingEventDetails = [] } }: { event: BillingEvent }) =>
  [...billingEventDetails]
    .sort(({ product: a = '' }, { product: b = '' }) => Number(a < b) - Number(a > b))
    .map(({ product = '', changes = [] }, index) => (
      <View key={index} style={[styles.detail, index > 0 && styles.ruled]}>
        <Copy text={product} fontWeight="600" color={VLColors.green} />
        {changes.map((change, place) => (
          <Copy key={place} text={`• ${change}`} />
        ))}
      </View>
    ));

/**
 * `ruled` draws its line above an element. Future bills use it for each event, the details from
 * the second product on, so no line separates an event from its first product.
 */
const styles = StyleSheet.create({
  count: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  detail: { gap: 4, marginLeft: 15 },
  ruled: { paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth, borderColor: VLColors.neutralCool1 },
});
