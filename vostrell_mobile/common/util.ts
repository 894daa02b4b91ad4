import type { Json } from '../../base/model';
import { links } from '../../platform/phone/links';
import { packageInfo } from '../../platform/phone/package_info';
import { signedInCustomer } from '../services/signed_in_customer';
import { LogFirebaseAnalyticsEvent, LogFirebaseUserPropertyEvent, analyticsBloc } from '../telemetry/analytics_bloc';
import { type CtmEventRequest, SendCtmEvent, ctmEventsBloc } from '../telemetry/ctm_events_bloc';
import {
  LogUxcamEvent,
  LogUxcamUserPropertyEvent,
  SetUxcamUserIdentityEvent,
  uxcamBloc,
} from '../telemetry/uxcam_bloc';

export interface LinkOptions {
  /** Reported, unchanged, when the link can be opened. */
  analyticsText?: string;
  parameters?: Json;
}

/** How pages report what happens, and open what lies outside the app. Reports never keep the caller waiting. */
export const Util = {
  /** The name is sent in snake_case, or unchanged when `reCaseName` is false. */
  fireAnalyticsEvent(
    name: string,
    { parameters, reCaseName = true }: { parameters?: Json; reCaseName?: boolean } = {},
  ) {
    analyticsBloc.add(new LogFirebaseAnalyticsEvent(name, parameters, reCaseName));
  },
  fireAnalyticsUserProperty(name: string, value: string) {
    analyticsBloc.add(new LogFirebaseUserPropertyEvent(name, value));
  },

  fireUxcamEvent(name: string, { parameters }: { parameters?: Json } = {}) {
    uxcamBloc.add(new LogUxcamEvent(name, parameters));
  },
  fireUxcamUserProperty(name: string, value: string) {
    uxcamBloc.add(new LogUxcamUserPropertyEvent(name, value));
  },
  fireUxcamUserIdentity(identity: string) {
    uxcamBloc.add(new SetUxcamUserIdentityEvent(identity));
  },

  /** Reports the step to the insurer as one of the signed-in customer. */
  submitCtmEvent(request: CtmEventRequest) {
    const { ecn } = signedInCustomer();
    ctmEventsBloc.add(new SendCtmEvent(request.copyWith({ ecn })));
  },

  getAppVersion: (): string => packageInfo().version,

  /** Opens a call, an e-mail or a web page outside the app. */
  async launchURL(link: string, { analyticsText, parameters }: LinkOptions = {}) {
    if (!(await links.canOpen(link))) throw new Error(`Could not launch ${link}`);
    if (analyticsText) Util.fireAnalyticsEvent(analyticsText, { parameters, reCaseName: false });
    await links.open(link);
  },

  /** Shows a place, given as an address or as "latitude,longitude", in the customer's maps. */
  async launchMap(place: string, options?: LinkOptions) {
    await Util.launchURL(await links.toPlace(place), options);
  },

  /** The digits alone. */
  unformatPhoneNumber: (text: string): string => text.replace(/\D/g, ''),
};

/** Reports an event by its name alone, which is sent unchanged. */
export const logAnalyticsEvent = (name: string) => Util.fireAnalyticsEvent(name, { reCaseName: false });
