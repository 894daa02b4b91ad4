import { StyleSheet, View } from 'react-native';
import { useBloc } from '../../base/bloc_react';
import { type AddressEntries, PhysicalAddressForm, enteredAddress } from '../common/address_form/physical_address_form';
import { useSend } from '../common/use_send';
import { ChangePage } from '../policy_changes/change_page';
import { reportChange } from '../policy_changes/pending_change';
import { EffectiveDateUtility } from '../services/policies/effective_date';
import { PolicyAddress } from '../services/policies/policy_address';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import { AddressNotice } from './address_notice';
import { steps } from './steps';
import { RateAddressChange, UpdateAddressBloc } from './update_address_bloc';
import { actionCaptured } from './update_address_summary';

const namePrefix = 'update-address';

export function UpdateAddressForm({ details }: { details: AutoPolicyDetails }) {
  const send = useSend(useBloc(UpdateAddressBloc));
  const { policyNumber, policyAddress } = details.policySummary ?? {};
  const oldAddress = policyAddress?.copyWith({ postalCode: policyAddress.postalCode?.slice(0, 5) });
  const effectiveDate = EffectiveDateUtility.getEffectiveDate(details);

  const onFailure = () => reportChange('UNSUCCESSFUL_POLICY_CHANGE', { policyNumber }, actionCaptured);

  const goOn = async (values: AddressEntries<typeof namePrefix>) => {
    const newAddress = new PolicyAddress(enteredAddress(values, namePrefix));
    const rated = await send(new RateAddressChange(newAddress, { policyNumber, effectiveDate }), { onFailure });
    steps.open('/updateAddressSummary', {
      policyNumber,
      oldAddress,
      newAddress: rated.policyAddress ?? newAddress,
      rated,
    });
  };

  return (
    <ChangePage
      pageTitle="Policy Changes"
      heading="Update address"
      progress={40}
      change={{ policyNumber }}
      onContinue={goOn}
    >
      <AddressNotice
        effectiveDate={effectiveDate}
        message="Modifying your address may cause your premium to change. Your billing account will reflect the new address and any premium changes."
      />
      <View style={styles.fields}>
        <PhysicalAddressForm labelText="Address" namePrefix={namePrefix} initialAddress={oldAddress} />
      </View>
    </ChangePage>
  );
}

const styles = StyleSheet.create({ fields: { marginTop: 30 } });
