/*
 * Keeps the signed-in identity as a sequence of states, whose classes tell the app what to show.
 * Events enter through mapEventToState: start-up reads the stored settings, a sign-in brings a
 * whole identity, and the update events copy the current one with a changed user. Slower side
 * work, such as the registration for push messages, begins after the new state is out, so it does
 * not delay the app.
 */
import { Bloc } from '../../base/bloc';
import { ContactPoint } from './accounts/contact_point';
import { AppSettingsProvider } from './app_settings';
import type { Identity } from './identity/identity';
import { SignalProvider } from './identity/signal_provider';
import type { User } from './identity/user';
import { PushNotificationProvider } from './push/push_notification_provider';

export class AppStarted {
  readonly kind = 'AppStarted';
}
/** A sign-in or a password recovery made this identity. Without one nobody is signed in. */
export class UserLoggedIn {
  readonly kind = 'UserLoggedIn';
  constructor(readonly account?: Identity) {}
}
/** The service lets this customer in, and the app has a question before it opens the home. */
export class UserLetIn {
  /**
   * The literal keeps this class apart from UserLoggedIn, which otherwise has the same shape.
   * TypeScript compares classes by structure and could confuse the two when instanceof narrows an
   * event.
   */
  readonly kind = 'UserLetIn';
  constructor(readonly account?: Identity) {}
}
/**
 * Leads straight to Authenticated, without the push registration that a UserLoggedIn starts.
 */
export class UserRegistered {
  constructor(readonly account: Identity) {}
}
export class UsernameUpdated {
  readonly kind = 'UsernameUpdated';
  constructor(readonly userName?: string) {}
}
export class PasswordUpdated {
  constructor(readonly password: string) {}
}
export class EmailUpdated {
  readonly kind = 'EmailUpdated';
  constructor(
    readonly email?: string,
    readonly primary?: boolean,
  ) {}
}
export class PhoneNumberUpdated {
  readonly kind = 'PhoneNumberUpdated';
  constructor(
    readonly number?: string,
    readonly displayNumber?: string,
    readonly primary?: boolean,
  ) {}
}
type AuthEvent =
  | AppStarted
  | UserLoggedIn
  | UserLetIn
  | UserRegistered
  | UsernameUpdated
  | PasswordUpdated
  | EmailUpdated
  | PhoneNumberUpdated;

/**
 * The identity is optional because the states before a sign-in have none.
 */
export class AuthState {
  constructor(readonly identity?: Identity) {}
}
class AuthInitial extends AuthState {}
export class UnauthenticatedOnboarding extends AuthState {}
export class UnauthenticatedLogin extends AuthState {}
/**
 * Carries the identity but does not extend Authenticated, so a check for Authenticated stays false
 * until the open question is settled.
 */
class LetIn extends AuthState {}
export class Authenticated extends AuthState {}
/** Still signed in, with changed data. */
export class IdentityUpdated extends Authenticated {}

/** Who is signed in. The sign-in flows obtain the identity and hand it over here. */
export class AuthBloc extends Bloc<AuthEvent, AuthState> {
  get initialState() {
    return new AuthInitial();
  }

  /**
   * A UserLoggedIn without an account matches no branch: nothing is yielded and the current state
   * stays.
   */
  async *mapEventToState(event: AuthEvent) {
    if (event instanceof AppStarted) yield* this.start();
    else if (event instanceof UserLetIn) yield new LetIn(event.account);
    else if (event instanceof UserRegistered) yield new Authenticated(event.account);
    else if (event instanceof UserLoggedIn && event.account) yield* this.logIn(event.account);
    else if (event instanceof UsernameUpdated) yield this.withUser(() => ({ userName: event.userName }));
    else if (event instanceof PasswordUpdated) yield this.withUser(() => ({ password: event.password }));
    else if (event instanceof EmailUpdated) yield this.withUser(user => withEmail(user, event));
    else if (event instanceof PhoneNumberUpdated) yield this.withUser(user => withPhone(user, event));
  }

  private async *start() {
    // Only the exact text "true" skips the walkthrough. An absent or unreadable setting gives
    // undefined and shows it.
    const skipped = (await AppSettingsProvider.getValue('onboarding_skipped')) === 'true';
    yield skipped ? new UnauthenticatedLogin() : new UnauthenticatedOnboarding();
    // Read after the yield, so the first screen does not wait for two more reads from storage. The
    // signal goes out only when both numbers are known.
    const lastCustomer = await AppSettingsProvider.lastCustomer();
    if (lastCustomer) SignalProvider.signal(lastCustomer);
  }

  private async *logIn(account: Identity) {
    // The state goes out before the registration starts, so the customer is signed in whatever
    // becomes of it.
    yield new Authenticated(account);
    // Nothing waits for it: a slow answer would hold back the next sign-in.
    registerForPush(account.user).catch(error => this.onError(error));
  }

  /**
   * Builds the next identity from the current state by copying, so holders of the old one see no
   * change. Where there is no user, the optional call also skips its argument, and changes never
   * runs without one.
   */
  private withUser(changes: (user: User) => Partial<User>) {
    const { identity } = this.state;
    const user = identity?.user;
    return new IdentityUpdated(identity?.copyWith({ user: user?.copyWith(changes(user)) }));
  }
}

/**
 * Being async, it turns a failure in either call into a rejection, which logIn passes to onError.
 */
async function registerForPush(user: User | undefined) {
  if (await PushNotificationProvider.isWanted()) await PushNotificationProvider.registerDevice(user);
}

/**
 * Every e-mail point takes the new address, and other points stay the same objects. No point is
 * added, and a user without a list stays without one.
 */
const withEmail = ({ contactPoints }: User, { email, primary }: EmailUpdated) => ({
  contactPoints: contactPoints?.map(point =>
    point.type === 'email_address' ? point.copyWith({ address: email, primary }) : point,
  ),
});

/** The first phone number is the mobile one; it is added when there is none. */
function withPhone({ contactPoints = [] }: User, { number, displayNumber, primary }: PhoneNumberUpdated) {
  const mobile = contactPoints.find(({ type }) => type === 'phone_number');
  // The copy keeps the id and type of the point that it replaces. With no phone number held, a new
  // point is started from the type alone.
  const changed = (mobile ?? new ContactPoint({ type: 'phone_number' })).copyWith({ number, displayNumber, primary });
  // Points are compared as objects, so a second phone with the same number stays untouched: of the
  // numbers 1 and 1, a change to 2 gives 2 and 1. The empty default above lets a user without a
  // list receive a first number.
  return {
    contactPoints: mobile
      ? contactPoints.map(point => (point === mobile ? changed : point))
      : [...contactPoints, changed],
  };
}
