import { Bloc, Failure } from '../../base/bloc';
import { Reports } from '../common/reports';
import { sessionId } from '../globals';
import { changeFailureMessage } from '../policy_changes/failure_message';
import { discardChange } from '../policy_changes/leave_change';
import { priced } from '../policy_changes/policy_change_responses';
import { PolicyChangesProvider } from '../policy_changes/policy_changes_provider';
import { EffectiveDateUtility } from '../services/policies/effective_date';
import type { PolicyChangePremium } from '../services/policies/issue_policy_change_response';
import { generalMessage } from '../settings';
import { NewVehicle } from '../vehicle_changes/add_replace/new_vehicle';
import { VehicleChangesProvider } from '../vehicle_changes/vehicle_changes_provider';
import type { Placement, QuickQuoteArguments } from './quoted_policy';
import { reportQuote } from './report_quote';

/** The vehicle to be priced; it has a VIN only if it was found by it. */
export type QuotedVehicle = Pick<Partial<NewVehicle>, 'vin' | 'year' | 'make' | 'model'>;

export class RateQuickQuote {
  constructor(
    readonly placement: Placement,
    readonly vehicle: QuotedVehicle,
  ) {}
}

export interface Quote extends Placement {
  vehicle: QuotedVehicle;
  premium?: PolicyChangePremium;
}

interface QuickQuoteState {
  /** The change that was opened only to be rated. */
  readonly policyChangeId?: string;
  readonly quote?: Quote;
}

/** Prices a vehicle by a policy change that is never issued. It is made with the first page and ends with it. */
export class QuickQuoteBloc extends Bloc<RateQuickQuote, QuickQuoteState> {
  constructor(readonly start: QuickQuoteArguments) {
    super();
  }

  get initialState(): QuickQuoteState {
    return {};
  }

  get returnRouteName() {
    return this.start.isFromPolicyScroll ? '/baseScrollCollection' : '/policyDetails';
  }

  /** Every way out of a quote passes here, so that no change stays open. */
  discard({ reportsCounter = true } = {}) {
    const { policyChangeId, quote } = this.state;
    discardChange(policyChangeId);
    // The count starts anew with each edit, so it never passes one.
    if (reportsCounter) reportQuote('quickQuoteCounter', { counter: quote && 1 });
    this.logout();
  }

  async *mapEventToState({ placement, vehicle }: RateQuickQuote): AsyncGenerator<QuickQuoteState | Failure> {
    const { start } = this;
    const { agreement, policyNumber } = placement.policy;
    Reports.fireAnalyticsEvent('quick_quote', {
      parameters: {
        action: placement.replaced ? 'Replace' : 'Add',
        source: start.isFromPolicyScroll ? 'Policy Base Scroll' : 'Policy Details',
      },
    });

    let policyChangeId: string | undefined;
    try {
      const effectiveDate = start.isFromPolicyScroll
        ? agreement.policyChangeEffectiveDate
        : EffectiveDateUtility.getEffectiveDate(start.details);
      ({ policyChangeId } = await PolicyChangesProvider.createPolicyChange({ policyNumber, effectiveDate }));
      yield { policyChangeId };

      reportQuote(vehicle.vin ? 'quickQuoteVIN' : 'quickQuoteNoVIN', { sessionId });
      const rated = await VehicleChangesProvider.addOrReplaceVehicle(policyChangeId, {
        vehicle: new NewVehicle({ ...vehicle, ...assumed, state: agreement.issuingState }),
        replaceVehicleId: placement.replaced?.vehicleId,
        isQuickQuote: true,
      });
      yield { policyChangeId, quote: { ...placement, vehicle, premium: priced(rated).premium } };
    } catch (error) {
      discardChange(policyChangeId);
      yield this.initialState;
      yield new Failure(changeFailureMessage(error, generalMessage), error);
    }
  }
}

/** What a quick quote does not ask. */
const assumed = { primaryUse: 'Pleasure', isPurchasedNew: false };
