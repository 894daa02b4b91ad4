/*
 * Begins the property claim wizard with one yes or no question that steers the whole page. The
 * answer sets the text and handler of the main button and decides whether the date and time fields
 * are drawn. On the path that opens a claim, the moment goes to the bloc in `CreatePropertyClaim`,
 * and the incident details follow.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../../base/bloc_react';
import { type YesNo, VLYesNo } from '../../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../../vostrell_ui/forms/form';
import { Label } from '../../../../vostrell_ui/forms/label';
import { Copy } from '../../../../vostrell_ui/text/text';
import { callNumber } from '../../../common/call_number';
import { useSend } from '../../../common/use_send';
import { goBackTo } from '../../../services/session';
import { settings } from '../../../settings';
import { Bullets } from '../../wizard/bullets';
import { Expectations } from '../../wizard/expectations';
import { IncidentDateAndTime } from '../../wizard/incident_date_and_time';
import type { IncidentMoment } from '../../wizard/incident_moment';
import { CreatePropertyClaim, PropertyClaimsBloc } from '../property_claims_bloc';
import { steps } from '../steps';
import { PropertyClaimPage } from './property_claim_page';

/**
 * The same value is shown in the text and dialled by the button, so the two cannot differ.
 */
const claimsPhone = settings.phone.claimsAndRoadside;
const mustBePast = 'Date and time must be in the past';

const expectations = [
  "We'll follow up with any questions, usually by the end of the next business day.",
  'If severe weather or other events cause an increase in claims, our response may take up to 3-5 days.',
  'Depending on the extent of the damage, your property may need to be inspected to estimate damages.',
];
/**
 * These share a single question, so one "yes" covers any of them and the page does not learn which
 * one applied.
 */
const reasonsToCall = ['People were injured', 'Someone else’s property was damaged', 'The home is unsafe to live in'];

/** Sends the grave cases to the phone, and opens a claim for all others. */
export function PropertyClaimsStartPage() {
  const bloc = useBloc(PropertyClaimsBloc);
  const send = useSend(bloc);
  const form = useVLForm<IncidentMoment & { anyOfTheseApply: YesNo }>({ forgetsHidden: true });
  // Undefined until the customer answers. It then equals neither "yes" nor "no", so the button
  // reads "Continue" while both the phone text and the date fields stay hidden.
  const anyOfTheseApply = useFieldValue('anyOfTheseApply', form);
  const mustCall = anyOfTheseApply === 'yes';

  // `anyOfTheseApply` only steers this page and is left out of the event. The event is awaited
  // before the next page opens, because that page fills its cause picker from `incidentCauses`,
  // which the bloc loads while it creates the claim.
  const create = async ({ date, time }: IncidentMoment) => {
    await send(new CreatePropertyClaim({ date, time }));
    steps.open('/propertyClaimIncidentDetails', bloc);
  };
  return (
    <PropertyClaimPage
      pageTitle="Let's get started"
      progress={20}
      onCancel={goBackTo}
      onBack={goBackTo}
      form={form}
      continueText={mustCall ? 'Call' : 'Continue'}
      onContinue={mustCall ? () => callNumber(claimsPhone) : create}
    >
      <WhatToExpect />
      <Label labelText="Do any of these apply to your claim?" margin={30}>
        <View style={styles.question}>
          <Bullets items={reasonsToCall} />
          <VLYesNo {...form.field('anyOfTheseApply')} />
        </View>
      </Label>
      {mustCall && <Copy text={`Please call ${claimsPhone}.`} fontSize={18} fontWeight="700" />}
      {anyOfTheseApply === 'no' && (
        <IncidentDateAndTime form={form} inFuture={{ date: mustBePast, time: mustBePast }} />
      )}
    </PropertyClaimPage>
  );
}

const WhatToExpect = () => (
  <View style={styles.intro}>
    <Copy text="What to expect" fontSize={24} role="heading" />
    <Copy text="Filing takes 5-10 minutes" />
    <Expectations items={expectations} />
  </View>
);

const styles = StyleSheet.create({
  intro: { gap: 8, marginBottom: 24 },
  question: { gap: 12 },
});
