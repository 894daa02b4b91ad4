import type { Json } from '../../base/model';
import type { Page } from '../../base/navigator';
import { analytics } from '../../platform/outside_services/analytics';
import { TelemetryBloc } from './telemetry_bloc';

export class LogFirebaseAnalyticsEvent {
  constructor(
    readonly name: string,
    readonly parameters?: Json,
    readonly reCaseName = false,
  ) {}
}
export class LogFirebaseUserProperty {
  constructor(
    readonly name: string,
    readonly value: string,
  ) {}
}
type AnalyticsEvent = LogFirebaseAnalyticsEvent | LogFirebaseUserProperty;

class AnalyticsBloc extends TelemetryBloc<AnalyticsEvent> {
  protected report(event: AnalyticsEvent) {
    if (event instanceof LogFirebaseUserProperty) {
      return analytics.setUserProperty(fitted(snakeCase(event.name)), event.value);
    }
    const { name, parameters, reCaseName } = event;
    return analytics.logEvent(fitted(reCaseName ? snakeCase(name) : name), parameters);
  }
}
export const analyticsBloc = new AnalyticsBloc();

/** Reports the page that came to the top. */
export const setFirebaseScreen = ({ name, screen }: Page) => void analytics.setCurrentScreen(name, screen);

const snakeCase = (name: string) =>
  name
    .toLowerCase()
    .split(/[ ./_\\-]+/)
    .filter(word => word)
    .join('_');

/** The service takes 40 characters; the reports know longer names by their first 39. */
const fitted = (name: string) => (name.length > 40 ? name.slice(0, 39) : name);
