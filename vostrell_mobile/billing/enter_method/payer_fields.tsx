/*
 * Fields for the payer's name and address, and the way back from their entries to a Payer. Names
 * and BillingAddress bind to the enclosing form and start from a stored payer if there is one.
 * After submission payerOf or bankPayerOf builds a new Payer from the values; only the latter
 * handles the middle name, for which it needs the stored payer again.
 */
import { stateCodes } from '../../../base/us_states';
import { zipCodeTextFormatter } from '../../../vostrell_ui/formatters';
import { useEnclosingForm } from '../../../vostrell_ui/forms/form';
import { Label } from '../../../vostrell_ui/forms/label';
import { VLTextInput, type VLTextInputProps } from '../../../vostrell_ui/forms/text_input';
import { AppPicker } from '../../../vostrell_ui/pickers/app_picker';
import { Validators } from '../../common/validators';
import { Payer } from '../../services/billing/payer';

/**
 * The keys are both the field names in the form and what payerOf reads.
 */
export interface NameEntries {
  first_name: string;
  middle_initial?: string;
  last_name: string;
}
export interface AddressEntries {
  address: string;
  city: string;
  state: string;
  zip_code: string;
}

/** The payer as entered, without a middle name. */
export const payerOf = (entries: NameEntries & Partial<AddressEntries>) =>
  new Payer({
    firstName: entries.first_name,
    lastName: entries.last_name,
    addressLine1: entries.address,
    city: entries.city,
    state: entries.state?.toUpperCase(),
    postalCode: entries.zip_code,
  });

/** The same with one. The form shows only its initial, so an untouched one stands for the whole stored name. */
export function bankPayerOf(entries: NameEntries & AddressEntries, stored?: Payer) {
  // With Anne stored the form shows A. If A comes back, Anne is kept; a B replaces the whole name
  // with B. Without a stored name and without an entry both sides are undefined, and the payer
  // stays without one.
  const isUntouched = entries.middle_initial === stored?.middleName?.charAt(0);
  return payerOf(entries).copyWith({ middleName: isUntouched ? stored?.middleName : entries.middle_initial });
}

/** A text under its caption; required unless said otherwise. */
export const TextField = ({ caption, ...input }: VLTextInputProps & { caption: string }) => (
  <Label labelText={caption} margin={fieldGap}>
    <VLTextInput isRequired clearInput autocorrect={false} {...input} />
  </Label>
);
/**
 * Declared below TextField, which is fine because the component reads it only when it renders,
 * after the module has loaded.
 */
export const fieldGap = 25;

/** The service gives the apostrophes in names back as question marks. */
const withApostrophes = (name?: string) => name?.replaceAll('?', "'");

/**
 * First and last names get their apostrophes back before they are shown, so O?Brien appears as
 * O'Brien and is sent that way. The middle initial is optional: its isRequired={false} wins
 * because TextField spreads the caller's props after its own defaults.
 */
export function Names({ payer }: { payer?: Partial<Pick<Payer, 'firstName' | 'middleName' | 'lastName'>> }) {
  const form = useEnclosingForm<NameEntries>();
  return (
    <>
      <TextField caption="First" {...form.field('first_name')} initialValue={withApostrophes(payer?.firstName)} />
      <TextField
        caption="Middle"
        {...form.field('middle_initial')}
        initialValue={payer?.middleName?.charAt(0)}
        maxLength={1}
        isRequired={false}
      />
      <TextField caption="Last" {...form.field('last_name')} initialValue={withApostrophes(payer?.lastName)} />
    </>
  );
}

/**
 * Built once for the module, so each render hands the picker the same array.
 */
const states = stateCodes.map(value => ({ value }));

/**
 * The initial values come straight from the stored payer; without one the fields get none.
 */
export function BillingAddress({ payer }: { payer?: Partial<Payer> }) {
  const form = useEnclosingForm<AddressEntries>();
  return (
    <>
      <TextField caption="Address" {...form.field('address')} initialValue={payer?.addressLine1} />
      <TextField caption="City" {...form.field('city')} initialValue={payer?.city} />
      <Label labelText="State" margin={fieldGap}>
        <AppPicker {...form.field('state')} options={states} initialValue={payer?.state} />
      </Label>
      <ZipField {...form.field('zip_code')} initialValue={payer?.postalCode} />
    </>
  );
}

/**
 * Separate from BillingAddress so that a form can ask for the zip code alone; payerOf accepts
 * entries without the rest of the address.
 */
export const ZipField = (field: { name: string; initialValue?: string }) => (
  <TextField
    caption="Zip Code"
    keyboardType="number-pad"
    inputFormatters={zipCodeTextFormatter}
    validator={Validators.zip}
    {...field}
  />
);
