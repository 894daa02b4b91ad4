import { ScrollView, StyleSheet, View } from 'react-native';
import { leaveApp } from '../../../platform/phone/system_back';
import { VLLightButton } from '../../../vostrell_ui/buttons/buttons';
import { showAlert } from '../../../vostrell_ui/dialogs/platform_alert_dialog';
import { Copy } from '../../../vostrell_ui/text/text';
import { hasAppleLook } from '../../../vostrell_ui/theme/apple_look';
import { useResponsive } from '../../../vostrell_ui/theme/responsive';
import { VostrellLogo } from '../../common/elements/vostrell_logo';
import { Reports } from '../../common/reports';
import { showPrivacy } from './privacy';

const notice = `Protecting your privacy is important.

We collect information from you, like your phone number, in order to verify your identity, service your account, and improve your experience.

You must agree to these terms to use the App.`;

/** The privacy notice. The button below the pages accepts it. */
export function OnboardingDisclaimer() {
  const fontSize = useResponsive({ mobileSmall: 16, mobileLarge: 24 });
  const belowLogo = useResponsive({ mobileSmall: 0, mobileLarge: 20 });
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View aria-hidden style={{ marginBottom: belowLogo }}>
        <VostrellLogo />
      </View>
      <Copy
        text={notice}
        fontSize={fontSize}
        fontWeight="300"
        style={[styles.notice, { lineHeight: 1.4 * fontSize }]}
      />
      <VLLightButton text="Information we collect" onPressed={readPolicy} />
      {!hasAppleLook && <VLLightButton text="No thank you" onPressed={decline} />}
    </ScrollView>
  );
}

function readPolicy() {
  Reports.fireAnalyticsEvent('dataDisclosureView');
  showPrivacy();
}

async function decline() {
  Reports.fireAnalyticsEvent('dataDisclosureAgree');
  const isSure = await showAlert({
    message: 'Are you sure? The App will close.',
    cancelText: 'No',
    confirmText: 'Yes',
  });
  if (isSure) leaveApp();
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, padding: 20, paddingBottom: 0, gap: 20 },
  notice: { flexGrow: 1 },
});
