/*
 * Asks for a driver's name, birth date, marital status and other personal data, and hands a Person
 * to onDone. Values on record are filled in from the change in DriverBloc, and some of them are
 * locked by the helpers from on_file. On Continue, handOver turns texts into codes, falls back on
 * the record where a field gave nothing, and reports whether the new marital status calls for a
 * change to a second driver.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { DateFormatter } from '../../../base/date_formatter';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { VLDatePicker } from '../../../vostrell_ui/pickers/date_picker';
import { ListSelector } from '../../../vostrell_ui/selectors/list_selector';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Validators } from '../../common/validators';
import { Person } from '../../services/policies/person';
import { MaritalStatus, Suffix } from '../code_tables';
import { DriverBloc } from '../driver_bloc';
import { editedDriver } from '../driver_change';
import { DriverPage } from '../navigation/driver_page';
import { MaritalStatusField, isUneven } from './marital_status_field';
import { lockedChoice, lockedText, unlessOnFile } from './on_file';
import { SideBySide } from './side_by_side';

interface Entries {
  firstName: string;
  middleName?: string;
  lastName: string;
  suffix?: string;
  dob: string;
  marital_status: string;
  ssn?: string;
  gender: string;
}

interface Props {
  heading: ReactNode;
  /**
   * unevenMaritalStatus repeats maritalStatus when a second driver has to be added, edited or
   * removed, and is undefined otherwise.
   */
  onDone(entered: { person: Person; maritalStatus: string; unevenMaritalStatus: string | undefined }): void;
}

const genders: VLRadioOption<string>[] = [
  { label: 'Male', value: 'M', icon: 'person', color: VLColors.blue },
  { label: 'Female', value: 'F', icon: 'person', color: VLColors.blue },
];

/** The date of birth of the youngest who may drive. */
function latestBirthDate() {
  // On 15 January 2030 this gives 15 January 2015. From 29 February 2028 the year 2013 has no such
  // day, and Date rolls over to 1 March 2013.
  const today = new Date();
  return new Date(today.getFullYear() - 15, today.getMonth(), today.getDate());
}

/**
 * The format is checked first, and the age only if that finds no error; the non-null assertion on
 * the parsed date relies on this order. The comparison is strict, so a birth date equal to the
 * limit passes.
 */
const ofDrivingAge = (date: string) =>
  Validators.date(date) ??
  (DateFormatter.parseToDate(date)! > latestBirthDate() ? 'Driver must be of legal driving age' : undefined);

/**
 * The driving age is checked only in the ADD_DRIVER flow; in other flows, even when a partner is
 * added, a birth date just has to be no later than today. A birth date on record is locked and
 * loses its validator. The last name stays editable, and is checked only once it differs from the
 * record, so an existing name cannot block an edit.
 */
export function AddEditDriverPersonalInfo({ heading, onDone }: Props) {
  const { change } = useBlocState(useBloc(DriverBloc));
  const form = useVLForm<Entries>();
  const driver = editedDriver(change);
  const onFile = driver?.person;
  // The driver's own date is preferred to the person's. Either one locks the field and hides the
  // picker.
  const birthOnFile = DateFormatter.toUSDate(driver?.dateOfBirth ?? onFile?.dateOfBirth);

  // A suffix code without a text in Suffix, such as esq, shows as no choice; falling back on the
  // record keeps it from being erased. Choosing None does count as an entry, and so clears the
  // suffix. The recorded birth date is passed on as it is, and only an entered one is converted.
  // An empty social security number becomes undefined.
  const handOver = ({ suffix, dob, marital_status: maritalStatus, ssn, ...asEntered }: Entries) => {
    const person = new Person({
      ...asEntered,
      suffix: suffix ? Suffix.getCode(suffix) : onFile?.suffix,
      dateOfBirth: onFile?.dateOfBirth || DateFormatter.toyMdDate(dob),
      maritalStatus: MaritalStatus.getCode(maritalStatus),
      ssn: ssn || undefined,
    });
    // Compares codes, whereas isUneven below works with the displayed text.
    const isNew = person.maritalStatus !== onFile?.maritalStatus;
    // Once partnerChoice is set, the second change is already under way and must not be asked for
    // again. Single to Married without a partnerChoice gives Married here; Single left as it was
    // gives undefined.
    const needsPartner = isNew && !change.partnerChoice && isUneven(maritalStatus, driver);
    onDone({ person, maritalStatus, unevenMaritalStatus: needsPartner ? maritalStatus : undefined });
  };

  return (
    <DriverPage topic="Personal info" form={form} onContinue={handOver}>
      {heading}
      <Copy
        text="Making a policy change generally results in a premium increase. Your billing account will reflect the policy change and any premium changes."
        style={styles.notice}
      />
      <SideBySide>
        <Label labelText="First name">
          <VLTextInput
            {...form.field('firstName')}
            isRequired
            validator={Validators.driverName}
            {...lockedText(onFile?.firstName)}
          />
        </Label>
        <Label labelText="Middle name" isOptional={false}>
          <VLTextInput {...form.field('middleName')} {...lockedText(onFile?.middleName)} />
        </Label>
      </SideBySide>
      <SideBySide>
        <Label labelText="Last name">
          <VLTextInput
            {...form.field('lastName')}
            initialValue={onFile?.lastName}
            isRequired
            validator={unlessOnFile(onFile?.lastName, Validators.driverName)}
            clearInput
          />
        </Label>
        <ListSelector
          {...form.field('suffix')}
          labelText="Suffix"
          items={['None', ...Suffix.texts]}
          {...lockedChoice(Suffix.getText(onFile?.suffix))}
        />
      </SideBySide>
      <Label labelText="Date of birth">
        <VLDatePicker
          {...form.field('dob')}
          isRequired
          validator={change.driverFlowName === 'ADD_DRIVER' ? ofDrivingAge : Validators.dateUpToToday}
          lastDate={latestBirthDate()}
          hidePicker={Boolean(birthOnFile)}
          {...lockedText(birthOnFile)}
        />
      </Label>
      <MaritalStatusField {...form.field('marital_status')} />
      <Label labelText="Social security number">
        <VLTextInput
          {...form.field('ssn')}
          validator={Validators.socialSecurityNumber}
          inputFormatters={[digitsOnly]}
          keyboardType="number-pad"
          maxLength={9}
          autocorrect={false}
          clearInput
        />
      </Label>
      <Label labelText="Gender">
        <VLRadioGroup {...form.field('gender')} initialValue={onFile?.gender} isRequired options={genders} />
      </Label>
    </DriverPage>
  );
}

const styles = StyleSheet.create({ notice: { marginBottom: 20 } });
