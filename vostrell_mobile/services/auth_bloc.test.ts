/*
 * Feeds events to an AuthBloc and checks the state that it ends in. The registration for push
 * messages is replaced by a spy, so the tests decide how it answers and count its calls.
 */
import { stateAfter } from '../../base/testing/state_after';
import { secureStorage } from '../../platform/storage/secure_storage';
import { ContactPoint } from './accounts/contact_point';
import { AppSettingsProvider } from './app_settings';
import {
  AppStarted,
  AuthBloc,
  Authenticated,
  EmailUpdated,
  IdentityUpdated,
  PhoneNumberUpdated,
  UnauthenticatedLogin,
  UnauthenticatedOnboarding,
  UserLoggedIn,
  UsernameUpdated,
} from './auth_bloc';
import { Identity } from './identity/identity';
import { User } from './identity/user';
import { PushNotificationProvider } from './push/push_notification_provider';

const registerDevice = jest.spyOn(PushNotificationProvider, 'registerDevice');

let auth: AuthBloc;
// Each test gets a new bloc, but within one test the state carries over from one call of after to
// the next. The spy's answer is set again because one test leaves it with a promise that never
// settles.
beforeEach(() => {
  auth = new AuthBloc();
  registerDevice.mockResolvedValue(undefined);
});
/**
 * The event union is not exported, so its type is taken from the bloc's add method.
 */
const after = (...events: Parameters<AuthBloc['add']>[0][]) => stateAfter(auth, ...events);

test('start-up shows the walkthrough until it was skipped, also when the device cannot tell', async () => {
  expect(await after(new AppStarted())).toBeInstanceOf(UnauthenticatedOnboarding);
  await AppSettingsProvider.saveValue('onboarding_skipped', 'true');
  expect(await after(new AppStarted())).toBeInstanceOf(UnauthenticatedLogin);
  // A failing read comes back from AppSettingsProvider as an absent value, so the walkthrough
  // returns even though "true" is still stored.
  const read = jest.spyOn(secureStorage, 'read').mockRejectedValue(new Error('locked'));
  expect(await after(new AppStarted())).toBeInstanceOf(UnauthenticatedOnboarding);
  read.mockRestore();
});

test('a slow registration for push messages holds nobody back', async () => {
  // This promise never settles. If the bloc waited for it, the second sign-in would not be
  // handled.
  registerDevice.mockReturnValue(new Promise(() => {}));
  const [first, second] = ['first', 'second'].map(userName => new Identity({ user: new User({ userName }) }));
  const state = await after(new UserLoggedIn(first), new UserLoggedIn(second));
  // IdentityUpdated extends Authenticated, so an instance check would accept it as well; comparing
  // the constructor does not.
  expect(state.constructor).toBe(Authenticated);
  expect(state.identity).toBe(second);
});

test('who has switched push messages off is not registered for them again', async () => {
  // Calls from earlier tests still count on the shared spy and would fail the check below.
  registerDevice.mockClear();
  await AppSettingsProvider.saveValue('notificationStatus', 'false');
  await after(new UserLoggedIn(new Identity({})));
  expect(registerDevice).not.toHaveBeenCalled();
  // Saving undefined deletes the setting, and an absent setting counts as wanting push messages.
  await AppSettingsProvider.saveValue('notificationStatus', undefined);
  await after(new UserLoggedIn(new Identity({})));
  expect(registerDevice).toHaveBeenCalledTimes(1);
});

test('the identity follows what the customer changes', async () => {
  const email = new ContactPoint({ type: 'email_address', address: 'old' });
  const phone = new ContactPoint({ type: 'phone_number', number: '1' });
  // Signs in a user with the given contact points, applies one change and returns the points that
  // result.
  const contactPoints = async (held: ContactPoint[], event: Parameters<AuthBloc['add']>[0]) => {
    const user = new User({ userName: 'ann', contactPoints: held });
    const { identity, constructor } = await after(new UserLoggedIn(new Identity({ user })), event);
    expect(constructor).toBe(IdentityUpdated);
    return identity?.user?.contactPoints;
  };
  const newEmail = email.copyWith({ address: 'new', primary: true });
  const newPhone = new ContactPoint({ type: 'phone_number', number: '2', displayNumber: '2-', primary: true });
  const changedEmail = new EmailUpdated('new', true);
  const changedPhone = new PhoneNumberUpdated('2', '2-', true);
  // Both e-mail points change, not just the first, and the phone stays as it was.
  expect(await contactPoints([email, phone, email], changedEmail)).toEqual([newEmail, phone, newEmail]);
  // An e-mail address is not added where there is none, unlike a phone number two checks below.
  expect(await contactPoints([phone], changedEmail)).toEqual([phone]);
  const second = phone.copyWith({ id: '2' });
  // With two phone numbers only the first one changes.
  expect(await contactPoints([email, phone, second], changedPhone)).toEqual([email, newPhone, second]);
  expect(await contactPoints([email], changedPhone)).toEqual([email, newPhone]);
  // The bloc still holds the user "ann" from the last check, so this event needs no new sign-in.
  expect((await after(new UsernameUpdated('bea'))).identity?.user?.userName).toBe('bea');
});
