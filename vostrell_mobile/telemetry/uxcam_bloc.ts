import type { Json } from '../../base/model';
import { sessionRecording } from '../../platform/outside_services/session_recording';
import { TelemetryBloc } from './telemetry_bloc';

export class LogUxcamEvent {
  constructor(
    readonly name: string,
    readonly parameters?: Json,
  ) {}
}
export class LogUxcamUserProperty {
  constructor(
    readonly name: string,
    readonly value: string,
  ) {}
}
export class SetUxcamUserIdentity {
  constructor(readonly identity: string) {}
}
type UxcamEvent = LogUxcamEvent | LogUxcamUserProperty | SetUxcamUserIdentity;

class UxcamBloc extends TelemetryBloc<UxcamEvent> {
  protected report(event: UxcamEvent) {
    if (event instanceof LogUxcamEvent) sessionRecording.logEvent(event.name, event.parameters);
    else if (event instanceof LogUxcamUserProperty) sessionRecording.setUserProperty(event.name, event.value);
    else sessionRecording.setUserIdentity(event.identity);
  }
}
export const uxcamBloc = new UxcamBloc();
