/*
 * Shows the customer's billing accounts as a scrolling list of tiles, or the one notice that fits
 * when there is no list to show. Two blocs feed it: BillingBloc with the accounts and ContextBloc
 * with the customer's context. What appears is settled by early returns, in the order commercial,
 * waiting, empty or failed, and then the tiles. That order matters, since the later cases rely on
 * the earlier ones being ruled out.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocListener, useBlocState } from '../../../base/bloc_react';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { Icon } from '../../../vostrell_ui/icons';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { SystemDown } from '../../../vostrell_ui/notices/system_error';
import { Copy } from '../../../vostrell_ui/text/text';
import { CollectionNotice } from '../../common/collections/collection_notice';
import { ContextBloc } from '../../common/collections/context_bloc';
import { ScrollCollectionsFooter } from '../../common/collections/scroll_collections_footer';
import { WorkingOnIt } from '../../common/collections/working_on_it';
import { AppRating } from '../../common/rating/app_rating';
import { settings } from '../../settings';
import { BillingBloc, loadAccounts } from '../billing_bloc';
import { ActionBar } from './action_bar';
import { BillingPoliciesTiles } from './billing_tile';

const pageName = 'Billing scroll collection';

/** The "Bills" of the signed-in home: one tile for each billing account. */
export function BillingScrollCollection() {
  const billing = useBloc(BillingBloc);
  const { data: accounts, hasFailed } = useBlocState(billing);
  const { context } = useBlocState(useBloc(ContextBloc));
  // An empty list is truthy too, so a customer without bills also gets to the rating; a state
  // without data does not.
  useBlocListener(billing, ({ data }) => data && AppRating.show());

  // Shared by the commercial notice and the empty or failed one, so a refresh there calls the same
  // loader as a refresh of the list.
  const notice = { pageName, onRefresh: loadAccounts };
  if (context === 'commercial') {
    return (
      <CollectionNotice {...notice}>
        <WorkingOnIt pageName={pageName} url={settings.web.commercialQuickPay} />
      </CollectionNotice>
    );
  }
  // Without the test of hasFailed, a failed load would leave the spinner turning for good.
  if (!accounts && !hasFailed) return <ContentSpinner />;
  // Both undefined and [] stop here, but they differ: [] is truthy and gives NoBills, while
  // undefined can by now mean only a failure and gives SystemDown.
  if (!accounts?.length)
    return <CollectionNotice {...notice}>{accounts ? <NoBills /> : <SystemDown />}</CollectionNotice>;
  return (
    <DefaultPageScroll onRefresh={loadAccounts}>
      <ActionBar accounts={accounts} />
      {accounts.map((account, index) => (
        <BillingPoliciesTiles key={index} account={account} />
      ))}
      <ScrollCollectionsFooter pageName={pageName} />
    </DefaultPageScroll>
  );
}

/**
 * Each text is also the React key of its row, so no two may be the same.
 */
const reasonsForNoBills = [
  "You don't have a bill due at this time",
  'Your account is new and our system hasn’t generated billing details yet',
  'Our app doesn’t support billing details for your policy type at this time',
  'Your account has been canceled and only your policy information is temporarily available',
];

const NoBills = () => (
  <View style={styles.notice}>
    <View style={[styles.row, styles.centered]}>
      <Icon name="info" size={50} />
      <Copy text="Hmm. No bills here..." fontSize={24} fontWeight="700" role="heading" style={styles.rest} />
    </View>
    <Copy text="This can happen if:" fontWeight="700" />
    {reasonsForNoBills.map(reason => (
      <View key={reason} style={styles.row}>
        <Copy text="•" />
        <Copy text={reason} style={styles.rest} />
      </View>
    ))}
  </View>
);

/**
 * The style "rest" takes the width left in a row, so that long text wraps beside its icon or
 * bullet.
 */
const styles = StyleSheet.create({
  notice: { padding: 20, gap: 15 },
  row: { flexDirection: 'row', gap: 10 },
  centered: { alignItems: 'center' },
  rest: { flex: 1 },
});
