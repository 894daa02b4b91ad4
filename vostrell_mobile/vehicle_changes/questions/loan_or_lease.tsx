import { View } from 'react-native';
import { VLRadioGroup, type VLRadioOption } from '../../../vostrell_ui/choices/radio_group';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import {
  type AddressEntries,
  PhysicalAddressForm,
  enteredAddress,
} from '../../common/address_form/physical_address_form';
import { UIDisplayAddress } from '../../services/accounts/ui_display_address';
import { AdditionalInterest } from '../../services/vehicles/vehicle_trailer_covered';

export type HolderKind = 'lien' | 'lessor';
export type LoanOrLease = HolderKind | 'both' | 'none';

/** Whom each answer asks for, in this order. */
export const holdersFor: Record<LoanOrLease, readonly HolderKind[]> = {
  lien: ['lien'],
  lessor: ['lessor'],
  both: ['lien', 'lessor'],
  none: [],
};

const options: VLRadioOption<LoanOrLease>[] = [
  { value: 'lien', label: 'Loan', icon: 'check', color: VLColors.greenAccent },
  { value: 'lessor', label: 'Lease', icon: 'check', color: VLColors.greenAccent },
  { value: 'both', label: 'Both', icon: 'check', color: VLColors.greenAccent },
  { value: 'none', label: 'None', icon: 'cross', color: VLColors.redAccent },
];

export const LoanOrLeaseQuestion = (field: { name: string; initialValue?: LoanOrLease }) => (
  <Label labelText="Do you have a loan or lease on this vehicle?">
    <VLRadioGroup {...field} isRequired gridColumns={2} options={options} />
  </Label>
);

const wording = {
  lien: { prefix: 'lien', name: 'Name of lien holder', address: 'Lien Address' },
  lessor: { prefix: 'lease', name: 'Name of lease holder', address: 'Lease Address' },
} as const;

interface HolderFieldsProps {
  kind: HolderKind;
  /** The one on record. */
  holder?: AdditionalInterest;
  showCurrentLocation?: boolean;
}

/** Name and address of who lent the money for a vehicle, or leases it out. */
export function HolderFields({ kind, holder, showCurrentLocation }: HolderFieldsProps) {
  const form = useEnclosingForm<HolderValues>();
  const { prefix, name, address } = wording[kind];
  return (
    <View role="group" aria-label={`${prefix} holder`}>
      <Label labelText={name}>
        <VLTextInput
          {...form.field(`${prefix}-holder-name`)}
          initialValue={holder?.companyName}
          isRequired
          clearInput
        />
      </Label>
      <PhysicalAddressForm
        labelText={address}
        namePrefix={`${prefix}-address`}
        initialAddress={holder?.address}
        showCurrentLocation={showCurrentLocation}
      />
    </View>
  );
}

type Prefix = (typeof wording)[HolderKind]['prefix'];
export type HolderValues = { [Name in `${Prefix}-holder-name`]?: string } & AddressEntries<`${Prefix}-address`>;

export function enteredHolder(values: HolderValues, kind: HolderKind): AdditionalInterest {
  const { prefix } = wording[kind];
  return new AdditionalInterest({
    additionalInterestType: kind,
    companyName: values[`${prefix}-holder-name` as const],
    address: new UIDisplayAddress(enteredAddress(values, `${prefix}-address` as const)),
  });
}
