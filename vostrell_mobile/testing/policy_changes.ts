import { fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { navigator } from '../../base/navigator';
import { OpenChanges } from '../../sandbox/policy_changes/open_changes';
import { Agreement } from '../services/policies/agreement';
import { sandbox } from '../services/test_sandbox';
import { vehicleChangesPages } from '../vehicle_changes/pages';
import { openPage, press, see } from './open_page';

export const callsTo = (verb: string, end: string) =>
  sandbox.calls.filter(({ method, path }) => method === verb && path.endsWith(end));

/** The days of the changes that are open at the service. */
export const openChanges = () => [...sandbox.state.of(OpenChanges).open.values()].map(change => change.effectiveDate);

/** Waits until these business events, and no others, have been sent: each as its type, action and change. */
export const expectEvents = (...events: (string | null)[][]) =>
  waitFor(() => {
    const sent = callsTo('POST', '/events').map(({ body }) => body);
    expect(sent.map(event => [event.ctmEventType, event.actionCaptured, event.confirmationNumber])).toEqual(events);
  });

/** Waits for the page of this screen name to be on top. */
export const arriveAt = (name: string) => waitFor(() => expect(navigator.top?.screen).toBe(name), { timeout: 10_000 });

/** Starts a change by the shortcut of the home; `choice` where there is more than one policy or vehicle. */
export async function manageVehicles(userName: string, action: string, choice?: string | RegExp) {
  const agreements = sandbox.state.byUserName(userName)!.policies.agreements.map(json => Agreement.fromJson(json));
  const shortcut = vehicleChangesPages.pageOf('/manageVehicles', { agreements, isFromPolicyScroll: true });
  await openPage(shortcut, { userName });
  await press(action, 'radio');
  if (choice) await press(choice, 'menuitem');
}

export async function answer(question: RegExp, option: string | RegExp) {
  await see(question);
  fireEvent.press(within(screen.getByLabelText(question)).getByRole('radio', { name: option }));
}

/** Reads the message of an alert and closes it. */
export async function acknowledge(message: string | RegExp, button = 'OK') {
  await see(message);
  fireEvent.press(screen.getAllByRole('button', { name: button }).at(-1)!);
}
