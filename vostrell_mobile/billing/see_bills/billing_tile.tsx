/*
 * Draws the tile of one billing account, from its heading down to the payment. The account alone
 * decides which parts appear: BillLines and BillAction need a current bill, and the two states of
 * isVaduvevozAccount bring either the note that nothing is due or the button that leads on. Header
 * and policyLines work out the texts at the top.
 */
import { StyleSheet, View } from 'react-native';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import type { BillingAccount, RelatedPolicy } from '../../services/billing/billing_account';
import { accountCaption, accountTitle, linesOf } from '../account_title';
import { billingPages } from '../pages';
import { BillAction } from './bill_action';
import { BillLines } from './bill_lines';

/** One billing account: what it is for, what is due, and the one thing to do about it. */
export function BillingPoliciesTiles({ account }: { account: BillingAccount }) {
  // An account without related policies gets an empty list, which policyLines turns into no lines
  // at all.
  const { currentBill, relatedPolicies = [] } = account;
  return (
    <View role="group" aria-label={accountCaption(account)} style={styles.tile}>
      <Header account={account} />
      <View>
        {policyLines(relatedPolicies).map((line, index) => (
          <Copy key={index} text={line} />
        ))}
      </View>
      {currentBill && <BillLines account={account} bill={currentBill} />}
      {currentBill && <BillAction account={account} bill={currentBill} />}
      {!currentBill && account.isVaduvevozAccount && (
        <View style={styles.row}>
          <Icon name="info" size={30} />
          <Copy text="No payment is due at this time." fontSize={14} />
        </View>
      )}
    </View>
  );
}

function Header({ account }: { account: BillingAccount }) {
  const heading = accountTitle(account);
  // Shared by the title and the forward button, so that both open the same page with the same
  // account.
  const openDetails = () => billingPages.open('/billingDetails', account);
  return (
    <View style={[styles.row, styles.header]}>
      {heading && <Icon name={heading.icon} size={60} />}
      {heading && (
        <FadingButton onPressed={openDetails} style={styles.title}>
          <Copy text={heading.title} fontSize={20} fontWeight="700" maxFontSizeMultiplier={1.1} role="heading" />
        </FadingButton>
      )}
      {!account.isVaduvevozAccount && (
        <IconButton icon="forward" size={30} semanticLabel="Proceed to Billing Details" onPressed={openDetails} />
      )}
    </View>
  );
}

/**
 * Two or more policies are joined into one sentence: Auto, Home and Boat give "Auto, Home and Boat
 * policies". A single one must go the other way, because slice(0, -1) would leave nothing before
 * the "and".
 */
function policyLines(policies: readonly RelatedPolicy[]): string[] {
  if (policies.length < 2) return policies.flatMap(linesOf);
  const titles = policies.map(({ policyTitle }) => policyTitle);
  return [`${titles.slice(0, -1).join(', ')} and ${titles.at(-1)} policies`];
}

/**
 * The header packs its content to the end, which keeps the forward button on the right when there
 * is no heading to fill the row.
 */
const styles = StyleSheet.create({
  tile: { padding: 20, gap: 15, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: VLColors.green50 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  header: { justifyContent: 'flex-end' },
  title: { flex: 1, minHeight: 44, justifyContent: 'center' },
});
