import { type Preference, preferenceNames } from './preferences_response';

const { paperlessBill, ...notices } = preferenceNames;
const noticeNames: readonly string[] = Object.values(notices);
/** What comes by post unless it comes by e-mail. */
const paperNames = [
  paperlessBill,
  'Policy Communication Text',
  'eNotify Non-Policy Jacket Docs',
  'Individual eDelivery',
];

const opted = (isIn: boolean, channel: string) => `Opted ${isIn ? 'in to' : 'out of'} ${channel}`;

/** What analytics hear of a saved preference. */
export function optInEvents({ name = '', elected = false, contactPoint }: Preference): string[] {
  if (noticeNames.includes(name)) return [opted(elected, contactPoint?.type === 'phone_number' ? 'Text' : 'Email')];
  return paperNames.includes(name) ? [opted(elected, 'Email'), opted(!elected, 'US Mail')] : [];
}
