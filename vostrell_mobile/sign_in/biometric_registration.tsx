import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBloc } from '../../base/bloc_react';
import { reportError } from '../../platform/outside_services/crash_reporting';
import { type BiometricKind, biometrics } from '../../platform/phone/biometrics';
import { VLPrimaryButton } from '../../vostrell_ui/buttons/buttons';
import { BottomActionBar } from '../../vostrell_ui/frame/bottom_action_bar';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { Icon } from '../../vostrell_ui/icons';
import { Copy, PageHeader } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { biometricIcon, getBioAuthDescription } from '../common/biometrics/biometric_wording';
import { Reports } from '../common/reports';
import { useSend } from '../common/use_send';
import { AuthBloc, UserLoggedIn } from '../services/auth_bloc';
import type { User } from '../services/identity/user';
import { BioAuthOfferAnswered, LoginBloc } from './log_in/login_bloc';

/** Offers a customer who has just signed in to do it with a fingerprint or the face next time. */
export function BiometricRegistration({ user }: { user?: User }) {
  const { top } = useSafeAreaInsets();
  const send = useSend(useBloc(LoginBloc));
  const auth = useBloc(AuthBloc);
  const [kinds, setKinds] = useState<readonly BiometricKind[]>([]);
  useEffect(() => {
    biometrics.kinds().then(setKinds, reportError);
  }, []);

  async function answer(isAccepted: boolean) {
    const { identity } = await send(new BioAuthOfferAnswered(isAccepted, user), { spinner: false });
    Reports.fireUxcamEvent('login_success', { parameters: { type: 'bio' } });
    auth.add(new UserLoggedIn(identity));
  }

  const { header, description, prompt } = getBioAuthDescription(kinds);
  const icon = biometricIcon(kinds);
  return (
    <View style={[styles.page, { paddingTop: top }]}>
      <DefaultPageScroll insets={styles.content}>
        <PageHeader text={header} />
        <View role="img" accessible aria-label={icon.label}>
          <Icon name={icon.name} size={61} color={VLColors.black} />
        </View>
        <Copy text={description} style={styles.text} />
        <Copy text={prompt} style={styles.text} />
      </DefaultPageScroll>
      <BottomActionBar>
        <VLPrimaryButton text="Not right now" color={VLColors.blue75} onPressed={() => answer(false)} />
        <VLPrimaryButton text="Yes" onPressed={() => answer(true)} />
      </BottomActionBar>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: VLColors.white },
  content: { padding: 24, gap: 32, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 18, textAlign: 'center' },
});
