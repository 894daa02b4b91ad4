/*
 * Maps the policy detail paths to their pages and declares what each path takes as its argument.
 * Some pages are wrapped in a provider that creates their bloc, so that bloc belongs to the one
 * opened page; the others are rendered as they are. An auto policy's page is among the latter, so
 * its PolicyDetailsBloc has to come from a provider above the route.
 */
import { BlocProvider, type Provided } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Agreement } from '../services/policies/agreement';
import { PolicyDetailsBloc } from '../services/policy_details/policy_details_bloc';
import { ConfirmSubmitCoverages, type RatedCoverages } from './coverages/confirm_submit_coverages';
import { CoverageDetailsPage, type CoverageProps } from './coverages/coverage_details_page';
import type { ManageCoverages } from './coverages/manage_coverages';
import { ViewManageCoverages } from './coverages/view_manage_coverages';
import { ViewManageCoveragesBloc } from './coverages/view_manage_coverages_bloc';
import { DiscountsDetails } from './discounts/discounts_details';
import { type DocumentsListArguments, PolicyDocumentsList } from './documents/policy_documents_list';
import { PolicyDetails } from './policy_details';
import { PropertyPolicyDetails } from './property_policy_details';
import { RetirementPlanDetailsBloc } from './retirement/retirement_plan_details_bloc';
import { RetirementPolicyDetails } from './retirement/retirement_policy_details';
import { VehicleDetails, type VehicleDetailsArguments } from './vehicles/vehicle_details';

/**
 * Pairs each path with the type of its argument. A new page needs an entry here as well as a
 * builder in the table below.
 */
interface PolicyDetailsRoutes {
  '/policyDetails': Route<'policies', Agreement>;
  '/propertyPolicyDetails': Route<'policies', Agreement>;
  '/retirementPolicyDetails': Route<'policies', Agreement>;
  '/viewOrManageCoverages': Route<'policies', ManageCoverages>;
  '/coverageDetails': Route<'policies', CoverageProps>;
  '/confirmSubmitCoverages': Route<'policies', RatedCoverages>;
  '/vehicleDetails': Route<'policies', VehicleDetailsArguments>;
  '/discountDetails': Route<'policies', { name: string }>;
  '/policyDetailsDocumentsList': Route<'policies', DocumentsListArguments>;
}
/**
 * Merges these paths into the app-wide Routes interface, so that code using it knows them and
 * their arguments. This exists for the type checker only and leaves nothing at run time.
 */
declare module '../../base/routes' {
  interface Routes extends PolicyDetailsRoutes {}
}

/**
 * Holds a factory, not a finished bloc. It is exported so that the bloc can also be provided
 * outside this table.
 */
export const policyDetailsHolders: Provided = [[PolicyDetailsBloc, () => new PolicyDetailsBloc()]];

/**
 * A property policy gets a PolicyDetailsBloc of its own, which keeps its document loads apart from
 * the state of an auto policy's page. The coverages page takes no props, because its policy goes
 * into the constructor of its bloc.
 */
export const policyDetailsRoutes: RouteTables<PolicyDetailsRoutes> = {
  policies: {
    '/policyDetails': agreement => <PolicyDetails agreement={agreement} />,
    '/propertyPolicyDetails': agreement => (
      <BlocProvider holders={policyDetailsHolders}>
        <PropertyPolicyDetails agreement={agreement} />
      </BlocProvider>
    ),
    '/retirementPolicyDetails': agreement => (
      <BlocProvider holders={[[RetirementPlanDetailsBloc, () => new RetirementPlanDetailsBloc()]]}>
        <RetirementPolicyDetails agreement={agreement} />
      </BlocProvider>
    ),
    '/viewOrManageCoverages': policy => (
      <BlocProvider holders={[[ViewManageCoveragesBloc, () => new ViewManageCoveragesBloc(policy)]]}>
        <ViewManageCoverages />
      </BlocProvider>
    ),
    '/coverageDetails': coverage => <CoverageDetailsPage {...coverage} />,
    '/confirmSubmitCoverages': rated => <ConfirmSubmitCoverages {...rated} />,
    '/vehicleDetails': details => <VehicleDetails {...details} />,
    '/discountDetails': ({ name }) => <DiscountsDetails name={name} />,
    '/policyDetailsDocumentsList': list => <PolicyDocumentsList {...list} />,
  },
};
