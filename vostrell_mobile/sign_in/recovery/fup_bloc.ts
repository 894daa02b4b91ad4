/*
 * Runs the recovery of a forgotten user name or password as three events that build on each other
 * through the bloc's state. Requesting a code stores the customer and the passcode, submitting it
 * swaps the passcode's `id` for a verification key, and updating the credentials spends that key
 * and yields an identity to sign in with. The order matters, because each later step reads `user`
 * and `otp` from the state that the earlier one left.
 */
import { Bloc, Failure } from '../../../base/bloc';
import { AccountSettingsDataProvider } from '../../account_settings/account_settings_data_provider';
import { updateKeptCredentials } from '../../common/kept_credentials';
import { mayHaveGoneThrough } from '../../common/may_have_gone_through';
import { Account } from '../../services/accounts/account';
import { AccountsProvider } from '../../services/accounts/accounts_provider';
import { ContactPoint } from '../../services/accounts/contact_point';
import { isOutcomeUnknown, messageOfError } from '../../services/client/exceptions';
import { deviceDetails } from '../../services/identity/device_info_provider';
import { Identity } from '../../services/identity/identity';
import { OtpsProvider } from '../../services/identity/otps_provider';
import { User } from '../../services/identity/user';
import { generalMessage } from '../../settings';
import { FlowState, type IdentityChallengeArguments } from '../auth_flow';
import { checkPasscode } from '../passcode/passcode_check';
import { failureOf } from '../refusal';

export class RequestFupCode {
  constructor(
    readonly contactPointType: string | undefined,
    readonly customer: IdentityChallengeArguments,
  ) {}
}
export class SubmitFupCode {
  constructor(readonly otp: string) {}
}
export class UpdateCredentials {
  constructor(
    readonly newPassword: string,
    /** Whether the customer accepted the electronic service agreement just now. */
    readonly acceptsAgreement: boolean,
    /** The new user name; without one the held one stays. */
    readonly userName?: string,
  ) {}
}
type FupEvent = RequestFupCode | SubmitFupCode | UpdateCredentials;

const esaVersion = '2.0';

/**
 * For a change that the service may have applied although no usable answer arrived. Calling that a
 * failure would send the customer back to a password that may no longer work.
 */
const mayBeChanged = mayHaveGoneThrough('your change', 'Please check whether you can log in with your new password.');

/** Gives a customer who forgot the user name or password new ones, once a code has confirmed the identity. */
export class FupBloc extends Bloc<FupEvent, FlowState> {
  /**
   * Holds no passcode, so a code submitted before one was requested is turned down by
   * `checkPasscode` without a call to the service.
   */
  get initialState() {
    return new FlowState();
  }

  async *mapEventToState(event: FupEvent) {
    if (event instanceof RequestFupCode) yield* this.requestCode(event);
    else if (event instanceof SubmitFupCode) yield* this.submitCode(event);
    else if (event instanceof UpdateCredentials) yield* this.updateUsernamePassword(event);
  }

  private async *requestCode({ contactPointType, customer }: RequestFupCode) {
    const { ecn, guid, accountStatus, userName, esaCompliant } = customer;
    // The contact points of the challenge are not carried over; the list is filled from the
    // account once the credentials are changed.
    const user = new User({ ecn, guid, accountStatus, userName, esaCompliant, contactPoints: [] });
    try {
      yield new FlowState(user, await OtpsProvider.generatePassCode({ contactType: contactPointType, ecn }));
    } catch (error) {
      yield new FlowState(user); // an earlier code counts no more
      // Follows the state without a passcode, so the old code is already gone when the failure is
      // shown.
      yield new Failure(generalMessage, error);
    }
  }

  private async *submitCode({ otp: code }: SubmitFupCode) {
    const { user, otp } = this.state;
    // A refused code comes back as a `Failure` value. On success `checked` is the same passcode
    // with the key as its `id`, for example `k1` instead of `p1`.
    const checked = await checkPasscode(otp, code);
    yield checked instanceof Failure ? checked : new FlowState(user, checked);
  }

  private async *updateUsernamePassword({ newPassword, acceptsAgreement, userName }: UpdateCredentials) {
    const { user = new User({}), otp } = this.state;
    try {
      // `otp?.id` has to be the key from `submitCode` by now, not the id under which the code was
      // sent.
      const response = await AccountsProvider.updateUsernamePassword({
        type: 'RESET',
        guid: user.guid,
        deviceDetails: await deviceDetails(),
        verificationKey: otp?.id,
        newPassword,
        newUsername: userName,
      });
      const { statusCode, account } = response;
      // Success takes both a 200 and tokens. A 200 without tokens is in doubt, since the change
      // may stand; a plain refusal such as a 400 goes to `failureOf` with the service's message.
      if (statusCode !== 200 || !account?.tokens) {
        const isInDoubt = statusCode === 200 || isOutcomeUnknown(response);
        yield isInDoubt ? new Failure(mayBeChanged, response) : failureOf(response);
        return;
      }
      // The new credentials count from here on, whatever becomes of the rest.
      await this.orReport(updateKeptCredentials(user.userName, { userName, password: newPassword }));
      // Awaited before the account is read, so that the agreement is on record first. Through
      // `orReport` a failure here does not stop the sign-in.
      if (acceptsAgreement) {
        await this.orReport(
          AccountsProvider.updateAccount(user.guid, new Account({ device: otp?.device, esaVersion })),
        );
      }
      // Uses the ID token that came with the change. If the read fails, `settings` is empty and
      // the identity does without the data on file.
      const settings = await this.orReport(
        AccountSettingsDataProvider.fetchAccountInfo({ guid: user.guid, idToken: account.tokens.idToken }),
      );
      // Later layers win: data on file, then the answer to the change, then what was typed.
      // Passing `contactPoints: undefined` keeps the answer from replacing the list built by
      // `onFile`, and an undefined `userName` likewise leaves the name as it was.
      const identity = new Identity({
        rememberDevice: false,
        device: otp?.device,
        tokens: account.tokens,
        user: user
          .copyWith(settings ? onFile(settings) : {})
          .copyWith({ ...account.user, contactPoints: undefined })
          .copyWith({ guid: user.guid, userName, password: newPassword }),
      });
      // The first state in this flow to carry an identity, which the page reads to log the
      // customer in.
      yield new FlowState(user, otp, identity);
    } catch (error) {
      yield new Failure(messageOfError(error), error);
    }
  }
}

/** How the customer can be reached, and the PIN. */
const onFile = ({ email, phoneNumber, pin: accountPin }: Account) => ({
  email,
  phoneNumber,
  accountPin,
  contactPoints: [
    ...(email ? [new ContactPoint({ address: email, type: 'email_address' })] : []),
    ...(phoneNumber
      ? [new ContactPoint({ number: phoneNumber, displayNumber: phoneNumber, type: 'phone_number' })]
      : []),
  ],
});
