import { Bloc } from '../../base/bloc';
import { isOutcomeUnknown } from '../services/client/exceptions';
import type { RsaAddress } from '../services/policies/policy_address';
import { RoadSideAssistanceRequest } from './models/road_side_assistance_request';
import { submitRoadSideAssistance } from './rsa_data_provider';

/** A step gives all of its answers, so that one which was taken back is cleared. */
type Answers<Name extends keyof RoadSideAssistanceRequest> = Pick<RoadSideAssistanceRequest, Name>;

/** A new request begins. */
export class SetPolicy {
  constructor(
    readonly policyNumber: string | undefined,
    readonly policyAddress: RsaAddress | undefined,
  ) {}
}
export class SubmitDisablementLocation {
  constructor(readonly answers: Answers<'disablementLocation' | 'locationAdditionalInfo'>) {}
}
export class VehicleInfoEvent {
  constructor(
    readonly answers: Answers<
      'vehicleChoice' | 'vehicle' | 'otherVehicle' | 'serviceDetails' | 'towDestination' | 'keysLocation'
    >,
    readonly customerAtLocation: string,
  ) {}
}
export class RsaContactInformationEvent {
  constructor(
    readonly answers: Answers<
      'reporter' | 'otherFirstName' | 'otherLastName' | 'requestor' | 'profile' | 'notificationPreferences'
    >,
  ) {}
}
export class RsaSubmitEvent {
  readonly kind = 'RsaSubmitEvent';
}
type RsaEvent = SetPolicy | SubmitDisablementLocation | VehicleInfoEvent | RsaContactInformationEvent | RsaSubmitEvent;

class RsaState {
  constructor(readonly request = new RoadSideAssistanceRequest({})) {}
}
/** Help is on its way, and the answers are forgotten. */
export class RsaSuccessState extends RsaState {}
/** It is not; the answers stay for another try. */
export class RsaErrorState extends RsaState {}
/** It may be; the answers stay as well. */
export class RsaOutcomeUnknownState extends RsaState {}

/** Gathers a request for roadside assistance step by step, and sends it. */
export class RsaBloc extends Bloc<RsaEvent, RsaState> {
  get initialState() {
    return new RsaState();
  }

  async *mapEventToState(event: RsaEvent) {
    const { request } = this.state;
    if (event instanceof SetPolicy) yield new RsaState(new RoadSideAssistanceRequest(event));
    else if (event instanceof RsaSubmitEvent) yield await submit(request);
    else yield new RsaState(withAnswers(request, event));
  }
}

/** Whether the customer stays with the vehicle is asked on the vehicle step, but belongs to the location. */
function withAnswers(request: RoadSideAssistanceRequest, step: Exclude<RsaEvent, SetPolicy | RsaSubmitEvent>) {
  const customerAtLocation =
    step instanceof VehicleInfoEvent ? step.customerAtLocation : request.disablementLocation?.customerAtLocation;
  const answered = new RoadSideAssistanceRequest({ ...request, ...step.answers });
  return answered.copyWith({ disablementLocation: answered.disablementLocation?.copyWith({ customerAtLocation }) });
}

const submit = (request: RoadSideAssistanceRequest) =>
  submitRoadSideAssistance(request).then(
    () => new RsaSuccessState(),
    error => (isOutcomeUnknown(error) ? new RsaOutcomeUnknownState(request) : new RsaErrorState(request)),
  );
