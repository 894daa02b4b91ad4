import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../../base/bloc_react';
import { packageInfo } from '../../../platform/phone/package_info';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { FadingButton } from '../../../vostrell_ui/buttons/fading_button';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { VLListDivider } from '../../../vostrell_ui/frame/list_divider';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { ContextBloc } from '../../common/collections/context_bloc';
import { launchURL } from '../../common/links';
import { settings } from '../../settings';
import { reloadAccount } from '../account_settings_bloc';
import { accountPages } from '../pages';
import { reloadPreferences } from '../preferences/preferences_bloc';
import { Section } from '../section';
import { BiometricSection, PushSection } from './device_sections';
import { PreferencesSection } from './preferences_section';
import { ProfileSection } from './profile_section';

/** How the customer signs in and how the insurer reaches them. */
export function AccountSettings() {
  const { context } = useBlocState(useBloc(ContextBloc));
  useEffect(() => {
    reloadPreferences();
    reloadAccount();
  }, []);
  return (
    <ActionView pageTitle="Account Settings" statusBarBrightness="dark" color={VLColors.blue}>
      <DefaultPageScroll>
        <BiometricSection />
        <PushSection />
        <ProfileSection />
        {context === 'personal' && <PreferencesSection />}
        <ContactUsRow />
        <VLListDivider indent={20} />
        <About />
      </DefaultPageScroll>
    </ActionView>
  );
}

const ContactUsRow = () => (
  <FadingButton semanticLabel="Contact us" style={styles.contact} onPressed={() => accountPages.open('/contactUs')}>
    <Icon name="phone" size={28} />
    <Copy text="Contact Us" fontSize={20} fontWeight="600" color={VLColors.blue} style={styles.grow} />
    <Icon name="forward" size={30} />
  </FadingButton>
);

const legalPages = { 'Terms and Conditions': settings.web.terms, 'Privacy and security': settings.web.privacy };

const About = () => (
  <>
    <Section title="About this app" icon="info">
      <Copy text={`Vostrell Mobile ${packageInfo().version}`} />
      {Object.entries(legalPages).map(([text, url]) => (
        <VLOutlineButton
          key={text}
          text={text}
          onPressed={() => launchURL(url, { analyticsText: `${text} from Account Settings` })}
        />
      ))}
    </Section>
    <View style={styles.end}>
      <Icon name="logo" size={40} />
    </View>
  </>
);

const styles = StyleSheet.create({
  contact: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 20 },
  grow: { flex: 1 },
  end: { alignItems: 'center', padding: 20 },
});
