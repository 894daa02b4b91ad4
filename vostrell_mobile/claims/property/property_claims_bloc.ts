import { Bloc } from '../../../base/bloc';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { isOutcomeUnknown } from '../../services/client/exceptions';
import { settings } from '../../settings';
import { ClaimsDataProvider } from '../claims_data_provider';
import type { ClaimContact } from '../models/claim_contact';
import type { Damage, Incident } from '../models/claim_types';
import { type IncidentMoment, timeOfLossAt } from '../wizard/incident_moment';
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
export class SavePropertyIncidentDetails {
  constructor(readonly incident: IncidentDetails) {}
}
export class PropertyClaimsSaveContactInfo {
  constructor(readonly reporter: ClaimContact) {}
}
export class PropertyClaimsSaveAreasOfDamage {
  constructor(readonly areas: AreasOfDamage) {}
}
export class SavePropertyClaimsAdditionalDetails {
  constructor(readonly additional: AdditionalDetails) {}
}
export class SubmitPropertyClaim {
  readonly kind = 'SubmitPropertyClaim';
}
export type PropertyClaimsEvent =
  | CreatePropertyClaim
  | SavePropertyIncidentDetails
  | PropertyClaimsSaveContactInfo
  | PropertyClaimsSaveAreasOfDamage
  | SavePropertyClaimsAdditionalDetails
  | SubmitPropertyClaim;

export interface PropertyClaimsState extends PropertyClaimAnswers {
  moment: IncidentMoment;
  /** As the service last answered it. */
  claim?: PropertyClaim;
  incidentCauses: readonly Incident[];
  incidentCausesWater: readonly Incident[];
  damages: readonly Damage[];
  /** Whether the last save of the reporter succeeded. */
  submittedContactPage?: boolean;
  /** Why the last event failed. */
  errorMessage?: string;
}

const phone = settings.phone.claimsAndRoadside;
const notCreated = `There was an unexpected problem creating your claim. Please try again later or call ${phone}.`;
const notUpdated = `There was an error updating your claim. Please try again or call ${phone} for assistance.`;
const unconfirmed = ({ claimNumber }: PropertyClaim) =>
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

  async *mapEventToState(event: PropertyClaimsEvent) {
    if (event instanceof CreatePropertyClaim) yield await this.create(event);
    else if (event instanceof SavePropertyIncidentDetails) yield this.withIncident(event);
    else if (event instanceof PropertyClaimsSaveContactInfo) yield await this.saveReporter(event);
    else if (event instanceof PropertyClaimsSaveAreasOfDamage) yield this.with({ areas: event.areas });
    else if (event instanceof SavePropertyClaimsAdditionalDetails) {
      yield await this.update('SAVE', this.with({ additional: event.additional }));
    } else yield await this.update('SUBMIT', this.with({}));
  }

  private async create({ moment }: CreatePropertyClaim) {
    const { ecn, policyNumber = '' } = this.insured;
    try {
      // The lists come first: a claim that was opened and then given up would be opened again at the next try.
      const [causes, damages] = await Promise.all([
        ClaimsDataProvider.getIncidentCauses(['PROPERTY', 'PROPERTY_WATER']),
        ClaimsDataProvider.getDamageLocations(),
      ]);
      const timeOfLoss = timeOfLossAt(moment);
      const notice = new PropertyClaimLossNotice({ policyNumber, timeOfLoss });
      return this.with({
        moment,
        claim: await PropertyClaimsDataProvider.createPropertyClaim(notice, ecn),
        incidentCauses: causes.filter(({ category }) => category === 'PROPERTY'),
        incidentCausesWater: causes.filter(({ category }) => category === 'PROPERTY_WATER'),
        damages,
      });
    } catch {
      return this.with({ errorMessage: notCreated });
    }
  }

  private withIncident({ incident }: SavePropertyIncidentDetails) {
    return this.with({ incident, ...(incidentWithoutPhysicalDamage(incident) && { areas: {}, additional: {} }) });
  }

  private async saveReporter({ reporter }: PropertyClaimsSaveContactInfo) {
    const state = await this.update('SAVE', this.with({ reporter }));
    return { ...state, submittedContactPage: state.errorMessage === undefined };
  }

  private async update(status: 'SAVE' | 'SUBMIT', state: PropertyClaimsState): Promise<PropertyClaimsState> {
    const claim = claimWithAnswers(state.claim, state).copyWith({ status });
    try {
      return { ...state, claim: await PropertyClaimsDataProvider.updatePropertyClaim(claim, this.insured.ecn) };
    } catch (error) {
      const mayBeSubmitted = status === 'SUBMIT' && isOutcomeUnknown(error);
      return { ...state, errorMessage: mayBeSubmitted ? unconfirmed(claim) : notUpdated };
    }
  }

  private with(changes: Partial<PropertyClaimsState>): PropertyClaimsState {
    return { ...this.state, errorMessage: undefined, ...changes };
  }
}
