import { Reports } from '../../common/reports';

const denied = 'DECISION-DENIED:';
/** What the service puts before the bank network's words; of several in one message the first here counts. */
const markers = ['TOO-MANY-REQUESTS:', 'CALL-FAILED:', denied];

const markerIn = (message = '') => markers.find(marker => message.includes(marker));

/** Reads the refusals of the network that checks bank accounts. */
export const NachaHelper = {
  isErrorFromNacha: (message: string | undefined) => markerIn(message) !== undefined,

  /** What the customer is told. */
  parseNachaErrorMessage(message: string): string {
    const marker = markerIn(message);
    if (!marker) return message;
    return message.split(marker)[1].trim() || 'We are unable to add this account. Please try another payment method.';
  },

  callAnalytics(message: string) {
    if (!markerIn(message)) return;
    const parameters = { Status: message.includes(denied) ? 'Reject' : 'Service fails' };
    Reports.fireAnalyticsEvent('NACHA', { parameters, reCaseName: false });
  },
};
