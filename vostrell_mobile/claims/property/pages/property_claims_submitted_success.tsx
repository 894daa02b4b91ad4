/*
 * Shows the number of the submitted claim, whom to contact about it, and advice on handling the
 * damage. The number and the adjuster come from the claim in the bloc's state, which the service's
 * answer to the submission has replaced.
 */
import { useBloc, useBlocState } from '../../../../base/bloc_react';
import { Copy } from '../../../../vostrell_ui/text/text';
import { VLColors } from '../../../../vostrell_ui/theme/colors';
import { CallTile, MailTile } from '../../../common/elements/contact_tile';
import { Bullets } from '../../wizard/bullets';
import { SubmittedClaimPage, WhomToContact } from '../../wizard/submitted_claim';
import { PropertyClaimsBloc } from '../property_claims_bloc';

const advice = [
  'Take pictures of the damaged property before it’s repaired, or make a list. Do not discard any items.',
  'To preserve and protect your property, make reasonable temporary repairs and secure windows and doors.',
  'Save any receipts for possible reimbursement.',
];

export function PropertyClaimsSubmittedSuccess() {
  // The empty fallbacks here and below let the page render without a claim or an adjuster: each
  // value is then undefined, and the advice still appears.
  const { claimNumber, adjuster } = useBlocState(useBloc(PropertyClaimsBloc)).claim ?? {};
  // An empty phone number or email counts as absent: `!!` turns it into false, which renders
  // nothing.
  const { displayName, phoneNumber, email } = adjuster ?? {};
  return (
    <SubmittedClaimPage claimNumber={claimNumber} returnText="Return to Claims">
      <Copy text="Your claims associate will contact you soon. Refer to your email for more information and next steps." />
      <WhomToContact name={displayName} about="General claim questions">
        {!!phoneNumber && <CallTile phone={phoneNumber} title="Phone number" color={VLColors.teal} />}
        {!!email && <MailTile email={email} title="Email Address" color={VLColors.teal} />}
      </WhomToContact>
      <Bullets items={advice} />
    </SubmittedClaimPage>
  );
}
