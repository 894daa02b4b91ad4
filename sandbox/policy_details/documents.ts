/*
 * Makes up the papers of a policy, dated back from today at each call. An id joins the policy
 * number without blanks, the place of the group and the place in it: POL-AU6100418-11 is the
 * amended declarations. A policy without vehicles keeps an empty group of ID cards, so these
 * places don't shift.
 */
import { inDays, inMonths, slashed } from '../data/days';
import type { Policy } from '../state/records';

const paper = (documentTitle: string, day: Date) => ({ documentTitle, day });

/** Every policy has the same papers; only those of vehicles have ID cards. */
export const documentGroups = ({ number, vehicleList }: Policy) =>
  Object.entries({
    'Insurance ID cards': vehicleList ? [paper('ID cards', inMonths(-3))] : [],
    'Policy declarations': [paper('Renewal declarations', inMonths(-3)), paper('Amended declarations', inMonths(-11))],
    'Endorsements and other documents': [paper('Privacy notice', inDays(-1))],
  }).map(([groupTitle, papers], group) => ({
    groupTitle,
    documents: papers.map(({ documentTitle, day }, index) => ({
      documentId: `POL-${number.replaceAll(' ', '')}-${group}${index}`,
      documentType: 'PDF',
      documentTitle,
      name: documentTitle,
      reportName: documentTitle,
      policyNumber: number,
      effectiveDate: slashed(day),
      runDate: slashed(day),
      displayDate: slashed(day),
    })),
  }));
