/*
 * Asks for a driver's license details, filled in from the driver under edit, and turns the entries
 * into a DriverRequest. The change in DriverBloc decides what starts filled or locked, while two
 * live form values, the relationship and the license state, decide which questions show and which
 * are required. Two answers open a dialog as soon as they are given and may be cleared again. On
 * Continue, handOver replaces what was made for display (the masked number, the International
 * entry) with the values on record and passes the result to onDone.
 */
import type { ReactNode } from 'react';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { toTitleCase } from '../../../base/title_case';
import { stateCodes } from '../../../base/us_states';
import { IconButton } from '../../../vostrell_ui/buttons/icon_button';
import { type YesNo, VLYesNo } from '../../../vostrell_ui/choices/yes_no';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { digitsOnly } from '../../../vostrell_ui/formatters';
import { useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { ListSelector, SearchableListSelector } from '../../../vostrell_ui/selectors/list_selector';
import { accountPages } from '../../account_settings/pages';
import { ageFirstLicensed } from '../../common/validators';
import { goBackTo } from '../../services/session';
import { RelationshipType } from '../code_tables';
import { DriverBloc } from '../driver_bloc';
import { editedDriver } from '../driver_change';
import { DriverRequest } from '../driver_models';
import { DriverPage } from '../navigation/driver_page';
import { lockedChoice, lockedText, unlessOnFile } from './on_file';

interface Entries {
  isFinancialResponsibilityFiling: YesNo;
  ageFirstLicensed?: string;
  relationshipType?: string;
  /**
   * Has a field only while the relationship is Employee, so it is left undefined when the question
   * was not put.
   */
  isDomesticHelp?: YesNo;
  driverLicenseState: string;
  driverLicenseNumber?: string;
}

interface Props {
  heading: ReactNode;
  dateOfBirth: string | undefined;
  onPrevious(): void;
  /**
   * The request carries the relationship as a code; the second argument is the text as chosen,
   * undefined for the primary named insured, who is not asked.
   */
  onDone(request: DriverRequest, relationship: string | undefined): void;
}

const explainFiling = () =>
  showAlert({
    message:
      'An official document showing proof of financial responsibility which is filed with the state motor vehicle department. Examples of these types of filings are SR-22, FR-44, SR22a, FR-19 and Bond. A driver requiring a financial responsibility filing may have an additional filing fee added to the total premium amount',
    confirmText: 'Ok',
  });

/** Stands for the state of a license that the insurer has from abroad. */
const international = 'International';

/**
 * Keeps undefined apart from false, so a question without an answer on record starts with neither
 * choice taken instead of with No.
 */
const yesOrNo = (answer: boolean | undefined) => (answer === undefined ? undefined : answer ? 'yes' : 'no');

/**
 * International is offered only where the license on record is international, so a customer cannot
 * newly choose it. While it is chosen, neither the age nor the license number is required. The
 * spreads of lockedText and lockedChoice come last because they must override the validator and
 * initial value given before them. For domestic help only a recorded true is filled in; a recorded
 * false leaves the question open.
 */
export function AddEditDriverLicenseInfo({ heading, dateOfBirth = '', onPrevious, onDone }: Props) {
  const { change } = useBlocState(useBloc(DriverBloc));
  const form = useVLForm<Entries>();
  const relationship = useFieldValue('relationshipType', form);
  const isInternational = useFieldValue('driverLicenseState', form) === international;
  const driver = editedDriver(change);
  // Brought to title case to be compared with the texts of RelationshipType. A relationship
  // without a match, such as Parent, leaves the required list empty, and the customer has to
  // choose.
  const relationshipOnFile = toTitleCase(driver?.displayRelationToPNI);
  // True when an edit has led on to a further driver: the flow is still EDIT_DRIVER, but
  // editedDriver finds no record. If the first driver is the primary named insured, the
  // relationship is then locked to Spouse.
  const addsSpouse = change.driverFlowName === 'EDIT_DRIVER' && !driver && change.driver?.isPrimaryNamedInsured;
  // Used in three places that must agree: as the initial value, as the one entry with asterisks
  // that the validator lets pass, and in handOver as the sign of an untouched number.
  const maskedOnFile = driver?.maskedLicenseNumber;

  const referFiling = async (answer: YesNo | undefined) => {
    // A filing already on record may be switched to No and back to Yes without being referred to
    // an agent.
    if (answer !== 'yes' || driver?.isFinancialFilingRequired) return;
    const wantsContact = await showAlert({
      message: 'If financial responsibility filing is required, please contact an agent or representative.',
      cancelText: 'Back',
      confirmText: 'Contact Us',
    });
    // Takes the Yes back, so that the form cannot go on with a filing the customer was told to
    // arrange elsewhere.
    if (!wantsContact) return form.setFieldValue('isFinancialResponsibilityFiling', undefined);
    // Goes back before opening the contact page, so that page does not open on top of the
    // unfinished form.
    goBackTo('/baseScrollCollection');
    accountPages.open('/contactUs');
  };

  const refuseOtherEmployee = async (answer: YesNo | undefined) => {
    if (answer !== 'no') return;
    await showAlert({
      message:
        'If relationship to policy holder is employee, domestic help must be selected as yes as employees other than domestic help are ineligible.',
    });
    // Runs once the message is closed and clears the No, which is not an accepted answer for an
    // employee.
    form.setFieldValue('isDomesticHelp', undefined);
  };

  // An untouched masked number stands for the full one on record, so the mask itself is not sent;
  // a newly typed number goes out as entered. For an international license the state comes from
  // the record, as International is no state code. An empty age becomes undefined, because
  // Number('') would give 0. An unasked domestic help question also stays undefined and is not
  // turned into false.
  const handOver = ({ relationshipType, driverLicenseNumber, isDomesticHelp, ...entries }: Entries) => {
    const request = new DriverRequest({
      relationToPrimaryNamedInsured: driver?.isPrimaryNamedInsured
        ? 'PrimaryNamedInsured'
        : RelationshipType.getCode(relationshipType),
      licenseNumber: driverLicenseNumber === maskedOnFile ? driver?.licenseNumber : driverLicenseNumber,
      isInternationalLicense: isInternational,
      licenseState: isInternational ? driver?.licenseState : entries.driverLicenseState,
      ageFirstLicensed: entries.ageFirstLicensed ? Number(entries.ageFirstLicensed) : undefined,
      isFinancialFilingRequired: entries.isFinancialResponsibilityFiling === 'yes',
      isDomesticHelp: isDomesticHelp ? isDomesticHelp === 'yes' : undefined,
    });
    onDone(request, relationshipType);
  };

  return (
    <DriverPage topic="License info" form={form} onPrevious={onPrevious} onContinue={handOver}>
      {heading}
      <Label
        labelText="Does this driver require a financial responsibility filing?"
        trailing={
          <IconButton icon="info" semanticLabel="About financial responsibility filings" onPressed={explainFiling} />
        }
      >
        <VLYesNo
          {...form.field('isFinancialResponsibilityFiling')}
          initialValue={yesOrNo(driver?.isFinancialFilingRequired)}
          onChanged={referFiling}
        />
      </Label>
      <Label labelText="Age this driver first obtained a U.S. driver's license">
        <VLTextInput
          {...form.field('ageFirstLicensed')}
          isRequired={!isInternational}
          validator={ageFirstLicensed(dateOfBirth)}
          inputFormatters={[digitsOnly]}
          keyboardType="number-pad"
          maxLength={4}
          clearInput
          {...lockedText(driver?.ageFirstLicensed?.toString())}
        />
      </Label>
      {!driver?.isPrimaryNamedInsured && (
        <ListSelector
          {...form.field('relationshipType')}
          labelText="Relationship to policy holder"
          items={RelationshipType.texts}
          initialValue={RelationshipType.texts.find(text => text === relationshipOnFile)}
          isRequired
          {...lockedChoice(addsSpouse ? 'Spouse' : undefined)}
        />
      )}
      {relationship === 'Employee' && (
        <Label labelText="Is this employee domestic help such as a nanny or housekeeper?">
          <VLYesNo
            {...form.field('isDomesticHelp')}
            initialValue={driver?.isDomesticHelp ? 'yes' : undefined}
            onChanged={refuseOtherEmployee}
          />
        </Label>
      )}
      <SearchableListSelector
        {...form.field('driverLicenseState')}
        labelText="Driver's License state"
        items={driver?.isInternationalLicense ? [international, ...stateCodes] : stateCodes}
        searchMode="startswith"
        initialValue={driver?.isInternationalLicense ? international : driver?.licenseState}
        isRequired
      />
      <Label labelText="Driver's License number">
        <VLTextInput
          {...form.field('driverLicenseNumber')}
          initialValue={maskedOnFile}
          isRequired={!isInternational}
          validator={unlessOnFile(maskedOnFile, number =>
            number.includes('*') ? 'Enter the full license number' : undefined,
          )}
          autocorrect={false}
          clearInput
        />
      </Label>
    </DriverPage>
  );
}
