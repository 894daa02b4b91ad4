import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { VLPrimaryButton } from '../../../vostrell_ui/buttons/buttons';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { ScrollCollectionError } from '../../../vostrell_ui/notices/scroll_collection_error';
import { SystemDown } from '../../../vostrell_ui/notices/system_error';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { CollectionNotice } from '../../common/collections/collection_notice';
import { ContextBloc } from '../../common/collections/context_bloc';
import { ScrollCollectionsFooter } from '../../common/collections/scroll_collections_footer';
import { launchURL } from '../../common/links';
import { AuthBloc } from '../../services/auth_bloc';
import { settings } from '../../settings';
import { ClaimsBloc, ClaimsInitial, loadClaims } from '../claims_bloc';
import { isAutoOrProperty } from '../start/start_claim';
import { AccidentChecklist, ClaimTiles } from './claim_tiles';
import { ClaimsActionBar } from './claims_action_bar';

const pageName = 'Claims scroll collection';

/** The customer's claims and the ways to a new one: a page of the signed-in home. */
export function ClaimsScrollCollection({ roadsideButton }: { roadsideButton: ReactNode }) {
  const state = useBlocState(useBloc(ClaimsBloc));
  const isCommercial = useBlocState(useBloc(ContextBloc), ({ context }) => context === 'commercial');
  const couldClaim = useBlocState(useBloc(AuthBloc), ({ identity }) =>
    identity?.authority?.agreementAuthorities?.some(isAutoOrProperty),
  );

  const { data: claims, hasFailed } = state;
  if (state instanceof ClaimsInitial) {
    if (couldClaim) return <DefaultPageScroll onRefresh={loadClaims}>{null}</DefaultPageScroll>;
    return (
      <CollectionNotice pageName={pageName} onRefresh={loadClaims}>
        <NoCurrentClaims />
      </CollectionNotice>
    );
  }
  if (!claims && !hasFailed) return <ContentSpinner />;

  const NoClaims = hasFailed ? SystemDown : isCommercial ? NoClaimsHereCommercial : NoClaimsHere;
  return (
    <DefaultPageScroll onRefresh={loadClaims}>
      <ClaimsActionBar isCommercial={isCommercial} roadsideButton={roadsideButton} />
      {(claims?.length || !isCommercial) && <AccidentChecklist />}
      {claims?.length ? <ClaimTiles claims={claims} /> : <NoClaims />}
      <ClaimDisclaimer />
      <ScrollCollectionsFooter pageName={pageName} />
    </DefaultPageScroll>
  );
}

const NoClaimsHere = () => (
  <View style={styles.notice}>
    <Copy text="No claims here." role="heading" style={styles.title} />
    <Copy text="Should you ever need to file a claim, we'll guide you through the process, from getting roadside assistance to reporting and tracking your claim." />
  </View>
);

const NoClaimsHereCommercial = () => (
  <View style={styles.notice}>
    <Copy text="Looking for a commercial claim?" role="heading" style={styles.title} />
  </View>
);

const NoCurrentClaims = () => (
  <ScrollCollectionError
    title="You have no current claims!"
    message="But if you did, you could file and track claims, get roadside assistance and more, all right here."
    icon="accident"
  />
);

const ClaimDisclaimer = () => (
  <View style={styles.disclaimer}>
    <Copy text={`Track your claim on ${settings.web.name}`} style={styles.centered} />
    <VLPrimaryButton text="Track a claim" color={VLColors.teal} onPressed={() => launchURL(settings.web.login)} />
  </View>
);

const styles = StyleSheet.create({
  notice: { padding: 20, gap: 10 },
  title: { fontSize: 20, fontWeight: '600' },
  /** Takes the free height, so that the footer stands at the foot of a short page. */
  disclaimer: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 15,
    padding: 20,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: VLColors.teal50,
  },
  centered: { textAlign: 'center' },
});
