import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { steps } from '../steps';
import { openSummary, useAutoClaim } from './auto_claim_page';

export const additionalInfoQuestion =
  'Do you have additional information about the incident that you would like to provide now?';

/** What can be added to a claim, and the page that asks about it. */
export const additions = [
  { value: 'ADD_OTHER_VEHICLE', label: 'Add another vehicle', icon: 'car', step: '/autoClaimOtherVehiclesRoute' },
  { value: 'ADD_PROP_DAMAGE', label: 'Add property damage', icon: 'home', step: '/autoClaimPropertyDamage' },
] as const;

const options: VLRadioOption<string>[] = [
  ...additions.map(({ value, label, icon }) => ({ value, label, icon, color: VLColors.greenAccent })),
  { value: 'NOT_RIGHT_NOW', label: 'Not right now', icon: 'question', color: VLColors.yellowAccent },
  { value: 'NOTHING_TO_ADD', label: 'Nothing to add', icon: 'cross', color: VLColors.redAccent },
];

export interface AdditionalInfo {
  additionalInfoOption?: string;
}

/** Asked until the summary has been reached, which offers the same. */
export const AdditionalInfoQuestion = ({ form }: { form: VLFormState<AdditionalInfo> }) =>
  useAutoClaim().hasReachedSummary ? null : (
    <Label labelText={additionalInfoQuestion}>
      <VLRadioGroup {...form.field('additionalInfoOption')} isRequired gridColumns={2} options={options} />
    </Label>
  );

const additionIn = ({ additionalInfoOption }: AdditionalInfo) =>
  additions.find(({ value }) => value === additionalInfoOption);

export const endsTheAdding = (answers: AdditionalInfo) =>
  answers.additionalInfoOption !== undefined && !additionIn(answers);

/**
 * Opens what the answer leads to; without an answer the summary, at the section that was edited. The way here names the
 * addition, so that Back and "Continue" lead to the same one again.
 */
export function followAdditionalInfo(answers: AdditionalInfo, editedSection: string) {
  const addition = additionIn(answers);
  if (addition) steps.open(addition.step, `${editedSection} ${addition.value}`);
  else openSummary(endsTheAdding(answers) ? 'DATE_TIME' : editedSection);
}
