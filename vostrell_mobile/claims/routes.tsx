/*
 * Maps the routes of the claims feature to their pages and types the payload each one takes. The
 * property wizard begins with an agreement, from which its first route makes a
 * `PropertyClaimsBloc`. Each later property route receives that bloc as its payload and shares it
 * with its page, so the answers travel through the wizard; `usePropertyClaim` passes the bloc on
 * whenever it opens a step.
 */
import { type Provided, sharing } from '../../base/bloc_react';
import type { Route, RouteTables } from '../../base/routes';
import type { Agreement } from '../services/policies/agreement';
import { signedInCustomer } from '../services/signed_in_customer';
import { AccidentChecklistShell } from './accident_checklist/accident_checklist_shell';
import { ClaimsBloc } from './claims_bloc';
import { PropertyClaimsAdditionalDetails } from './property/pages/property_claims_additional_details';
import { PropertyClaimsAreasOfDamage } from './property/pages/property_claims_areas_of_damage';
import { PropertyClaimsContactInformation } from './property/pages/property_claims_contact_information';
import { PropertyClaimsIncidentDetails } from './property/pages/property_claims_incident_details';
import { PropertyClaimsStartPage } from './property/pages/property_claims_start_page';
import { PropertyClaimsSubmittedSuccess } from './property/pages/property_claims_submitted_success';
import { PropertyClaimsSummary } from './property/pages/property_claims_summary';
import { PropertyClaimsBloc } from './property/property_claims_bloc';
import { ClaimsPolicySelect } from './start/claims_policy_select';

/**
 * The second type argument is the payload that a route's builder receives; `/accidentalDots` has
 * none.
 */
interface ClaimsRoutes {
  '/accidentalDots': Route<'claims'>;
  '/claimPolicySelect': Route<'claims', readonly Agreement[]>;
  '/propertyClaimGettingStarted': Route<'claims', Agreement>;
  '/propertyClaimIncidentDetails': Route<'claims', PropertyClaimsBloc>;
  '/propertyClaimContactInformation': Route<'claims', PropertyClaimsBloc>;
  '/propertyClaimAreasOfDamage': Route<'claims', PropertyClaimsBloc>;
  '/propertyClaimAdditionalDetails': Route<'claims', PropertyClaimsBloc>;
  '/propertyClaimSummary': Route<'claims', PropertyClaimsBloc>;
  '/propertyClaimSubmittedSuccess': Route<'claims', PropertyClaimsBloc>;
}
declare module '../../base/routes' {
  // Extending brings in all the members, so a route added to `ClaimsRoutes` needs no second entry
  // here.
  interface Routes extends ClaimsRoutes {}
}

/**
 * Accepts either a function that makes the bloc or a bloc that exists already. Only the getting
 * started route passes a function; making a new bloc in a later route would lose the answers given
 * so far.
 */
const withClaim = sharing(PropertyClaimsBloc);

/**
 * The customer's `ecn` is read inside the function that makes the bloc, not while this table is
 * built, so the module can load before anyone has signed in.
 */
export const claimsRoutes: RouteTables<ClaimsRoutes> = {
  claims: {
    '/accidentalDots': () => <AccidentChecklistShell />,
    '/claimPolicySelect': agreements => <ClaimsPolicySelect agreements={agreements} />,
    '/propertyClaimGettingStarted': ({ number }) =>
      withClaim(
        () => new PropertyClaimsBloc({ ecn: signedInCustomer().ecn, policyNumber: number }),
        <PropertyClaimsStartPage />,
      ),
    '/propertyClaimIncidentDetails': claim => withClaim(claim, <PropertyClaimsIncidentDetails />),
    '/propertyClaimContactInformation': claim => withClaim(claim, <PropertyClaimsContactInformation />),
    '/propertyClaimAreasOfDamage': claim => withClaim(claim, <PropertyClaimsAreasOfDamage />),
    '/propertyClaimAdditionalDetails': claim => withClaim(claim, <PropertyClaimsAdditionalDetails />),
    '/propertyClaimSummary': claim => withClaim(claim, <PropertyClaimsSummary />),
    '/propertyClaimSubmittedSuccess': claim => withClaim(claim, <PropertyClaimsSubmittedSuccess />),
  },
};
/**
 * Holds a function rather than an instance, so loading this module creates no `ClaimsBloc`.
 */
export const claimsHolders: Provided = [[ClaimsBloc, () => new ClaimsBloc()]];
