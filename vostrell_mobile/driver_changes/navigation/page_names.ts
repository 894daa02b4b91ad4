import { Reports } from '../../common/reports';
import type { DriverFlowName } from '../driver_change';

const flows = { ADD_DRIVER: 'Add a Driver', EDIT_DRIVER: 'Edit a Driver', REMOVE_DRIVER: 'Remove a Driver' };

/** The words that end the name of a page, of a part of one or of its outcome, wherever that is reported. */
export type Topic =
  | 'Driver Info'
  | 'Driver selected'
  | 'Personal info'
  | 'License info'
  | 'CA employment info'
  | 'Discounts'
  | 'Driver Vehicle Assignment'
  | 'Principal Driver'
  | 'Confirm and submit'
  | 'Submit'
  | 'Success'
  | 'Failure';

/** The topics that a flow has only for a second driver, and the flow whose name it borrows for them. */
const borrowed: Partial<Record<DriverFlowName, { topics: Topic[]; from: DriverFlowName }>> = {
  EDIT_DRIVER: { topics: ['Driver Vehicle Assignment', 'Principal Driver'], from: 'REMOVE_DRIVER' },
  REMOVE_DRIVER: { topics: ['Personal info', 'License info', 'CA employment info', 'Discounts'], from: 'EDIT_DRIVER' },
};
const lenderOf = (flow: DriverFlowName, topic: Topic) =>
  borrowed[flow]?.topics.includes(topic) ? borrowed[flow].from : undefined;

/** What business events call the page. */
export const pageNameOf = (flow: DriverFlowName, topic: Topic) => `${flows[lenderOf(flow, topic) ?? flow]} - ${topic}`;

/** What analytics call it; they have no name for a borrowed topic. */
export const screenNameOf = (flow: DriverFlowName, topic: Topic) =>
  lenderOf(flow, topic) ? '' : pageNameOf(flow, topic);

/** The same in every flow. */
export const maritalStatusPageName = 'Marital Status Interaction';

export function reportTopic(flow: DriverFlowName, topic: Topic, parameters?: Record<string, unknown>) {
  const name = screenNameOf(flow, topic);
  if (name) Reports.fireAnalyticsEvent(name, { parameters });
}
