import { BlocProvider } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import { UpdateAddressBloc } from './update_address_bloc';
import { UpdateAddressForm } from './update_address_form';
import { type AddressChange, UpdateAddressSummary } from './update_address_summary';

interface AddressChangeRoutes {
  '/policyDetailsUpdateAddress': Route<'policies', AutoPolicyDetails>;
  '/updateAddressSummary': Route<'policies', AddressChange>;
}
declare module '../../base/routes' {
  interface Routes extends AddressChangeRoutes {}
}

export const addressChangeRoutes: RouteTables<AddressChangeRoutes> = {
  policies: {
    '/policyDetailsUpdateAddress': details => (
      <BlocProvider holders={[[UpdateAddressBloc, () => new UpdateAddressBloc()]]}>
        <UpdateAddressForm details={details} />
      </BlocProvider>
    ),
    '/updateAddressSummary': change => <UpdateAddressSummary {...change} />,
  },
};
