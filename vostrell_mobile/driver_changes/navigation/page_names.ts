import type { DriverFlowName } from '../driver_change';

const flows = { ADD_DRIVER: 'Add a Driver', EDIT_DRIVER: 'Edit a Driver', REMOVE_DRIVER: 'Remove a Driver' };

export type DriverStep =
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

/** The steps that a flow takes only for a second driver, and the flow whose name it borrows for them. */
const borrowed: Partial<Record<DriverFlowName, { steps: DriverStep[]; from: DriverFlowName }>> = {
  EDIT_DRIVER: { steps: ['Driver Vehicle Assignment', 'Principal Driver'], from: 'REMOVE_DRIVER' },
  REMOVE_DRIVER: { steps: ['Personal info', 'License info', 'CA employment info', 'Discounts'], from: 'EDIT_DRIVER' },
};
const lenderOf = (flow: DriverFlowName, step: DriverStep) =>
  borrowed[flow]?.steps.includes(step) ? borrowed[flow].from : undefined;

/** What business events call the page. */
export const pageNameOf = (flow: DriverFlowName, step: DriverStep) =>
  `${flows[lenderOf(flow, step) ?? flow]} - ${step}`;

/** What analytics call it; they have no name for a borrowed step. */
export const screenNameOf = (flow: DriverFlowName, step: DriverStep) =>
  lenderOf(flow, step) ? '' : pageNameOf(flow, step);

/** The same in every flow. */
export const maritalStatusPageName = 'Marital Status Interaction';
