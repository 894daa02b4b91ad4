import { useFieldValue } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { DropdownPicker } from '../../../vostrell_ui/pickers/app_picker';
import { GeolocationTextField } from '../../common/places/geolocation_text_field';
import { dontKnow } from '../../common/places/placemark';
import { followUpOf, problems } from '../models/problems';
import { postalLine } from '../models/rsa_place';
import { useRsaRequest } from '../rsa_page';
import { titledOption } from './titled_option';
import type { VehicleStepValues } from './vehicle_answers';

interface Props {
  form: VLFormState<VehicleStepValues>;
}

const destinationTypes = [{ value: 'Dealership' }, { value: 'Repair Facility' }, { value: 'Other' }];
const weWillCall =
  "Please stay by this mobile device. Vostrell's roadside provider will be calling you shortly to assist you in finding a location.";

/** What is wrong, and the questions that follow from it. */
export function ProblemFields({ form }: Props) {
  const { serviceDetails: saved } = useRsaRequest();
  const problem = useFieldValue('problem', form);
  const followUp = followUpOf(problem);
  return (
    <>
      <Label
        labelText="Please select the vehicle problem"
        helperText="If you're not sure or more than one applies, select one that best describes the problem of the vehicle."
      >
        <DropdownPicker
          {...form.field('problem')}
          isRequired
          title="Vehicle problem"
          hintText="Please select the vehicle problem"
          options={problems.map(titledOption)}
          initialValue={saved?.vehicleProblem}
          onChanged={chosen => chosen !== problem && form.setFieldValue('problemDescription', '')}
        />
      </Label>
      {problem === 'Tow' && <TowFields form={form} />}
      {followUp && (
        <Label labelText={followUp.question}>
          <DropdownPicker
            {...form.field('problemDescription')}
            isRequired
            title="Please select"
            hintText="Please select"
            options={Object.keys(followUp.reasons).map(value => ({ value }))}
            initialValue={problem === saved?.vehicleProblem ? saved?.problemDescription : ''}
          />
        </Label>
      )}
    </>
  );
}

function TowFields({ form }: Props) {
  const { policyAddress, towDestination: saved } = useRsaRequest();
  const isUnknown = useFieldValue('towLocation', form)?.trimEnd() === dontKnow;
  return (
    <>
      <GeolocationTextField
        {...form.field('towLocation')}
        labelText="Tow destination"
        hintText="Street, City, State and ZIP"
        helperText={isUnknown ? weWillCall : undefined}
        initialValue={postalLine(saved?.rsaAddress) ?? (saved ? dontKnow : '')}
        homeAddress={postalLine(policyAddress)}
        showDontKnow
      />
      {!isUnknown && (
        <>
          <Label labelText="Destination type">
            <DropdownPicker
              {...form.field('destinationType')}
              isRequired
              title="Destination type"
              hintText="Please Select"
              options={destinationTypes}
              initialValue={saved?.destinationType}
            />
          </Label>
          <Label labelText="Tow destination business name">
            <VLTextInput
              {...form.field('destinationBusinessName')}
              isRequired
              clearInput
              initialValue={saved?.destinationBusinessName}
            />
          </Label>
        </>
      )}
    </>
  );
}
