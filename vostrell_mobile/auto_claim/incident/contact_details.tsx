/*
 * Collects who reports the claim and how to reach them. Choosing a policy contact fills in the
 * email and phone fields through fillIn. Continuing runs file, which asks for confirmation, builds
 * the reporter from the form and the policy contacts, saves it, and then moves to the summary or
 * to the vehicle step.
 */
import { useBloc } from '../../../base/bloc_react';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Label } from '../../../vostrell_ui/forms/label';
import {
  FraudNotice,
  type ReporterAnswers,
  ReporterContactFields,
  contactOptions,
  reporterIn,
  sortedById,
} from '../../claims/wizard/contact_blocks';
import { backButton } from '../../common/pages/wizard_page';
import { useSend } from '../../common/use_send';
import { AutoClaimBloc } from '../auto_claim_bloc';
import { SaveContactDetails } from '../auto_claim_events';
import { steps } from '../steps';
import { AutoClaimPage, cancelUnsavedClaim, openSummary, useAutoClaim, useClaimForm } from '../wizard/auto_claim_page';

const confirmFiling = () =>
  showAlert({
    message: 'You are filing a claim, and Vostrell will follow up with you after initial review',
    cancelText: 'Cancel',
    confirmText: 'Continue',
  });

export function AutoClaimContactDetails() {
  const { autoClaimFnol, autoClaimData, hasReachedSummary } = useAutoClaim();
  const { policyContacts, fraudLanguage } = autoClaimFnol;
  const saved = autoClaimData.reporter;
  const reporters = contactOptions(sortedById(policyContacts));
  // Gives undefined for an id that is not among the policy contacts, and its callers rely on that.
  const contactOf = (contactId?: string) => policyContacts.find(({ id }) => id === contactId);
  // The saved id goes through contactOf first, so a saved reporter who is not a policy contact
  // leaves the choice open instead of selecting an option that is not in the list.
  const form = useClaimForm<ReporterAnswers>('contact', { reporterId: contactOf(saved?.id)?.id });
  const send = useSend(useBloc(AutoClaimBloc));

  /** What was saved once stays, whoever is chosen. */
  const fillIn = (reporterId?: string) => {
    // A saved first name decides whether saved details exist. Without one, the chosen contact
    // supplies them; if there is no such contact either, email and number are undefined and the
    // phone type falls back to "Mobile".
    const { email, phoneNumber } = (saved?.firstName ? saved : contactOf(reporterId)) ?? {};
    form.setFieldValues({ email, phone: phoneNumber?.number, phoneType: phoneNumber?.type ?? 'Mobile' });
    form.write('phoneExtension', phoneNumber?.phoneExtension); // its field may be about to show
  };

  const file = async (values: ReporterAnswers) => {
    // Cancelling ends here, before anything is sent, and the page stays open with its answers.
    if (!(await confirmFiling())) return;
    const reporter = reporterIn(values, policyContacts);
    // Marks the entered number as the preferred one. A reporter without a number gets no phone
    // object made up for them.
    const phoneNumber = reporter.phoneNumber?.copyWith({ preferred: true });
    await send(new SaveContactDetails(reporter.copyWith({ phoneNumber })));
    // Reached only after the save has resolved, so neither page opens on an unsaved reporter.
    if (hasReachedSummary) openSummary('CONTACT');
    else steps.open('/autoClaimYourVehicle');
  };

  return (
    <AutoClaimPage
      heading="Contact information"
      progress={45}
      form={form}
      onCancel={cancelUnsavedClaim}
      secondaryButton={backButton}
      onContinue={file}
    >
      {reporters.length > 0 && (
        <Label labelText="Who is reporting this claim?">
          <VLRadioGroup
            {...form.field('reporterId')}
            isRequired
            gridColumns={2}
            options={reporters}
            onChanged={fillIn}
          />
        </Label>
      )}
      <ReporterContactFields form={form} initial={saved} />
      <FraudNotice fraudLanguage={fraudLanguage} />
    </AutoClaimPage>
  );
}
