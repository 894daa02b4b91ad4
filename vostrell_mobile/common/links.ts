import type { Json } from '../../base/model';
import { links } from '../../platform/phone/links';
import { Reports } from './reports';

export interface LinkOptions {
  /** Reported, unchanged, when the link can be opened. */
  analyticsText?: string;
  parameters?: Json;
}

/** Opens a call, an e-mail or a web page outside the app. */
export async function launchURL(link: string, { analyticsText, parameters }: LinkOptions = {}) {
  if (!(await links.canOpen(link))) throw new Error(`Could not launch ${link}`);
  if (analyticsText) Reports.fireAnalyticsEvent(analyticsText, { parameters, reCaseName: false });
  await links.open(link);
}

/** Shows a place, given as an address or as "latitude,longitude", in the customer's maps. */
export async function launchMap(place: string, options?: LinkOptions) {
  await launchURL(await links.toPlace(place), options);
}
