/*
 * Lets the customer edit how bills, documents and notices arrive, for insurance or for retirement.
 * The record from PreferencesBloc fills the sections, whose fields belong to one form of Choices.
 * "Go Paperless!" only writes into that form; saving compares the form with the record, sends the
 * differences, reports them to analytics and leaves the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { Copy, PageHeader } from '../../../vostrell_ui/text/text';
import { Reports } from '../../common/reports';
import { openServiceAgreement } from '../../web_pages/open_web_page';
import { SettingsFormPage } from '../settings_form_page';
import { createPreferenceList } from './change_list';
import { type Choices, isStillPaperless, paperlessChoices } from './choices';
import { optInEvents } from './opt_in_events';
import { InsuranceSections, RetirementSections } from './preference_sections';
import { PreferencesBloc, UpdatePreferences } from './preferences_bloc';
import { PreferencesResponse } from './preferences_response';
import { useSavePreferences } from './use_save_preferences';

export interface UpdatePreferencesArguments {
  /**
   * Above 0 it shows the "Go Paperless!" button. At 0 the button still shows until the agreement
   * has been accepted.
   */
  paperlessEligibleCount: number;
  /** Otherwise the page is about retirement and investing. */
  isInsurance: boolean;
}

/** How bills, documents, receipts and reminders reach the customer. */
export function ChangePreferences({ paperlessEligibleCount, isInsurance }: UpdatePreferencesArguments) {
  const form = useVLForm<Choices>();
  const { savePreferences, mayLeave } = useSavePreferences();
  // Until there is data, an empty response stands in, so the sections can render without checking
  // for a missing record.
  const record = useBlocState(useBloc(PreferencesBloc), ({ data }) => data ?? new PreferencesResponse({}));
  // A missing or unanswered agreement counts as not accepted, which puts the required checkbox on
  // the page.
  const hasAgreed = record.eddaPreference?.elected === true;
  // Remembers the press alone. The customer may change fields afterwards, so save also asks
  // isStillPaperless before it reports the full opt-in.
  const [wentPaperless, setWentPaperless] = useState(false);

  function goPaperless() {
    setWentPaperless(true);
    form.setFieldValues(paperlessChoices(record));
  }

  async function save(choices: Choices) {
    const changed = createPreferenceList(record, choices);
    // With no differences there is no request and no event; the page just closes.
    if (changed.length === 0) return navigator.pop();
    // Has to be awaited before the events: if it rejects, nothing is reported and the page stays
    // open. The later check uses the `record` this function closed over, so it judges the choices
    // against the same data the changes were made from, even if the bloc has since updated.
    await savePreferences(new UpdatePreferences(changed));
    for (const name of changed.flatMap(optInEvents)) Reports.fireAnalyticsEvent(name);
    if (wentPaperless && isStillPaperless(record, choices))
      Reports.fireAnalyticsEvent('Opting Into All Paperless success');
    navigator.pop();
  }

  return (
    <SettingsFormPage pageTitle="Change Preferences" form={form} onSave={save} onBack={mayLeave}>
      <View style={styles.introduction}>
        <PageHeader text={isInsurance ? 'Insurance billing and documents' : 'Retirement and investing'} />
        <Copy
          text={`Choose how you receive your ${isInsurance ? 'bills and documents' : 'documents'}.`}
          style={styles.lead}
        />
        {(paperlessEligibleCount > 0 || !hasAgreed) && (
          <VLOutlineButton text="Go Paperless!" icon="paperless" onPressed={goPaperless} />
        )}
      </View>
      {isInsurance ? <InsuranceSections record={record} /> : <RetirementSections record={record} />}
      <Label labelText="Electronic Services & Document Delivery Agreement" margin={10}>
        <View style={styles.agreement}>
          <VLOutlineButton text="Read Electronic Service Agreement" onPressed={openServiceAgreement} />
          {!hasAgreed && (
            <VLCheckbox
              {...form.field('esddaCheckbox')}
              text="I have read and accept the Electronic Services and Document Delivery Agreement."
              isRequired
            />
          )}
        </View>
      </Label>
    </SettingsFormPage>
  );
}

const styles = StyleSheet.create({
  introduction: { alignItems: 'center', marginBottom: 30 },
  lead: { textAlign: 'center', marginBottom: 20 },
  agreement: { gap: 20 },
});
