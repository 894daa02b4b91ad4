import { type Field, Model, text } from '../../base/model';
import { ApiProvider } from '../services/client/api_provider';
import { HeadersProvider } from '../services/client/headers_provider';
import { TelemetryBloc } from './telemetry_bloc';

type CtmEventType =
  | 'SUCCESSFUL_POLICY_CHANGE'
  | 'UNSUCCESSFUL_POLICY_CHANGE'
  | 'POLICY_CHANGE_NOT_COMPLETED'
  | 'VIEW_ID_CARDS_OR_POLICY_DOCS';

/** A business event: a step that the customer took in a self-service journey. `Reports.submitCtmEvent` adds who it was. */
export class CtmEventRequest extends Model({
  ecn: text,
  agreementNumber: text,
  ctmEventType: text as Field<CtmEventType | undefined>,
  /** The step or page where it happened. */
  actionCaptured: text,
  /** Of the policy change, when there is one. */
  confirmationNumber: text,
}) {}

export class SendCtmEvent {
  constructor(readonly ctmEvent: CtmEventRequest) {}
}

/** One of the app's holders, so that sign-out drops the events that still wait. */
export class CtmEventsBloc extends TelemetryBloc<SendCtmEvent> {
  protected async report({ ctmEvent }: SendCtmEvent) {
    const headers = HeadersProvider.getRequestHeaders();
    await ApiProvider.post({ path: 'events', headers, body: ctmEvent.toJson(), protected: true });
  }
}
