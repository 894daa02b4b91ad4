import { BlocProvider, type Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Agreement } from '../services/policies/agreement';
import { PolicyDetailsBloc } from '../services/policy_details/policy_details_bloc';
import { DiscountsDetails } from './discounts/discounts_details';
import { type DocumentDetailsArguments, PolicyDocumentsList } from './documents/policy_documents_list';
import { PolicyDetails } from './policy_details';
import { PropertyPolicyDetails } from './property_policy_details';
import { VehicleDetails, type VehicleDetailsArguments } from './vehicles/vehicle_details';

interface PolicyDetailsRoutes {
  '/policyDetails': Route<'policies', Agreement>;
  '/propertyPolicyDetails': Route<'policies', Agreement>;
  '/vehicleDetails': Route<'policies', VehicleDetailsArguments>;
  '/discountDetails': Route<'policies', { name: string }>;
  '/policyDetailsDocumentsList': Route<'policies', DocumentDetailsArguments>;
}
declare module '../../base/routes' {
  interface Routes extends PolicyDetailsRoutes {}
}

export const policyDetailsHolders: Provided = [[PolicyDetailsBloc, () => new PolicyDetailsBloc()]];

export const policyDetailsRoutes: RouteTables<PolicyDetailsRoutes> = {
  policies: {
    '/policyDetails': agreement => <PolicyDetails agreement={agreement} />,
    '/propertyPolicyDetails': agreement => (
      <BlocProvider holders={policyDetailsHolders}>
        <PropertyPolicyDetails agreement={agreement} />
      </BlocProvider>
    ),
    '/vehicleDetails': details => <VehicleDetails {...details} />,
    '/discountDetails': ({ name }) => <DiscountsDetails name={name} />,
    '/policyDetailsDocumentsList': list => <PolicyDocumentsList {...list} />,
  },
};
