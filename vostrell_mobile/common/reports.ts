import { appHolders } from '../../base/bloc_react';
import type { Json } from '../../base/model';
import { signedInCustomer } from '../services/signed_in_customer';
import { LogFirebaseAnalyticsEvent, LogFirebaseUserProperty, analyticsBloc } from '../telemetry/analytics_bloc';
import { type CtmEventRequest, CtmEventsBloc, SendCtmEvent } from '../telemetry/ctm_events_bloc';
import { LogUxcamEvent, LogUxcamUserProperty, SetUxcamUserIdentity, uxcamBloc } from '../telemetry/uxcam_bloc';

/** How pages report what happens. Reports never keep the caller waiting. */
export const Reports = {
  /** The name is sent in snake_case, or unchanged when `reCaseName` is false. */
  fireAnalyticsEvent(
    name: string,
    { parameters, reCaseName = true }: { parameters?: Json; reCaseName?: boolean } = {},
  ) {
    analyticsBloc.add(new LogFirebaseAnalyticsEvent(name, parameters, reCaseName));
  },
  fireAnalyticsUserProperty(name: string, value: string) {
    analyticsBloc.add(new LogFirebaseUserProperty(name, value));
  },

  fireUxcamEvent(name: string, { parameters }: { parameters?: Json } = {}) {
    uxcamBloc.add(new LogUxcamEvent(name, parameters));
  },
  fireUxcamUserProperty(name: string, value: string) {
    uxcamBloc.add(new LogUxcamUserProperty(name, value));
  },
  fireUxcamUserIdentity(identity: string) {
    uxcamBloc.add(new SetUxcamUserIdentity(identity));
  },

  /** Reports the step to the insurer as one of the signed-in customer. */
  submitCtmEvent(request: CtmEventRequest) {
    const { ecn } = signedInCustomer();
    appHolders.find(CtmEventsBloc).add(new SendCtmEvent(request.copyWith({ ecn })));
  },
};

/** Reports an event by its name alone, which is sent unchanged. */
export const logAnalyticsEvent = (name: string) => Reports.fireAnalyticsEvent(name, { reCaseName: false });
