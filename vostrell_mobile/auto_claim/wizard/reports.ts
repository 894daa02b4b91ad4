import { Reports } from '../../common/reports';

export type Report = (event: string) => void;

/** Reports events as those of the page with this screen name. */
export const reportsOf =
  (page: string): Report =>
  event =>
    Reports.fireAnalyticsEvent(event, { parameters: { page } });
