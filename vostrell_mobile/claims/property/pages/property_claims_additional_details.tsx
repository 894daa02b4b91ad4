import { readAmount } from '../../../../base/amounts';
import { useBloc, useBlocState } from '../../../../base/bloc_react';
import { currencyInputTextFormatter } from '../../../../vostrell_ui/formatters';
import { useFieldValue } from '../../../../vostrell_ui/forms/form';
import { Label } from '../../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../../vostrell_ui/forms/text_input';
import { Copy } from '../../../../vostrell_ui/text/text';
import { useStepForm } from '../../../common/pages/step_form';
import { backButton } from '../../../common/pages/wizard_page';
import { useSend } from '../../../common/use_send';
import { Validators } from '../../../common/validators';
import { YesNoQuestion } from '../../wizard/yes_no_question';
import type { AdditionalDetails } from '../property_claim_answers';
import { PropertyClaimsBloc, SaveAdditionalDetails } from '../property_claims_bloc';
import { asksForTrees } from '../questions';
import { steps } from '../steps';
import { PropertyClaimPage, leaveSavedClaim } from './property_claim_page';

const checkAmount = (text: string) => (readAmount(text) === undefined ? 'Enter valid amount' : undefined);

export function PropertyClaimsAdditionalDetails() {
  const bloc = useBloc(PropertyClaimsBloc);
  const send = useSend(bloc);
  const { additional, incident } = useBlocState(bloc);
  const form = useStepForm<AdditionalDetails>(bloc, 'additionalDetails');
  const field = <Name extends keyof AdditionalDetails>(name: Name) => ({ name, initialValue: additional[name] });

  const mayBeByTree = asksForTrees(incident.incidentCause);
  const isByTree = useFieldValue('isTreeCauseDamage', form) === 'yes' && mayBeByTree;
  const arranged = useFieldValue('isContractorOrRepairArranged', form);
  const hasEstimate = useFieldValue('isEstimateReceived', form) === 'yes' && arranged === 'yes';

  const saveAndContinue = async (entries: AdditionalDetails) => {
    await send(new SaveAdditionalDetails(entries));
    steps.open('/propertyClaimSummary', bloc);
  };
  return (
    <PropertyClaimPage
      pageTitle="Additional details"
      progress={83}
      onCancel={() => leaveSavedClaim(bloc, 'earlierPages', 'Cancel')}
      form={form}
      secondaryButton={backButton}
      onContinue={saveAndContinue}
    >
      {mayBeByTree && <YesNoQuestion {...field('isTreeCauseDamage')} text="Did a tree cause damage?" />}
      {isByTree && (
        <YesNoQuestion
          {...field('isTreeFallOnBuilding')}
          text="Did a tree fall on a building or is a tree blocking access to a building or property?"
        />
      )}
      <YesNoQuestion
        {...field('isContractorOrRepairArranged')}
        text="Have you arranged for a contractor or repair person yet?"
      />
      {arranged === 'yes' && (
        <>
          <Label labelText="Contractor name/phone number">
            <VLTextInput
              {...field('contractorNameOrPhoneNumber')}
              isRequired
              clearInput
              validator={Validators.description}
            />
          </Label>
          <YesNoQuestion {...field('isEstimateReceived')} text="Have you received an estimate?" />
        </>
      )}
      {arranged === 'no' && (
        <Copy
          text="Let your claims associate know if you'd like help finding a contractor within the Bastryn Property Repair Network®."
          style={{ marginBottom: 30 }}
        />
      )}
      {hasEstimate && (
        <>
          <Label
            labelText="Total amount of repair estimate"
            helperText="If you received multiple total estimates from different contractors, please choose one to provide here. A round number is acceptable"
          >
            <VLTextInput
              {...field('estimatedAmount')}
              isRequired
              clearInput
              hintText="$0.00"
              keyboardType="decimal-pad"
              inputFormatters={currencyInputTextFormatter}
              validator={checkAmount}
            />
          </Label>
          <YesNoQuestion {...field('isRepairCompleted')} text="Have all the repairs been completed?" />
        </>
      )}
    </PropertyClaimPage>
  );
}
