import { useBloc, useBlocState } from '../../../base/bloc_react';
import { VLRadioGroup } from '../../../vostrell_ui/choices/radio_group';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { ListSelector } from '../../../vostrell_ui/selectors/list_selector';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useSend } from '../../common/use_send';
import { ChangePartner, ChooseNewPartner, DriverBloc } from '../driver_bloc';
import type { PartnerChoice } from '../driver_change';
import { DriverPage } from '../navigation/driver_page';
import { afterMaritalStatus } from '../navigation/next_step';
import { steps } from '../navigation/steps';
import { ChoiceCards } from './choice_cards';
import { offeredChoices, possiblePartners, relationshipFor, requestFor, statusesFor } from './partner_options';

interface Entries {
  choice?: PartnerChoice;
  driverId?: number;
  marital_status?: string;
  relationshipType?: string;
}

/** Asks what becomes of the partner of a driver who marries, separates or leaves the policy. */
export function MaritalStatusInteraction() {
  const bloc = useBloc(DriverBloc);
  const send = useSend(bloc);
  const { change } = useBlocState(bloc);
  const form = useVLForm<Entries>();
  const choice = useFieldValue('choice', form);
  const driverId = useFieldValue('driverId', form);
  const maritalStatus = useFieldValue('marital_status', form);
  const choices = offeredChoices(change);
  const drivers = choice && choice !== 'ADD_ANOTHER' ? possiblePartners(choice, change) : [];
  const partner = drivers.find(driver => driver.driverId === driverId);
  const edits = choice === 'EDIT_EXISTING';

  const addPartner = async () => {
    await send(new ChooseNewPartner());
    steps.open('/driverInfo', bloc);
  };

  const submit = async (entries: Entries) => {
    if (choice === 'ADD_ANOTHER') return addPartner();
    if (partner) await send(new ChangePartner(partner, edits ? requestFor(partner, entries) : undefined));
    steps.open(afterMaritalStatus(bloc.state.change), bloc);
  };

  // What each field offers follows from the one above it, so a new answer takes back those below.
  const clear = (name: keyof Entries) => () => form.setFieldValue(name, undefined);
  return (
    <DriverPage form={form} onContinue={submit}>
      {choices.length === 0 ? (
        <Copy text="There is no other driver to update. Select Continue to proceed or Cancel to quit." fontSize={18} />
      ) : (
        <Label labelText="Please select one of the options" margin={30}>
          <VLRadioGroup {...form.field('choice')} isRequired onChanged={clear('driverId')}>
            <ChoiceCards choices={choices} />
          </VLRadioGroup>
        </Label>
      )}
      {drivers.length > 0 && (
        <Label labelText={edits ? 'Select driver to edit?' : 'Select a driver to remove'} margin={30}>
          <VLRadioGroup
            {...form.field('driverId')}
            isRequired
            gridColumns={2}
            options={drivers.map(({ driverId: value, driverDisplayName: label }) => ({
              value,
              label,
              icon: 'person',
              color: VLColors.blue,
            }))}
            onChanged={clear('marital_status')}
          />
        </Label>
      )}
      {edits && partner && (
        <ListSelector
          {...form.field('marital_status')}
          labelText="Marital status"
          items={statusesFor(partner, change)}
          isRequired
          onChanged={clear('relationshipType')}
        />
      )}
      {edits && partner && change.driver?.isPrimaryNamedInsured && (
        <ListSelector
          {...form.field('relationshipType')}
          labelText="Relationship to policy holder"
          items={[relationshipFor(maritalStatus)]}
          isRequired
        />
      )}
    </DriverPage>
  );
}
