import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { ClaimAdjuster } from '../../claims/models/claim';
import { SubmittedClaimPage, WhomToContact } from '../../claims/wizard/submitted_claim';
import { CallTile, MailTile } from '../../common/elements/contact_tile';
import { launchURL } from '../../common/links';
import { settings } from '../../settings';
import { steps } from '../steps';
import { forgetClaim, useAutoClaim } from '../wizard/auto_claim_page';
import { ChosenShop, NextSteps } from './chosen_services';

/** Milliseconds that the page needs to slide out of sight. */
const leaving = 750;

export function AutoClaimSuccess() {
  const state = useAutoClaim();
  const { claimNumber, adjuster = claimsService } = state.autoClaimData;

  return (
    <SubmittedClaimPage
      claimNumber={claimNumber}
      returnText="Return to claims"
      onReturn={() => setTimeout(forgetClaim, leaving)}
    >
      <NextSteps state={state} />
      <TrackOnline />
      <ClaimQuestions adjuster={adjuster} />
      <ChosenShop state={state} />
    </SubmittedClaimPage>
  );
}

const openTracking = () =>
  launchURL(settings.web.login, {
    analyticsText: 'claimsAutoSuccessTrackYourClaim',
    parameters: { page: steps.screenOf('/autoClaimSuccessRoute') },
  });

const TrackOnline = () => (
  <View style={styles.tracking}>
    <Copy text="Track your claim online" color={VLColors.teal} fontSize={20} role="heading" />
    <Copy
      text={`Visit ${settings.web.name} to track your claim anytime. Your claim status is available on your Auto Policy dashboard.`}
    />
    <View style={styles.button}>
      <VLOutlineButton text="Track your claim" onPressed={openTracking} />
    </View>
  </View>
);

/** Stands in until the claim has an adjuster. */
const claimsService = new ClaimAdjuster({
  displayName: 'Vostrell Claims Service',
  phoneNumber: settings.phone.claimsAndRoadside,
});

function ClaimQuestions({ adjuster: { displayName, phoneNumber, email } }: { adjuster: ClaimAdjuster }) {
  if (!displayName || !(phoneNumber || email)) return null;
  return (
    <WhomToContact name={displayName} about="General claim questions">
      {!!phoneNumber && <CallTile phone={phoneNumber} title="Phone number" color={VLColors.teal} />}
      {!!email && <MailTile email={email} color={VLColors.teal} />}
    </WhomToContact>
  );
}

const styles = StyleSheet.create({ tracking: { gap: 8 }, button: { width: 200, marginTop: 4 } });
