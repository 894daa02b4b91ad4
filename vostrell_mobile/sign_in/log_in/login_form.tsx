import { useEffect, useEffectEvent, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import type { Failure } from '../../../base/bloc';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { navigator } from '../../../base/navigator';
import { usePageIsOpen } from '../../../base/place_in_stack';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { VLLightButton } from '../../../vostrell_ui/buttons/buttons';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { VLCheckbox } from '../../../vostrell_ui/choices/checkbox';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { useSpinner } from '../../../vostrell_ui/dialogs/spinner';
import { VLForm, useFieldValue, useVLForm } from '../../../vostrell_ui/forms/form';
import type { VLFormState } from '../../../vostrell_ui/forms/form_state';
import { VLObscureInput } from '../../../vostrell_ui/forms/obscure_input';
import { VLTextInput } from '../../../vostrell_ui/forms/text_input';
import { Icon } from '../../../vostrell_ui/icons';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import {
  BioAuthProvider,
  type BiometricSetup,
  checkIfBioAuthIsEnabled,
} from '../../common/biometrics/bio_auth_provider';
import { biometricIcon } from '../../common/biometrics/biometric_wording';
import { useSecretField } from '../../common/fields/secret_fields';
import { Reports } from '../../common/reports';
import { useSend } from '../../common/use_send';
import { AppSettingsProvider } from '../../services/app_settings';
import { AuthBloc, UserLoggedIn } from '../../services/auth_bloc';
import {
  type IdentityChallengeArguments,
  identityChallengePage,
  offerBiometricSignIn,
  openForcedPasswordChange,
} from '../auth_flow';
import { showNeedHelp } from '../need_help_options';
import {
  AcceptedCredentials,
  AttemptBioAuthLogin,
  AttemptLogin,
  AwaitingBioAuthEnrollment,
  AwaitingLoginResult,
  AwaitingOtpConfirmation,
  GenerateDevicePrint,
  LoginBloc,
  MustChangePassword,
  SuccessfulLogin,
} from './login_bloc';

interface Entries {
  username: string;
  password: string;
  remember?: boolean;
}

const { getValue, saveValue } = AppSettingsProvider;

/** Enough to be a user name or a password; the button waits for it. */
const shortest = 6;

/** User name and password, and all that a sign-in can lead to. `scrollTo` brings the field in use into view. */
export function LoginForm({ scrollTo }: { scrollTo(y: number): void }) {
  const login = useBloc(LoginBloc);
  const auth = useBloc(AuthBloc);
  const send = useSend(login);
  const form = useVLForm<Entries>();
  const [{ setup, rememberedName }, setDevice] = useState<KnownDevice>({});
  const secret = useSecretField();
  const userName = useFieldValue('username', form) ?? '';
  const password = useFieldValue('password', form) ?? '';

  const keepChoice = () =>
    saveValue('rememberUsername', String(form.getFieldValue('remember') === true)).catch(reportError);

  // The spinner is for the service alone: none stands behind the device's question for a fingerprint.
  useSpinner(useBlocState(login, state => state instanceof AwaitingLoginResult));
  const signIn = async (event: AttemptLogin | AttemptBioAuthLogin) => {
    const state = await send(event, { spinner: false, showFailure: tell });
    const { identity } = state;
    if (state instanceof AcceptedCredentials) await keepChoice();
    if (state instanceof AwaitingOtpConfirmation) navigator.replace(identityChallengePage(challengeFor(state)));
    if (state instanceof AwaitingBioAuthEnrollment) offerBiometricSignIn(identity);
    if (state instanceof SuccessfulLogin) {
      Reports.fireUxcamEvent('login_success', { parameters: { type: 'regular' } });
      auth.add(new UserLoggedIn(identity));
    }
    if (state instanceof MustChangePassword && identity) void openForcedPasswordChange(identity);
  };

  // The customer may have gone on to another page by the time the device answers.
  const isOpen = usePageIsOpen();
  const tellIfOpen = useEffectEvent((failure: Failure) => isOpen && tell(failure));
  const askForBiometrics = useEffectEvent(() => isOpen && signIn(new AttemptBioAuthLogin(false)));
  const askForDevicePrint = useEffectEvent(() =>
    send(new GenerateDevicePrint(), { spinner: false, showFailure: failure => tellIfOpen(failure) }),
  );
  useEffect(() => {
    void askForDevicePrint();
    const start = async () => {
      const device = await readDevice().catch(reportError);
      if (device) {
        setDevice(device);
        if (device.remembers) form.setFieldValue('remember', true); // a customer who was faster keeps the tick
        await typeOut(masked(device.rememberedName), form);
      }
      void askForBiometrics();
    };
    void start();
  }, [form]);

  const logIn = async () => {
    Keyboard.dismiss();
    if (!(await form.validate())) return;
    const typed = userName.trim();
    const name = rememberedName && typed === masked(rememberedName) ? rememberedName : typed;
    void signIn(new AttemptLogin(name, password.trim()));
  };

  const icon = biometricIcon(setup?.listOfBiometric ?? []);
  return (
    <VLForm form={form}>
      <View style={styles.fields}>
        <VLTextInput
          {...form.field('username')}
          semanticLabel="Username"
          hintText="Username"
          isRequired
          autoComplete="username"
          autocorrect={false}
          onFocus={() => scrollTo(80)}
          onBlur={() => scrollTo(0)}
        />
        <VLObscureInput
          {...form.field('password')}
          semanticLabel="Password"
          hintText="Password"
          isRequired
          obscured
          autoComplete="current-password"
          onEditingComplete={logIn}
          onToggle={secret.onToggle}
          onFocus={() => {
            secret.onFocus();
            scrollTo(100);
          }}
          onBlur={() => {
            secret.onBlur();
            scrollTo(0);
          }}
        />
        <View style={styles.row}>
          <VLCheckbox {...form.field('remember')} text="Remember username" />
          <View style={styles.help}>
            <TextButton
              text="Need Help?"
              color={VLColors.white}
              onPressed={() =>
                showNeedHelp({ showForgotUsername: true, showPrivacyAndSecurity: true, showTermsConditions: true })
              }
            />
          </View>
        </View>
        <VLLightButton
          text="Log in"
          isDisabled={userName.length < shortest || password.length < shortest}
          onPressed={logIn}
        />
        {setup && checkIfBioAuthIsEnabled(setup) && (
          <Pressable
            role="button"
            aria-label={icon.label}
            onPress={() => signIn(new AttemptBioAuthLogin(true))}
            style={styles.biometrics}
          >
            <Icon name={icon.name} size={61} />
          </Pressable>
        )}
      </View>
    </VLForm>
  );
}

const tell = ({ message }: Failure) => showAlert({ message, dismissible: false });

interface KnownDevice {
  setup?: BiometricSetup;
  remembers?: boolean;
  rememberedName?: string;
}

async function readDevice(): Promise<KnownDevice> {
  const setup = await BioAuthProvider.setup();
  const remembers = (await getValue('rememberUsername')) === 'true';
  return { setup, remembers, rememberedName: remembers ? await getValue('userName') : undefined };
}

/** What the field shows of the remembered name. */
const masked = (name = '') => (name.length < 3 ? '' : `${name.slice(0, 3)}${'•'.repeat(10)}`);

/** Stops as soon as the customer types. */
async function typeOut(text: string, form: VLFormState<Entries>) {
  for (let length = 0; length < text.length; length++) {
    if ((form.getFieldValue('username') ?? '') !== text.slice(0, length)) return;
    form.setFieldValue('username', text.slice(0, length + 1));
    await new Promise(resolve => setTimeout(resolve, 50));
  }
}

function challengeFor({ identity, isPushEnabled }: AwaitingOtpConfirmation): IdentityChallengeArguments {
  const { guid, ecn, userName, accountStatus, contactPoints = [] } = identity?.user ?? {};
  const isProxy = accountStatus === 'PROXY';
  return {
    ...{ guid, ecn, userName, accountStatus, contactPoints },
    type: isProxy ? 'fup' : 'mfa',
    isPushEnabled: isPushEnabled && !isProxy,
  };
}

const styles = StyleSheet.create({
  fields: { gap: 20 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  help: { marginHorizontal: -12 }, // its text ends where the fields do
  biometrics: { alignSelf: 'center', padding: 8 },
});
