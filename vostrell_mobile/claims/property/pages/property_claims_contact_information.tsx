/*
 * Asks who is reporting the claim and saves that person as its reporter before the wizard moves
 * on. The policy contacts of the claim in the bloc become the radio choices, and `reporterIn`
 * turns the form's entries back into one contact on Continue. The bloc's `isReporterSaved` decides
 * whether the customer must first confirm the filing.
 */
import { useBloc, useBlocState } from '../../../../base/bloc_react';
import { VLRadioGroup } from '../../../../vostrell_ui/choices/radio_group';
import { showAlert } from '../../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Label } from '../../../../vostrell_ui/forms/label';
import { useStepForm } from '../../../common/pages/step_form';
import { backButton } from '../../../common/pages/wizard_page';
import { useSend } from '../../../common/use_send';
import {
  FraudNotice,
  type ReporterAnswers,
  ReporterContactFields,
  contactOptions,
  reporterIn,
} from '../../wizard/contact_blocks';
import { stepAfterContact } from '../next_step';
import { PropertyClaimsBloc, SaveReporter } from '../property_claims_bloc';
import { steps } from '../steps';
import { PropertyClaimPage, leaveUnsavedClaim } from './property_claim_page';

const confirmFiling = () =>
  showAlert({
    message: 'You are filing a claim, and Vostrell will follow up with you after an initial review.',
    cancelText: 'Cancel',
    confirmText: 'Continue',
  });

export function PropertyClaimsContactInformation() {
  const bloc = useBloc(PropertyClaimsBloc);
  const send = useSend(bloc);
  const { claim, incident, reporter, isReporterSaved } = useBlocState(bloc);
  const form = useStepForm<ReporterAnswers>(bloc, 'contactInformation');
  const contacts = claim?.policyContacts ?? [];
  // With exactly one contact, that contact is preselected and the grid has one column. With two or
  // more, nothing is preselected unless the state already holds a reporter.
  const onlyContact = contacts.length === 1 ? contacts[0] : undefined;
  const reporters = contactOptions(contacts);

  // Confirms, saves, then opens the next step, in that order. A declined alert ends here with
  // nothing sent. After a failed save the bloc sets `isReporterSaved` to false, so the next try
  // asks for confirmation again.
  const saveAndContinue = async (entries: ReporterAnswers) => {
    if (!isReporterSaved && !(await confirmFiling())) return;
    await send(new SaveReporter(reporterIn(entries, contacts)));
    steps.open(stepAfterContact(incident), bloc);
  };
  return (
    <PropertyClaimPage
      pageTitle="Contact information"
      progress={56}
      onCancel={() => leaveUnsavedClaim(bloc)}
      form={form}
      secondaryButton={backButton}
      onContinue={saveAndContinue}
    >
      {reporters.length > 0 && (
        <Label labelText="Who's reporting this claim?">
          <VLRadioGroup
            {...form.field('reporterId')}
            isRequired
            options={reporters}
            gridColumns={onlyContact ? 1 : 2}
            initialValue={(reporter ?? onlyContact)?.id}
          />
        </Label>
      )}
      <ReporterContactFields form={form} initial={reporter} />
      <FraudNotice fraudLanguage={claim?.fraudLanguage} />
    </PropertyClaimPage>
  );
}
