import { navigator, page } from '../../../base/navigator';
import { Argument } from '../../../base/routes';
import { Reports } from '../../common/reports';
import type { DriverChange } from '../driver_change';
import type { NextPage } from './next_page';
import { type DriverStep, screenNameOf, maritalStatusPageName } from './page_names';

const pages = {
  discounts: { route: '/addEditDriverDiscounts', step: 'Discounts' },
  maritalStatus: { route: '/maritalStatusInteraction', step: undefined },
  assignment: { route: '/addRemoveDriverDVA', step: 'Driver Vehicle Assignment' },
  review: { route: '/driverReview', step: 'Confirm and submit' },
} as const;

/** A page gets the change as it stands now, and so still has something to draw while an abandoned change closes it. */
export function openNextPage(next: NextPage, change: DriverChange) {
  const { route, step } = pages[next];
  const screen = step ? screenNameOf(change.driverFlowName, step) : maritalStatusPageName;
  void navigator.push(page('policies', new Argument(route, screen, change)));
}

export function reportStep({ driverFlowName }: DriverChange, step: DriverStep, parameters?: Record<string, unknown>) {
  const name = screenNameOf(driverFlowName, step);
  if (name) Reports.fireAnalyticsEvent(name, { parameters });
}
