import { useState } from 'react';
import { useBloc, useBlocState } from '../../../../base/bloc_react';
import { VLCheckbox } from '../../../../vostrell_ui/choices/checkbox';
import { useFieldValue, useVLForm } from '../../../../vostrell_ui/forms/form';
import { Label } from '../../../../vostrell_ui/forms/label';
import { useSend } from '../../../common/use_send';
import type { Damage } from '../../models/claim_types';
import { LongTextInput } from '../../wizard/long_text_input';
import { YesNoQuestion } from '../../wizard/yes_no_question';
import type { AreasOfDamage } from '../property_claim_answers';
import { PropertyClaimsBloc, SaveAreasOfDamage } from '../property_claims_bloc';
import { asksForFood, isTheftFromVehicle } from '../questions';
import { steps } from '../steps';
import { PropertyClaimPage, leaveSavedClaim } from './property_claim_page';

type Entries = Omit<AreasOfDamage, 'damageLocations'>;

const details = { isRequired: true, minLines: 6, maxLength: 250, showCharCount: false };

export function PropertyClaimsAreasOfDamage() {
  const bloc = useBloc(PropertyClaimsBloc);
  const send = useSend(bloc);
  const { areas, damages, incident } = useBlocState(bloc);
  const form = useVLForm<Entries>({ forgetsHidden: true });
  const field = <Name extends keyof Entries>(name: Name) => ({ name, initialValue: areas[name] });
  const [ticked, setTicked] = useState(areas.damageLocations ?? []);

  const isFromVehicle = isTheftFromVehicle(incident.incidentCause);
  const isHomeDamaged = useFieldValue('homeDamaged', form) === 'yes';
  const isFoodSpoiled = useFieldValue('foodSpoiled', form) === 'yes';
  const hasOtherDamage = useFieldValue('isOtherDamage', form) === 'yes';
  const damageLocations = isHomeDamaged ? ticked : [];

  const saveAndContinue = async (entries: Entries) => {
    await send(new SaveAreasOfDamage({ ...entries, damageLocations }));
    steps.open('/propertyClaimAdditionalDetails', bloc);
  };
  return (
    <PropertyClaimPage
      pageTitle="Areas of damage"
      progress={69}
      onCancel={() => leaveSavedClaim(bloc, 'earlierPages')}
      onBack={() => leaveSavedClaim(bloc, 'earlierPages', 'Cancel')}
      form={form}
      onContinue={saveAndContinue}
    >
      {!isFromVehicle && (
        <YesNoQuestion
          {...field('homeDamaged')}
          text="Was your home or another building on the property damaged, such as a garage, barn, or shed?"
        />
      )}
      {isHomeDamaged && <DamageChecklist damages={damages} ticked={ticked} onChanged={setTicked} />}
      {damageLocations.some(({ key }) => key === 'ROOF') && (
        <YesNoQuestion
          {...field('roofStructuralDamage')}
          text="Do you have structural roof damage beyond missing or damaged roofing material?"
        />
      )}
      {!isFromVehicle && (
        <YesNoQuestion
          {...field('secondaryStructuralDamage')}
          text="Was another structure damaged, such as a pool, fence, deck or gazebo?"
        />
      )}
      {isFromVehicle && (
        <YesNoQuestion
          {...field('personalPropertyLoss')}
          text="Was personal property lost, stolen or damaged, such as furniture, electronics, appliances or jewelry?"
        />
      )}
      <YesNoQuestion {...field('vehicleDamage')} text="Was your vehicle or boat damaged?" />
      {isFromVehicle && (
        <YesNoQuestion
          {...field('identityTheftOccurred')}
          text="Did any form of identity theft occur, such as theft of documents or credit card information?"
        />
      )}
      {asksForFood(incident.incidentCause) && (
        <YesNoQuestion
          {...field('foodSpoiled')}
          text="Was any food spoiled as a result of the equipment breakdown or power outage?"
        />
      )}
      {isFoodSpoiled && (
        <Label helperText="Please provide any additional information, such as a list of the spoiled items. Consider taking photos before you dispose of the spoiled food to help you make your list. Once you submit your claim, you'll have the option to upload photos.">
          <LongTextInput {...field('foodSpoiledDescription')} {...details} semanticLabel="Spoiled food" />
        </Label>
      )}
      <YesNoQuestion {...field('isOtherDamage')} text="Was there any other loss or damage?" />
      {hasOtherDamage && (
        <Label labelText="Other damage" helperText="Please provide any additional information about what was damaged.">
          <LongTextInput {...field('otherDamageDescription')} {...details} />
        </Label>
      )}
    </PropertyClaimPage>
  );
}

interface DamageChecklistProps {
  damages: readonly Damage[];
  /** In the order in which they were ticked. */
  ticked: readonly Damage[];
  onChanged(ticked: readonly Damage[]): void;
}

const DamageChecklist = ({ damages, ticked, onChanged }: DamageChecklistProps) => (
  <Label labelText="Tell us what was damaged. Select all that apply." isOptional={false}>
    {damages.map(damage => (
      <VLCheckbox
        key={damage.key}
        text={damage.description ?? ''}
        initialValue={ticked.some(({ key }) => key === damage.key)}
        onChanged={isTicked =>
          onChanged(isTicked ? [...ticked, damage] : ticked.filter(({ key }) => key !== damage.key))
        }
      />
    ))}
  </Label>
);
