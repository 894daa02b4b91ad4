/*
 * Starts a claim: it asks about injuries first and shows the date and time questions once that is
 * answered. Continuing either creates a claim at the service or carries on with the one this page
 * has already created. The opened state links the two cases by remembering the created claim
 * together with its time of loss, and goOn compares both with the present ones.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import type { YesNo } from '../../../vostrell_ui/choices/yes_no';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Copy } from '../../../vostrell_ui/text/text';
import { IncidentDateAndTime } from '../../claims/wizard/incident_date_and_time';
import { type IncidentMoment, timeOfLossAt } from '../../claims/wizard/incident_moment';
import { YesNoQuestion } from '../../claims/wizard/yes_no_question';
import { callNumber } from '../../common/call_number';
import { useSend } from '../../common/use_send';
import type { Agreement } from '../../services/policies/agreement';
import { settings } from '../../settings';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { CreateAutoClaimFnol, SaveIncidentDetails } from '../auto_claim_events';
import type { AutoClaimFnolResponse } from '../models/auto_claim_fnol_response';
import { steps } from '../steps';
import { AutoClaimPage, openSummary } from '../wizard/auto_claim_page';
import { reportsOf } from '../wizard/reports';

interface Answers extends IncidentMoment {
  isInjured: YesNo;
}

/**
 * The same value is shown in the injury text and dialled by the Call button, so the two cannot
 * differ.
 */
const claimsPhone = settings.phone.claimsAndRoadside;

export function AutoClaimGettingStarted({ agreement }: { agreement: Agreement }) {
  const form = useVLForm<Answers>();
  const injury = useFieldValue('isInjured', form);
  // Also false while the question is unanswered; the date and time fields therefore depend on
  // injury itself, not on this flag.
  const isInjured = injury === 'yes';
  const bloc = useBloc(AutoClaimBloc);
  const send = useSend(bloc);
  // Undefined until this page has created a claim. It lives in the component, so a freshly mounted
  // page starts without it and creates a claim on Continue.
  const [opened, setOpened] = useState<{ claim: AutoClaimFnolResponse; timeOfLoss: string }>();

  // Reports a "yes" each time it is chosen; changing the answer to "no" reports nothing.
  const reportInjury = (answer: YesNo | undefined) => {
    const report = reportsOf(steps.screenOf('/autoClaimGettingStarted', agreement));
    if (answer === 'yes') report('autoClaimIntroWasAnyoneInjuredYes');
  };
  /** After Back the open claim goes on, unless the moment is another: no save changes that. */
  const goOn = async (moment: IncidentMoment) => {
    const timeOfLoss = timeOfLossAt(moment);
    // Reads the state at the moment of the press, so the comparison below uses the claim the bloc
    // holds now.
    const { autoClaimFnol, hasReachedSummary } = bloc.state;
    // The claim is compared by reference: if the bloc holds another response object, the
    // remembered claim no longer counts. The time has to match too. A claim opened for 10:00 goes
    // on if the user returns and leaves 10:00, but changing it to 11:00 creates a new claim.
    if (opened?.claim === autoClaimFnol && opened.timeOfLoss === timeOfLoss) {
      // Only the injury answer can differ in this branch, so nothing else is saved.
      bloc.add(new SaveIncidentDetails({ isInjured }));
      if (hasReachedSummary) return openSummary('DATE_TIME');
    } else {
      const notice = { policyNumber: agreement.displayNumber, timeOfLoss, isInjured };
      // The claim is remembered only after the send has resolved. If it rejects, opened keeps its
      // old value, the next page does not open, and another Continue tries again.
      setOpened({ claim: (await send(new CreateAutoClaimFnol(notice))).autoClaimFnol, timeOfLoss });
    }
    // A newly created claim passes here even if the earlier one had reached the summary, because
    // its incident details have yet to be given.
    steps.open('/autoClaimIncidentDetails');
  };

  return (
    <AutoClaimPage
      heading="We hope you're OK"
      progress={15}
      form={form}
      onCancel={navigator.pop}
      secondaryButton={isInjured ? { text: 'Call', onPressed: () => callNumber(claimsPhone) } : undefined}
      onContinue={goOn}
    >
      <View style={styles.welcome}>
        <Copy text="If you are able to take time right now, we can help you start a claim. It should only take a few minutes." />
        <Copy text="Please move to a safe place before starting your claim." />
      </View>
      <YesNoQuestion {...form.field('isInjured')} text="Was anyone injured?" onChanged={reportInjury} />
      {isInjured && (
        <Copy
          text={`If you or anyone else was injured, please contact Vostrell Claims Service at ${claimsPhone} to continue with your claim.`}
          style={styles.injury}
        />
      )}
      {injury && (
        <IncidentDateAndTime
          form={form}
          inFuture={{ date: 'Date can not be greater than today', time: 'Time can not be greater than now' }}
          marksBoth
        />
      )}
    </AutoClaimPage>
  );
}

const styles = StyleSheet.create({
  welcome: { gap: 15, marginBottom: 30 },
  injury: { marginTop: -20, marginBottom: 30 },
});
