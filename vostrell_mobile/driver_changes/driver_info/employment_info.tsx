/*
 * Asks for a driver's employment and, unless the chosen status rules out an employer, for the
 * employer's address. Continue hands both to onSave, which may answer with addresses to choose
 * from instead of saving. A chosen one fills the form, and the customer has to continue once more
 * to save it. Changing an address field after that makes the address count as unchecked again.
 */
import { type ReactNode, useState } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { stateCodes } from '../../../base/us_states';
import { zipCodeTextFormatter } from '../../../vostrell_ui/formatters';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { ListSelector, SearchableListSelector } from '../../../vostrell_ui/selectors/list_selector';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Validators } from '../../common/validators';
import { EmploymentAddress, EmploymentInfo } from '../../services/policies/person';
import { CurrentEmployment, FullTimeEmployment } from '../code_tables';
import { DriverBloc } from '../driver_bloc';
import { editedDriver } from '../driver_change';
import type { AddressCandidate } from '../driver_models';
import { DriverPage } from '../navigation/driver_page';
import { type AddressEntries, chooseAddress } from './address_suggestions';
import { SideBySide } from './side_by_side';

/**
 * The two employment fields hold the texts that the selectors show; saving turns them into codes.
 */
interface Entries extends AddressEntries {
  currentEmployment: string;
  fullTimeEmployment: string;
}

interface Props {
  heading: ReactNode;
  onPrevious(): void;
  /** Has the address checked, where one is given, and then may answer with those to choose from. */
  onSave(employment: EmploymentInfo, address: string | undefined): Promise<readonly AddressCandidate[] | undefined>;
}

/**
 * Compared with the selector's value, so these have to match the displayed texts letter for
 * letter.
 */
const withoutEmployer = ['Homemaker', 'Laid Off', 'Unemployed', 'Retired'];
const checkMark = { buttonIcon: 'check', buttonIconColor: VLColors.green, hasReset: false } as const;

/**
 * join turns a missing line into nothing but keeps its space, so '455 Capitol Mall' without a
 * second line is followed by two spaces. A missing line and an empty one give the same text, which
 * the comparison on saving relies on.
 */
const inOneLine = ({ addressLine1, addressLine2, city, state, postalCode }: AddressEntries) =>
  [addressLine1, addressLine2, city, state, postalCode].join(' ');

export function AddEditDriverEmploymentInfo({ heading, onPrevious, onSave }: Props) {
  const { change } = useBlocState(useBloc(DriverBloc));
  const form = useVLForm<Entries>();
  // True while the form holds an address picked from the suggestions. It controls both the check
  // marks and whether saving has the address checked.
  const [addressSelected, setAddressSelected] = useState(false);
  // Before a status is chosen the value counts as '', which is not in the list, so the address
  // fields show from the start.
  const hasEmployer = !withoutEmployer.includes(useFieldValue('currentEmployment', form) ?? '');
  const hasSecondLine = Boolean(useFieldValue('addressLine2', form));
  // There is nothing on file for a new driver, including a new partner of an edited one, so the
  // form starts empty then.
  const onFile = editedDriver(change)?.employmentInformation;
  const employer = onFile?.employmentAddress;
  // A ZIP code such as '95814-1234' is cut to '95814'. The same shortened value fills the field
  // and is compared on saving, so an untouched address is still recognized.
  const addressOnFile: AddressEntries = { ...employer, postalCode: employer?.postalCode?.slice(0, 5) };

  const addressField = (name: keyof AddressEntries) => ({
    ...form.field(name),
    initialValue: addressOnFile[name],
    // Any edit ends the choice, so a picked address that was altered is checked like one typed by
    // hand.
    onChanged: () => setAddressSelected(false),
  });
  // Spreading false adds nothing, so without a choice the fields keep just their button for
  // clearing.
  const mark = { clearInput: true, ...(addressSelected && checkMark) };

  const save = async ({ currentEmployment, fullTimeEmployment, ...address }: Entries) => {
    // Without an employer no address is sent, even if the form still holds one from before the
    // status was changed.
    const employment = new EmploymentInfo({
      currentEmployment: CurrentEmployment.getCode(currentEmployment),
      fullTimeEmployment: FullTimeEmployment.getCode(fullTimeEmployment),
      employmentAddress: hasEmployer
        ? new EmploymentAddress({ ...address, addressLine2: address.addressLine2 || undefined })
        : undefined,
    });
    const entered = inOneLine(address);
    // The check is skipped where its answer is not needed: without an employer, after a choice, or
    // when the text equals the one on file. For a new driver, a typed address differs from the
    // empty one on file and is sent to be checked.
    const isKnown = !hasEmployer || addressSelected || entered === inOneLine(addressOnFile);
    const candidates = await onSave(employment, isKnown ? undefined : entered);
    const chosen = candidates && (await chooseAddress(candidates));
    // Nothing was chosen either because onSave gave no candidates, or because the customer
    // cancelled or had none to pick from. In the latter cases the entries stay as typed.
    if (!chosen) return;
    form.setFieldValues(chosen);
    // The driver is still not saved at this point. The mark makes the next Continue pass no
    // address, so that onSave goes ahead without another check.
    setAddressSelected(true);
  };

  return (
    <DriverPage topic="CA employment info" form={form} onPrevious={onPrevious} onContinue={save}>
      {heading}
      <ListSelector
        {...form.field('currentEmployment')}
        labelText="Current employment"
        items={CurrentEmployment.texts}
        initialValue={CurrentEmployment.getText(onFile?.currentEmployment)}
        isRequired
      />
      <ListSelector
        {...form.field('fullTimeEmployment')}
        labelText="Length of time"
        items={FullTimeEmployment.texts}
        initialValue={FullTimeEmployment.getText(onFile?.fullTimeEmployment)}
        isRequired
      />
      {hasEmployer && (
        <>
          <Label labelText="Address line 1">
            <VLTextInput {...addressField('addressLine1')} {...mark} isRequired />
          </Label>
          <Label labelText="Address line 2">
            <VLTextInput {...addressField('addressLine2')} {...(hasSecondLine && mark)} />
          </Label>
          <Label labelText="City">
            <VLTextInput {...addressField('city')} {...mark} isRequired />
          </Label>
          <SideBySide width={100}>
            <SearchableListSelector
              {...addressField('state')}
              labelText="State"
              items={stateCodes}
              searchMode="startswith"
              isRequired
            />
            <Label labelText="Zip">
              <VLTextInput
                {...addressField('postalCode')}
                {...mark}
                isRequired
                validator={Validators.zip}
                inputFormatters={zipCodeTextFormatter}
                keyboardType="number-pad"
              />
            </Label>
          </SideBySide>
        </>
      )}
    </DriverPage>
  );
}
