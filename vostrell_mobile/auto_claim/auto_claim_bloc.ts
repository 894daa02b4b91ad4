import { Bloc, Failure } from '../../base/bloc';
import type { Json } from '../../base/model';
import { ClaimFnolRequest } from '../claims/models/claim_fnol_request';
import { mayBeOpened, mayBeSaved, mayBeSubmittedWarning } from '../claims/wizard/lost_answers';
import { MobileException, isOutcomeUnknown } from '../services/client/exceptions';
import { generalMessage } from '../settings';
import { AutoClaimDataProvider, SavedClaim } from './auto_claim_data_provider';
import {
  type AutoClaimEvent,
  BackgroundSaveConfirmed,
  CreateAutoClaimFnol,
  RemoveOtherParty,
  ResetClaim,
  SaveContactDetails,
  SaveIncidentDetails,
  SaveOtherParty,
  SaveVehicleDamage,
  SaveVehicleDetails,
  SkipOtherParties,
  SubmitClaim,
  SummaryPageViewed,
} from './auto_claim_events';
import { AutoClaimState } from './auto_claim_state';
import { AutoClaimData } from './models/auto_claim_data';
import { bookingTrouble } from './repair_services/models/booking';
import { RentalChoice, RepairChoice } from './repair_services/models/choices';
import { bookChosenServices, takeBackServices } from './repair_services/state/book_services';
import { loadRentalCoverage } from './repair_services/state/rental_coverage';
import {
  ChooseServiceType,
  KeepRentalAnswer,
  KeepRepairAnswer,
  LoadRentalCoverage,
  ResetServiceChoices,
  SearchShops,
  TakeBackServices,
} from './repair_services/state/services_events';
import { chooseServiceType, searchShops } from './repair_services/state/shop_search';

/** What the service is told about each list of other parties. */
const flagsOf = {
  vehicleCollision: { skipped: 'hasSkippedVehicleCollision', removed: 'hasRemovedVehicleCollision' },
  fixedObjectCollision: { skipped: 'hasSkippedFixedObjectCollision', removed: 'hasRemovedFixedObjectCollision' },
} as const;

const noChoices = { repair: undefined, rental: undefined };

/** The auto claim in progress, from its first notice to its submission. */
export class AutoClaimBloc extends Bloc<AutoClaimEvent, AutoClaimState> {
  private provider = new AutoClaimDataProvider();

  get initialState() {
    return new AutoClaimState({});
  }

  async *mapEventToState(event: AutoClaimEvent) {
    if (event instanceof CreateAutoClaimFnol) yield* this.open(event);
    else if (event instanceof SaveIncidentDetails) yield this.saveIncident(event);
    else if (event instanceof SaveContactDetails) yield this.save({ reporter: event.reporter });
    else if (event instanceof SaveVehicleDetails) yield this.saveVehicle(event);
    else if (event instanceof SaveVehicleDamage) yield this.saveDamage(event);
    else if (event instanceof SaveOtherParty) yield this.saveOtherParty(event);
    else if (event instanceof RemoveOtherParty) yield this.removeOtherParty(event);
    else if (event instanceof SkipOtherParties) yield this.keep({ [flagsOf[event.parties].skipped]: true });
    else if (event instanceof BackgroundSaveConfirmed) yield this.confirm(event);
    else if (event instanceof SummaryPageViewed) yield this.state.changed({ hasReachedSummary: true });
    else if (event instanceof ResetServiceChoices) yield this.state.changed(noChoices);
    else if (event instanceof ChooseServiceType) yield* chooseServiceType(this.state, event);
    else if (event instanceof SearchShops) yield* searchShops(this.state, event);
    else if (event instanceof KeepRepairAnswer) yield this.keepRepairAnswer(event);
    else if (event instanceof LoadRentalCoverage) yield loadRentalCoverage(this.state);
    else if (event instanceof KeepRentalAnswer) yield this.keepRentalAnswer(event);
    else if (event instanceof SubmitClaim) yield* this.submitClaim(event);
    else if (event instanceof TakeBackServices) yield* this.takeBackServices();
    else if (event instanceof ResetClaim) yield this.initialState;
  }

  private async *open({ notice: { policyNumber, timeOfLoss, isInjured } }: CreateAutoClaimFnol) {
    this.provider = new AutoClaimDataProvider();
    try {
      const fnol = await this.provider.createAutoClaimFnol(new ClaimFnolRequest({ policyNumber, timeOfLoss }));
      const { id, claimNumber, type, status, incidentDate, reportDate } = fnol;
      const claim = new AutoClaimData({ id, claimNumber, type, status, incidentDate, reportDate });
      yield new AutoClaimState({ autoClaimFnol: fnol, autoClaimData: claim.copyWith({ isInjured, policyNumber }) });
    } catch (error) {
      yield this.initialState;
      yield new Failure(isOutcomeUnknown(error) ? mayBeOpened : messageOf(error), error);
    }
  }

  /** A new claim is first saved with its reporter. */
  private saveIncident({ incident }: SaveIncidentDetails) {
    return this.state.hasReachedSummary ? this.saveInBackground(incident) : this.keep(incident);
  }

  private saveVehicle({ details }: SaveVehicleDetails) {
    const noDamage = { damageLocations: undefined, initialImpactLocation: undefined };
    return this.save(details.damaged ? details : { ...details, ...noDamage }, withServiceAdditions);
  }

  /** Back can lead to the damage page after the vehicle was said to have none; the later word counts. */
  private saveDamage(damage: SaveVehicleDamage) {
    return this.save({ ...damage, damaged: true }, withServiceAdditions);
  }

  private saveOtherParty({ parties, collision }: SaveOtherParty) {
    const entries = [...(this.state.autoClaimData[parties] ?? [])];
    const index = entries.findIndex(({ entryId }) => entryId === collision.entryId);
    entries[index < 0 ? entries.length : index] = collision;
    return this.saveInBackground({ [parties]: entries });
  }

  private removeOtherParty({ parties, entryId }: RemoveOtherParty) {
    const remaining = this.state.autoClaimData[parties]?.filter(entry => entry.entryId !== entryId);
    return this.saveInBackground({ [parties]: remaining, [flagsOf[parties].removed]: true });
  }

  private keep(answers: Partial<AutoClaimData>) {
    return this.state.changed({ autoClaimData: this.state.autoClaimData.withAnswers(answers) });
  }

  /** A failure costs nothing: every later call sends the whole claim again. */
  private saveInBackground(answers: Partial<AutoClaimData>) {
    const kept = this.keep(answers);
    const claim = kept.autoClaimData;
    this.provider.saveAutoClaim(claim).then(
      () => this.add(new BackgroundSaveConfirmed(claim)),
      () => {},
    );
    return kept.changed({ unconfirmedSave: claim });
  }

  private confirm({ claim }: BackgroundSaveConfirmed) {
    return this.state.unconfirmedSave === claim ? this.state.changed({ unconfirmedSave: undefined }) : this.state;
  }

  /** A failure leaves the claim as it was; the entries are still on their page. */
  private async save(answers: Partial<AutoClaimData>, merge?: typeof withServiceAdditions) {
    const kept = this.keep(answers);
    try {
      const answer = await this.provider.saveAutoClaim(kept.autoClaimData, merge && 'content');
      const autoClaimData = merge?.(kept.autoClaimData, answer) ?? kept.autoClaimData;
      return kept.changed({ autoClaimData, unconfirmedSave: undefined });
    } catch (error) {
      return new Failure(isOutcomeUnknown(error) ? mayBeSaved : messageOf(error), error);
    }
  }

  private keepRepairAnswer({ answer }: KeepRepairAnswer) {
    return this.state.changed({ repair: new RepairChoice({ ...this.state.repair, ...answer }) });
  }

  private keepRentalAnswer(answer: KeepRentalAnswer) {
    return this.state.changed({ rental: new RentalChoice({ ...this.state.rental, ...answer }) });
  }

  /** An accepted claim gets the number and the adjuster that the service answered. */
  private async *submitClaim({ scope }: SubmitClaim) {
    const state = await (scope === 'withServices' ? bookChosenServices(this.state) : takeBackServices(this.state));
    yield state;
    try {
      const { claimNumber, adjuster } = await this.provider.submitAutoClaim(state.autoClaimData);
      yield state.changed({ autoClaimData: state.autoClaimData.copyWith({ claimNumber, adjuster }) });
    } catch (error) {
      const mayBeSubmitted = state.mayBeSubmitted || isOutcomeUnknown(error);
      yield state.changed({ mayBeSubmitted });
      const message = mayBeSubmitted
        ? `${mayBeSubmittedWarning(state.autoClaimData.claimNumber)} You can also submit this one again.`
        : notSubmitted;
      yield new Failure(message, error);
    }
  }

  private async *takeBackServices() {
    const state = await takeBackServices(this.state);
    yield state;
    const trouble = bookingTrouble(state.booking);
    if (trouble) yield new Failure(trouble);
  }
}

/** Once the service knows the vehicle, it tells which one that is on its books and what it offers for it. */
function withServiceAdditions(sent: AutoClaimData, answer: Json): AutoClaimData {
  const { vehicle, serviceOfferings, incidentId } = SavedClaim.fromJson(answer);
  const { id, vin } = vehicle ?? {};
  return sent.withAnswers({
    vehicle: vin ? sent.vehicle?.without('id').copyWith({ id, vin }) : sent.vehicle,
    serviceOfferings,
    incidentId,
  });
}

const notSubmitted =
  'Submission failed. You may not be connected to the Internet. Please check your connection and try again.';

const messageOf = (error: unknown) => (error instanceof MobileException && error.messages.message) || generalMessage;
