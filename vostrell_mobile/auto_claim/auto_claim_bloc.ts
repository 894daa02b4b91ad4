import { Bloc } from '../../base/bloc';
import { ClaimFnolRequest } from '../claims/models/claim_fnol_request';
import { mayHaveGoneThrough } from '../common/may_have_gone_through';
import { MobileException, isOutcomeUnknown } from '../services/client/exceptions';
import { generalMessage, settings } from '../settings';
import { AutoClaimDataProvider } from './auto_claim_data_provider';
import {
  AutoClaimPageSkipEvent,
  AutoClaimResetEvent,
  ContactDetailsSaveEvent,
  CreateAutoClaimFnolEvent,
  IncidentDetailsSaveEvent,
  OtherPartyRemoveEvent,
  OtherPartySaveEvent,
  SummaryPageViewedEvent,
  VehicleDamageSaveEvent,
  VehicleDetailsSaveEvent,
  type WizardEvent,
} from './auto_claim_events';
import {
  AutoClaimDataLocalCopyState,
  AutoClaimDataSaveSuccessfulState,
  AutoClaimDataSaveUnsuccessfulState,
  AutoClaimState,
  AutoClaimSubmitSuccessfulState,
  AutoClaimSubmitUnsuccessfulState,
  CreateFnolSuccessfulState,
  CreateFnolUnsuccessfulState,
} from './auto_claim_state';
import { AutoClaimData } from './models/auto_claim_data';

/** An event of the services that follow the summary. It brings its own handler. */
export abstract class ServicesEvent {
  abstract handle(bloc: AutoClaimBloc): AsyncIterable<AutoClaimState>;
}

/** What the service is told about each list of other parties. */
const flagsOf = {
  vehicleCollision: { skipped: 'hasSkippedVehicleCollision', removed: 'hasRemovedVehicleCollision' },
  fixedObjectCollision: { skipped: 'hasSkippedFixedObjectCollision', removed: 'hasRemovedFixedObjectCollision' },
} as const;

/** The auto claim in progress, from its first notice to its submission. */
export class AutoClaimBloc extends Bloc<WizardEvent | ServicesEvent, AutoClaimState> {
  #provider = new AutoClaimDataProvider();

  get initialState() {
    return new AutoClaimState({});
  }

  async *mapEventToState(event: WizardEvent | ServicesEvent) {
    if (event instanceof ServicesEvent) yield* event.handle(this);
    else if (event instanceof CreateAutoClaimFnolEvent) yield this.#open(event);
    else if (event instanceof IncidentDetailsSaveEvent) yield this.#saveIncident(event);
    else if (event instanceof ContactDetailsSaveEvent) yield this.#save({ reporter: event.reporter });
    else if (event instanceof VehicleDetailsSaveEvent) yield this.#saveVehicle(event);
    else if (event instanceof VehicleDamageSaveEvent) yield this.#save({ ...event }, withServiceAdditions);
    else if (event instanceof OtherPartySaveEvent) yield this.#saveOtherParty(event);
    else if (event instanceof OtherPartyRemoveEvent) yield this.#removeOtherParty(event);
    else if (event instanceof AutoClaimPageSkipEvent) yield this.#keep({ [flagsOf[event.parties].skipped]: true });
    else if (event instanceof SummaryPageViewedEvent) yield new AutoClaimState({ ...this.state, isFromSummary: true });
    else if (event instanceof AutoClaimResetEvent) yield this.initialState;
  }

  /** An accepted claim gets the number and the adjuster that the service answered. */
  async submitAutoClaim(): Promise<AutoClaimState> {
    const { state } = this;
    try {
      const { claimNumber, adjuster } = await this.#provider.submitAutoClaim(state.autoClaimData);
      const autoClaimData = state.autoClaimData.copyWith({ claimNumber, adjuster });
      return new AutoClaimSubmitSuccessfulState({ ...state, autoClaimData });
    } catch (error) {
      const isRefused = error instanceof MobileException && !isOutcomeUnknown(error);
      return new AutoClaimSubmitUnsuccessfulState({ ...state, mayBeSubmitted: state.mayBeSubmitted || !isRefused });
    }
  }

  async #open({ notice: { policyNumber, timeOfLoss, isInjured } }: CreateAutoClaimFnolEvent) {
    this.#provider = new AutoClaimDataProvider();
    try {
      const fnol = await this.#provider.createAutoClaimFnol(new ClaimFnolRequest({ policyNumber, timeOfLoss }));
      const { id, claimNumber, type, status, incidentDate, reportDate } = fnol;
      const claim = new AutoClaimData({ id, claimNumber, type, status, incidentDate, reportDate });
      return new CreateFnolSuccessfulState({
        autoClaimFnol: fnol,
        autoClaimData: claim.copyWith({ isInjured, policyNumber }),
      });
    } catch (error) {
      return new CreateFnolUnsuccessfulState({}, isOutcomeUnknown(error) ? mayBeOpened : messageOf(error));
    }
  }

  /** A new claim is first saved with its reporter. */
  #saveIncident({ incident }: IncidentDetailsSaveEvent) {
    return this.state.isFromSummary ? this.#saveInBackground(incident) : this.#keep(incident);
  }

  #saveVehicle({ details }: VehicleDetailsSaveEvent) {
    const noDamage = { damageLocations: undefined, initialImpactLocation: undefined };
    return this.#save(details.damaged ? details : { ...details, ...noDamage }, withServiceAdditions);
  }

  #saveOtherParty({ parties, collision }: OtherPartySaveEvent) {
    const entries = [...(this.state.autoClaimData[parties] ?? [])];
    const index = entries.findIndex(({ entryId }) => entryId === collision.entryId);
    entries[index < 0 ? entries.length : index] = collision;
    return this.#saveInBackground({ [parties]: entries });
  }

  #removeOtherParty({ parties, entryId }: OtherPartyRemoveEvent) {
    const remaining = this.state.autoClaimData[parties]?.filter(entry => entry.entryId !== entryId);
    return this.#saveInBackground({ [parties]: remaining, [flagsOf[parties].removed]: true });
  }

  #keep(answers: Partial<AutoClaimData>) {
    const autoClaimData = this.state.autoClaimData.withAnswers(answers);
    return new AutoClaimDataLocalCopyState({ ...this.state, autoClaimData });
  }

  /** A failure costs nothing: every later call sends the whole claim again. */
  #saveInBackground(answers: Partial<AutoClaimData>) {
    const kept = this.#keep(answers);
    this.#provider.saveAutoClaim(kept.autoClaimData).catch(() => {});
    return kept;
  }

  /** A failure leaves the claim as it was; the entries are still on their page. */
  async #save(answers: Partial<AutoClaimData>, merge?: typeof withServiceAdditions) {
    const kept = this.#keep(answers);
    try {
      const answer = await this.#provider.saveAutoClaim(kept.autoClaimData, merge && 'content');
      const autoClaimData = merge?.(kept.autoClaimData, { answer }) ?? kept.autoClaimData;
      return new AutoClaimDataSaveSuccessfulState({ ...kept, autoClaimData });
    } catch (error) {
      return new AutoClaimDataSaveUnsuccessfulState(
        this.state,
        isOutcomeUnknown(error) ? mayBeSaved : messageOf(error),
      );
    }
  }
}

/** Once the service knows the vehicle, it tells which one that is on its books and what it offers for it. */
function withServiceAdditions(sent: AutoClaimData, { answer }: { answer: AutoClaimData }): AutoClaimData {
  const { id, vin } = answer.vehicle ?? {};
  return sent.withAnswers({
    vehicle: vin ? sent.vehicle?.without('id').copyWith({ id, vin }) : sent.vehicle,
    serviceOfferings: answer.serviceOfferings,
    incidentId: answer.incidentId,
  });
}

const mayBeOpened = mayHaveGoneThrough(
  'starting your claim',
  `Check your connection and try again. If your claims then list this incident twice, call us at ${settings.phone.claimsAndRoadside}.`,
);
const mayBeSaved = mayHaveGoneThrough('saving this page', 'Check your connection, then continue again to be sure.');

const messageOf = (error: unknown) => (error instanceof MobileException && error.messages.message) || generalMessage;
