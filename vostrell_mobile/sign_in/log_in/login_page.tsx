import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigator } from '../../../base/navigator';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { VostrellLogo } from '../../common/elements/vostrell_logo';
import type { PageController } from '../../common/pager/page_controller';
import { accountScreensPage } from '../auth_flow';
import { Banner } from './banner';
import { LoginForm } from './login_form';

/** The middle page of the signed-out home; `pageController` leads to the quote before it and the cards after it. */
export function LoginPage({ pageController }: { pageController: PageController }) {
  const { bottom } = useSafeAreaInsets();
  const scroll = useRef<ScrollView>(null);
  const scrollTo = (y: number) => scroll.current?.scrollTo({ y, animated: true });
  return (
    <ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      overScrollMode="never"
      bounces={false}
      contentContainerStyle={[styles.page, { paddingBottom: bottom + 20 }]}
    >
      <View style={styles.top}>
        <Shortcut
          icon="quote"
          text={'Get a\nQuote'}
          label="Go to Get a quote page"
          onPressed={() => pageController.animateToPage(0)}
        />
        <VostrellLogo />
        <Shortcut
          icon="idCard"
          text={'ID\nCards'}
          label="Go to id cards page"
          onPressed={() => pageController.animateToPage(2)}
        />
      </View>
      <LoginForm scrollTo={scrollTo} />
      <View style={styles.bottom}>
        <Banner />
        <VLOutlineButton
          text="No account yet? Sign up"
          color={VLColors.white}
          onPressed={() => void navigator.push(accountScreensPage('reg'))}
        />
      </View>
    </ScrollView>
  );
}

interface ShortcutProps {
  icon: IconName;
  text: string;
  label: string;
  onPressed(): void;
}

const Shortcut = ({ icon, text, label, onPressed }: ShortcutProps) => (
  <Pressable role="button" aria-label={label} onPress={onPressed} style={styles.shortcut}>
    <Icon name={icon} size={40} />
    <Copy text={text} fontSize={14} style={styles.shortcutText} />
  </Pressable>
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingHorizontal: 20, gap: 32 },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start' },
  shortcut: { width: 72, alignItems: 'center', gap: 4 },
  shortcutText: { textAlign: 'center' },
  bottom: { flexGrow: 1, justifyContent: 'flex-end', gap: 16 },
});
