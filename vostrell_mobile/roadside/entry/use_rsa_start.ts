import { useBloc } from '../../../base/bloc_react';
import { useSend } from '../../common/use_send';
import type { Agreement } from '../../services/policies/agreement';
import { PolicyDetailsBloc, PolicyDetailsLoadData } from '../../services/policy_details/policy_details_bloc';
import { signedInCustomer } from '../../services/signed_in_customer';
import { RsaBloc } from '../rsa_bloc';
import { steps } from '../steps';

/** A class of its own, so that it does not pass for a second tap while another page's load is still at work. */
class LoadForRsa extends PolicyDetailsLoadData {}

/** Loads the policy's vehicles and drivers, and opens a new request on it. Gives whether it could. */
export function useRsaStart() {
  const send = useSend(useBloc(PolicyDetailsBloc));
  return async (agreement: Agreement): Promise<boolean> => {
    const { data } = await send(new LoadForRsa(agreement, signedInCustomer().ecn, { loadForRsa: true }));
    if (!data?.coverages) return false;
    const policyAddress = data.policySummary?.policyAddress?.rsaAddress;
    // Not made by the first page, which an edit may take off the stack.
    steps.open('/rsaGettingStarted', new RsaBloc({ policyNumber: agreement.displayNumber, policyAddress }));
    return true;
  };
}
