/*
 * Loads and shows one auto policy. The page sends the bloc a load event for the agreement and the
 * signed-in customer, then passes the bloc's state through a loading switch, which hands the
 * loaded details to the list of sections. Which section is open is kept at page level, above the
 * switch, while the tiles get their data and permission flags as props. The bloc is looked up
 * rather than created here, so a provider further up has to hold it, and its state can outlast a
 * change of agreement.
 */
import { useEffect } from 'react';
import { useBloc, useBlocState } from '../../base/bloc_react';
import { LoadingSwitch } from '../../vostrell_ui/notices/loading_switch';
import { type Expansion, useAccordion } from '../../vostrell_ui/sections/expansion_tile';
import type { Agreement } from '../services/policies/agreement';
import type { AutoPolicyDetails } from '../services/policy_details/auto_policy_details';
import { PolicyDetailsBloc, PolicyDetailsLoadData } from '../services/policy_details/policy_details_bloc';
import { useSignedInCustomer } from '../services/signed_in_customer';
import { CoveragesTile } from './coverages/coverages_tile';
import { CurrentPremiumTile } from './current_premium_tile';
import { DetailsFrame } from './details_frame';
import { DiscountsTile } from './discounts/discounts_tile';
import { PolicyDocumentGroupsTile } from './documents/policy_document_groups_tile';
import { DriversTile } from './drivers_tile';
import { PolicyDetailsAccordion } from './policy_details_accordion';
import { PolicySummaryTile } from './policy_summary_tile';
import { Divided } from './tile_elements';
import { VehiclesTrailersCoveredTile } from './vehicles/vehicles_trailers_covered_tile';

/** The page of one auto policy. */
export function PolicyDetails({ agreement }: { agreement: Agreement }) {
  const { ecn } = useSignedInCustomer();
  const bloc = useBloc(PolicyDetailsBloc);
  const state = useBlocState(bloc);
  const { canMakePolicyChange, canShowPolicyDocs } = state;
  // Without this check, the details and permission flags of the policy loaded before could be
  // drawn on this policy's page.
  const isThisPolicy = state.agreement?.number === agreement.number; // the one before may still be loading
  // The name given here is the key of the section that starts open, so it has to match the one
  // passed to section() for the policy summary.
  const section = useAccordion('summary');

  // Nothing is loaded while there is no ecn; as it is a dependency, the effect runs again once it
  // arrives. A different agreement starts a new load in the same way.
  useEffect(() => {
    if (ecn) bloc.add(new PolicyDetailsLoadData(agreement, ecn));
  }, [bloc, agreement, ecn]);
  // Pulling to refresh and retrying after a failure both send this event. It differs from the
  // first load only in its cacheValue option, which is the text 'true' and not a boolean.
  const refresh = () => bloc.add(new PolicyDetailsLoadData(agreement, ecn, { cacheValue: 'true' }));

  // State that belongs to another policy is replaced by an empty one, which holds neither data nor
  // a failure, so the sections have nothing to draw until this policy's own state comes.
  return (
    <DetailsFrame pageTitle="Policy details" onRefresh={refresh}>
      <LoadingSwitch state={isThisPolicy ? state : {}} onRetry={refresh}>
        {details => <Sections {...{ agreement, details, canMakePolicyChange, canShowPolicyDocs, section }} />}
      </LoadingSwitch>
    </DetailsFrame>
  );
}

interface SectionsProps {
  agreement: Agreement;
  details: AutoPolicyDetails;
  canMakePolicyChange: boolean;
  canShowPolicyDocs: boolean;
  /** The page keeps which one is open, so that it stays open over a reload. */
  section(name: string): Expansion;
}

/**
 * Drivers and discounts have a section in every case; the others depend on their data or on a
 * flag. Sections left out become false or an empty value among the children, which Divided drops,
 * so no stray rule remains. The vehicle and trailer lists must be arrays, even if empty, because
 * their length is read unguarded.
 */
function Sections({ agreement, details, canMakePolicyChange, canShowPolicyDocs, section }: SectionsProps) {
  const { policySummary, drivers, vehiclesCovered, trailersCovered, coverages, discounts, documentGroups } = details;
  return (
    <Divided indent={0}>
      {policySummary && (
        <PolicyDetailsAccordion title="Policy summary" icon="car" {...section('summary')}>
          <PolicySummaryTile details={details} canMakePolicyChange={canMakePolicyChange} />
        </PolicyDetailsAccordion>
      )}
      {policySummary && (
        <PolicyDetailsAccordion title="Current premium" icon="premium" {...section('premium')}>
          <CurrentPremiumTile policySummary={policySummary} />
        </PolicyDetailsAccordion>
      )}
      <PolicyDetailsAccordion title="Drivers" icon="drivers" {...section('drivers')}>
        <DriversTile drivers={drivers} canMakePolicyChange={canMakePolicyChange} />
      </PolicyDetailsAccordion>
      {vehiclesCovered.length > 0 && (
        <PolicyDetailsAccordion title="Vehicles" icon="car" {...section('vehicles')}>
          <VehiclesTrailersCoveredTile
            vehicles={vehiclesCovered}
            isVehicleList
            canMakePolicyChange={canMakePolicyChange}
            agreement={agreement}
            details={details}
          />
        </PolicyDetailsAccordion>
      )}
      {trailersCovered.length > 0 && (
        <PolicyDetailsAccordion title="Trailers" icon="trailer" {...section('trailers')}>
          <VehiclesTrailersCoveredTile vehicles={trailersCovered} agreement={agreement} details={details} />
        </PolicyDetailsAccordion>
      )}
      {coverages && (
        <PolicyDetailsAccordion title="Coverages" icon="coverage" {...section('coverages')}>
          <CoveragesTile coverages={coverages} canManageCoverages={canMakePolicyChange} policySummary={policySummary} />
        </PolicyDetailsAccordion>
      )}
      <PolicyDetailsAccordion title="Discounts" icon="discount" {...section('discounts')}>
        <DiscountsTile discounts={discounts} />
      </PolicyDetailsAccordion>
      {canShowPolicyDocs && (
        <PolicyDetailsAccordion title="Policy documents" icon="documents" {...section('documents')}>
          <PolicyDocumentGroupsTile documentGroups={documentGroups} agreementNumber={agreement.number} />
        </PolicyDetailsAccordion>
      )}
    </Divided>
  );
}
