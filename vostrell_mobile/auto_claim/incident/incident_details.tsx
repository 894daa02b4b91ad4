/*
 * Asks for the cause, course and place of the incident, and whether the police know of it. The
 * watched form values decide which follow-up questions appear: rear-end questions for an accident
 * with another vehicle, department and report number once the police were notified. Continuing
 * turns the form's yes/no words and location text into claim values, adds them to the bloc as one
 * event, and returns to the summary or opens the contact page.
 */
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { GlyphCircle } from '../../../vostrell_ui/choices/glyph_circle';
import type { YesNo } from '../../../vostrell_ui/choices/yes_no';
import { useFieldValue } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { DropdownPicker } from '../../../vostrell_ui/pickers/app_picker';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { formatLinearLocationAddress } from '../../claims/models/claim_location';
import { LongTextInput } from '../../claims/wizard/long_text_input';
import { YesNoQuestion } from '../../claims/wizard/yes_no_question';
import { Validators } from '../../common/validators';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { SaveIncidentDetails } from '../auto_claim_events';
import type { AutoClaimData } from '../models/auto_claim_data';
import { steps } from '../steps';
import { AutoClaimPage, cancelUnsavedClaim, useAutoClaim, useClaimForm } from '../wizard/auto_claim_page';
import { LocationQuestion, useLocationReader } from '../wizard/location_question';
import { TextQuestion } from '../wizard/questions';
import type { PageFacts } from '../wizard/up_to_date';
import { parseBoolFromYesNo, yesOrNo } from '../wizard/yes_no';
import { incidentCauses } from './incident_causes';

/**
 * The form's own shape: yes/no words instead of booleans, and the location as one line of text.
 * Everything is optional because a question may be unanswered or not shown.
 */
interface Answers {
  incidentCause?: string;
  rearEnded?: YesNo;
  pushed?: YesNo;
  description?: string;
  policeNotified?: YesNo;
  policeDepartment?: string;
  policeReportNumber?: string;
  location?: string;
}

/**
 * The way from claim to form; goOn goes the other way, so a new question needs an entry in both.
 * Names differ in places: pushedIntoOtherVehicle in the claim is pushed in the form.
 */
const savedAnswers = (claim: AutoClaimData): Answers => ({
  incidentCause: claim.incidentCause,
  rearEnded: yesOrNo(claim.rearEnded),
  pushed: yesOrNo(claim.pushedIntoOtherVehicle),
  description: claim.description,
  policeNotified: yesOrNo(claim.policeNotified),
  policeDepartment: claim.policeDepartment,
  policeReportNumber: claim.policeReportNumber,
  location: formatLinearLocationAddress(claim.location),
});

export function AutoClaimIncidentDetails({ liesOnSummary }: PageFacts) {
  const bloc = useBloc(AutoClaimBloc);
  const { autoClaimData: claim, hasReachedSummary } = useAutoClaim();
  // Saved answers are handed to the form only once the summary has been reached. Before that it
  // gets an empty object, even if the claim already holds some of these values.
  const form = useClaimForm<Answers>('incident', hasReachedSummary ? savedAnswers(claim) : {});
  // This and the next two values follow the form as it is edited, so questions appear and
  // disappear without a save.
  const withOtherVehicle = useFieldValue('incidentCause', form) === 'VEHICLE';
  const wasRearEnded = useFieldValue('rearEnded', form) === 'yes';
  const policeKnow = useFieldValue('policeNotified', form) === 'yes';
  // Built from the saved location and used in goOn to turn the text of the location field back
  // into a claim location.
  const readLocation = useLocationReader(claim.location);

  // The event is added without waiting for a result, so the page changes straight away.
  const goOn = (answers: Answers) => {
    const { incidentCause, rearEnded, pushed, description, policeDepartment, policeReportNumber } = answers;
    // "No" to being rear ended settles the pushed question as well: it is sent as false although
    // it was never shown. With "yes", the user's own answer is converted instead.
    bloc.add(
      new SaveIncidentDetails({
        incidentCause,
        rearEnded: parseBoolFromYesNo(rearEnded),
        pushedIntoOtherVehicle: rearEnded === 'no' ? false : parseBoolFromYesNo(pushed),
        description,
        policeNotified: policeKnow,
        policeDepartment,
        policeReportNumber,
        location: readLocation(answers.location),
      }),
    );
    // Opened from the summary, the page goes back to it; otherwise the claim carries on to the
    // contact details.
    if (liesOnSummary) navigator.pop();
    else steps.open('/autoClaimContactDetails');
  };

  // The pushed question depends on both the cause and the rear-end answer, so changing the cause
  // hides it even while the rear-end answer is still "yes". Each picker option carries a plain
  // label beside the drawn row.
  return (
    <AutoClaimPage heading="Incident details" progress={30} form={form} onCancel={cancelUnsavedClaim} onContinue={goOn}>
      <Label
        labelText="What caused the incident or damage?"
        helperText="If you're not sure or more than one applies, select one that best describes the cause of damage."
      >
        <DropdownPicker
          {...form.field('incidentCause')}
          isRequired
          title="Cause of incident or damage"
          hintText="Please select"
          options={incidentCauses.map(cause => ({ value: cause.code, label: cause.text, child: <Cause {...cause} /> }))}
        />
      </Label>
      {withOtherVehicle && <YesNoQuestion {...form.field('rearEnded')} text="Was your vehicle rear ended?" />}
      {withOtherVehicle && wasRearEnded && (
        <YesNoQuestion {...form.field('pushed')} text="Was your vehicle pushed into another vehicle?" />
      )}
      <Label
        labelText="Describe what happened."
        helperText="Use general terms, such as 'My car collided with a truck at a stop sign,' or 'My truck was hit while parked in a lot.'"
      >
        <LongTextInput {...form.field('description')} isRequired />
      </Label>
      <YesNoQuestion {...form.field('policeNotified')} text="Were the police notified?" />
      {policeKnow && (
        <>
          <TextQuestion {...form.field('policeDepartment')} text="Police department" validator={Validators.freeText} />
          <TextQuestion
            {...form.field('policeReportNumber')}
            text="Police report number"
            maxLength={30}
            validator={Validators.freeText}
          />
        </>
      )}
      <LocationQuestion {...form.field('location')} labelText="Where did the incident happen?" showDontKnow />
    </AutoClaimPage>
  );
}

/**
 * Takes its props type from the entries of incidentCauses, so a whole entry can be spread into it.
 */
const Cause = ({ icon, text }: (typeof incidentCauses)[number]) => (
  <View style={styles.cause}>
    <GlyphCircle icon={icon} size={48} color={VLColors.teal} borderColor={VLColors.tealAccent} />
    <Copy text={text} style={styles.causeText} />
  </View>
);

/**
 * The flexible text takes the width left beside the icon, so a long cause wraps instead of running
 * out of the row.
 */
const styles = StyleSheet.create({
  cause: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  causeText: { flex: 1 },
});
