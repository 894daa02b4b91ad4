import { Bloc, Failure } from '../../base/bloc';
import type { YesNo } from '../../vostrell_ui/choices/yes_no';
import { mayHaveGoneThrough } from '../common/may_have_gone_through';
import { isOutcomeUnknown } from '../services/client/exceptions';
import type { RsaAddress } from '../services/policies/policy_address';
import { settings } from '../settings';
import { RoadSideAssistanceRequest } from './models/road_side_assistance_request';
import { submitRoadSideAssistance } from './rsa_data_provider';

/** A step gives all of its answers, so that one which was taken back is cleared. */
type Answers<Name extends keyof RoadSideAssistanceRequest> = Pick<RoadSideAssistanceRequest, Name>;

export class SetLocation {
  constructor(readonly answers: Answers<'disablementLocation' | 'locationAdditionalInfo'>) {}
}
export class SetVehicleInfo {
  constructor(
    readonly answers: Answers<
      'vehicleChoice' | 'vehicle' | 'otherVehicle' | 'serviceDetails' | 'towDestination' | 'keysLocation'
    >,
    readonly customerAtLocation: YesNo,
  ) {}
}
export class SetContactInformation {
  constructor(
    readonly answers: Answers<
      'reporter' | 'otherFirstName' | 'otherLastName' | 'requestor' | 'profile' | 'notificationPreferences'
    >,
  ) {}
}
export class SubmitRequest {
  readonly kind = 'SubmitRequest';
}
type RsaEvent = SetLocation | SetVehicleInfo | SetContactInformation | SubmitRequest;

const refused = 'There was a problem submitting the claim. Please try again later.';
const unconfirmed = mayHaveGoneThrough(
  'your request',
  `Before you send it again, please call ${settings.phone.claimsAndRoadside} to check whether help is on its way.`,
);

/** One request for roadside assistance, gathered step by step and sent. */
export class RsaBloc extends Bloc<RsaEvent, RoadSideAssistanceRequest> {
  constructor(private readonly policy: { policyNumber?: string; policyAddress?: RsaAddress }) {
    super();
  }

  get initialState() {
    return new RoadSideAssistanceRequest(this.policy);
  }

  async *mapEventToState(event: RsaEvent) {
    if (event instanceof SubmitRequest) yield* this.sendRequest();
    else yield withAnswers(this.state, event);
  }

  /** Once help is on its way the answers are forgotten; else they stay for another try. */
  private async *sendRequest() {
    try {
      await submitRoadSideAssistance(this.state);
      yield this.initialState;
    } catch (error) {
      const mayBeSent = this.state.mayBeSent || isOutcomeUnknown(error);
      yield this.state.copyWith({ mayBeSent });
      yield new Failure(mayBeSent ? unconfirmed : refused, error);
    }
  }
}

/** Whether the customer stays with the vehicle is asked on the vehicle step, but belongs to the location. */
function withAnswers(request: RoadSideAssistanceRequest, step: Exclude<RsaEvent, SubmitRequest>) {
  const customerAtLocation =
    step instanceof SetVehicleInfo ? step.customerAtLocation : request.disablementLocation?.customerAtLocation;
  const answered = new RoadSideAssistanceRequest({ ...request, ...step.answers });
  return answered.copyWith({ disablementLocation: answered.disablementLocation?.copyWith({ customerAtLocation }) });
}
