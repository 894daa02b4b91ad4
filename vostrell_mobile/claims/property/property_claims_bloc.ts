/*
 * Carries a property claim from its first notice to its submission and holds the state that the
 * wizard pages read. `CreatePropertyClaim` has to come first, as it loads the choice lists and
 * opens the claim that later updates build on. Later events put their answers into the state, and
 * all but the incident details then send the whole claim. The service's answer replaces `claim`;
 * an error becomes a `Failure` while the answers stay, so that the step can be repeated.
 */
import { Bloc, Failure } from '../../../base/bloc';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { settings } from '../../settings';
import { ClaimsDataProvider } from '../claims_data_provider';
import type { ClaimContact } from '../models/claim_contact';
import type { Damage, Incident } from '../models/claim_types';
import { type IncidentMoment, timeOfLossAt } from '../wizard/incident_moment';
import { mayBeOpened, mayBeSaved } from '../wizard/lost_answers';
import { type PropertyClaim, PropertyClaimLossNotice } from './property_claim';
import {
  type AdditionalDetails,
  type AreasOfDamage,
  type IncidentDetails,
  type PropertyClaimAnswers,
  claimWithAnswers,
  incidentWithoutPhysicalDamage,
} from './property_claim_answers';
import { PropertyClaimsDataProvider } from './property_claims_data_provider';

export class CreatePropertyClaim {
  constructor(readonly moment: IncidentMoment) {}
}
export class SetIncidentDetails {
  constructor(readonly incident: IncidentDetails) {}
}
export class SaveReporter {
  constructor(readonly reporter: ClaimContact) {}
}
export class SaveAreasOfDamage {
  constructor(readonly areas: AreasOfDamage) {}
}
export class SaveAdditionalDetails {
  constructor(readonly additional: AdditionalDetails) {}
}
export class SubmitPropertyClaim {
  /**
   * TypeScript compares classes by shape. Without a member of its own, this one would accept
   * nearly any value, the other events included.
   */
  readonly kind = 'SubmitPropertyClaim';
}
export type PropertyClaimsEvent =
  | CreatePropertyClaim
  | SetIncidentDetails
  | SaveReporter
  | SaveAreasOfDamage
  | SaveAdditionalDetails
  | SubmitPropertyClaim;

export interface PropertyClaimsState extends PropertyClaimAnswers {
  moment: IncidentMoment;
  /** As the service last answered it. */
  claim?: PropertyClaim;
  /**
   * This list and the next come from one request and are split by category, PROPERTY here and
   * PROPERTY_WATER there.
   */
  incidentCauses: readonly Incident[];
  incidentCausesWater: readonly Incident[];
  damages: readonly Damage[];
  /** Whether the last save of the reporter succeeded. */
  isReporterSaved?: boolean;
  /** The answer to a submission was lost. A later one that is refused does not settle it. */
  mayBeSubmitted?: boolean;
}

const phone = settings.phone.claimsAndRoadside;
const notCreated = `There was an unexpected problem creating your claim. Please try again later or call ${phone}.`;
const notUpdated = `There was an error updating your claim. Please try again or call ${phone} for assistance.`;
const unconfirmed = (claimNumber?: string) =>
  mayHaveGoneThrough(
    'your claim',
    `Before you submit it again, please look for our confirmation email, or call ${phone} and ask about claim ${claimNumber}.`,
  );

/** One property claim, from its first notice to its submission. */
export class PropertyClaimsBloc extends Bloc<PropertyClaimsEvent, PropertyClaimsState> {
  constructor(private readonly insured: { ecn?: string; policyNumber?: string }) {
    super();
  }

  get initialState(): PropertyClaimsState {
    return {
      moment: {},
      incidentCauses: [],
      incidentCausesWater: [],
      damages: [],
      incident: {},
      areas: {},
      additional: {},
    };
  }

  /**
   * The last branch submits the claim without testing the event, so a new kind of event needs its
   * own branch above it.
   */
  async *mapEventToState(event: PropertyClaimsEvent) {
    if (event instanceof CreatePropertyClaim) yield await this.create(event);
    else if (event instanceof SetIncidentDetails) yield this.withIncident(event);
    else if (event instanceof SaveReporter) yield* this.saveReporter(event);
    else if (event instanceof SaveAreasOfDamage) yield* this.saveAnswers({ areas: event.areas });
    else if (event instanceof SaveAdditionalDetails) yield* this.saveAnswers({ additional: event.additional });
    else yield* this.submitClaim();
  }

  private async create({ moment }: CreatePropertyClaim) {
    const { ecn, policyNumber = '' } = this.insured;
    // Tells a failure before the notice from one after it. A lost connection while loading the
    // lists cannot have opened a claim, so it must not lead to the message that one may exist.
    let isNoticeSent = false;
    try {
      // The lists come first: a claim that was opened and then given up would be opened again at the next try.
      const [causes, damages] = await Promise.all([
        ClaimsDataProvider.getIncidentCauses(['PROPERTY', 'PROPERTY_WATER']),
        ClaimsDataProvider.getDamageLocations(),
      ]);
      const timeOfLoss = timeOfLossAt(moment);
      const notice = new PropertyClaimLossNotice({ policyNumber, timeOfLoss });
      // Set directly before the request, after the lists and the time of loss, which can fail as
      // well.
      isNoticeSent = true;
      return this.with({
        moment,
        claim: await PropertyClaimsDataProvider.createPropertyClaim(notice, ecn),
        incidentCauses: causes.filter(({ category }) => category === 'PROPERTY'),
        incidentCausesWater: causes.filter(({ category }) => category === 'PROPERTY_WATER'),
        damages,
      });
    } catch (error) {
      // A notice whose answer was dropped gives `mayBeOpened`; one answered with status 500 gives
      // `notCreated`.
      return new Failure(isNoticeSent && isOutcomeUnknown(error) ? mayBeOpened : notCreated, error);
    }
  }

  private withIncident({ incident }: SetIncidentDetails) {
    // For THEFT the condition yields both empty groups, which replace earlier answers. For WIND it
    // yields false, and spreading false adds nothing. Changing the cause back later does not
    // restore what was dropped.
    return this.with({ incident, ...(incidentWithoutPhysicalDamage(incident) && { areas: {}, additional: {} }) });
  }

  private async *saveReporter({ reporter }: SaveReporter) {
    // Yielded before saving because `save` reads the answers from `this.state`. This relies on the
    // yielded state being in place when the generator resumes.
    yield this.with({ reporter });
    const outcome = await this.save();
    // Yields the changed flag first and the failure last, which the tests read as the result of
    // the event.
    if (outcome instanceof Failure) yield* [this.with({ isReporterSaved: false }), outcome];
    else yield { ...outcome, isReporterSaved: true };
  }

  private async *saveAnswers(answers: Partial<PropertyClaimAnswers>) {
    yield this.with(answers);
    yield await this.save();
  }

  /**
   * Turns a rejected request into a `Failure` value, so that callers can yield it without a `try`
   * of their own.
   */
  private save() {
    return this.update('SAVE').catch(error => new Failure(isOutcomeUnknown(error) ? mayBeSaved : notUpdated, error));
  }

  private async *submitClaim() {
    try {
      yield await this.update('SUBMIT');
    } catch (error) {
      // Once true, it stays true through later failures: if the first submission is lost and the
      // second is refused, true || false still gives the warning to look for the email.
      const mayBeSubmitted = this.state.mayBeSubmitted || isOutcomeUnknown(error);
      yield this.with({ mayBeSubmitted });
      yield new Failure(mayBeSubmitted ? unconfirmed(this.state.claim?.claimNumber) : notUpdated, error);
    }
  }

  private async update(status: 'SAVE' | 'SUBMIT') {
    // Starts from the claim that the service last answered, which brings its number, and lays the
    // current answers over it. The state keeps the old claim until the new answer arrives.
    const claim = claimWithAnswers(this.state.claim, this.state).copyWith({ status });
    // The argument is awaited before `with` runs, so the changes are merged into the state as it
    // is when the answer arrives.
    return this.with({ claim: await PropertyClaimsDataProvider.updatePropertyClaim(claim, this.insured.ecn) });
  }

  /**
   * Builds a new state without storing it; a change takes hold only when the result is yielded.
   * The merge is shallow, so a new `areas` replaces the old group as a whole.
   */
  private with(changes: Partial<PropertyClaimsState>): PropertyClaimsState {
    return { ...this.state, ...changes };
  }
}
