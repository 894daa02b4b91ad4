import { Fragment, useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackGuard } from '../../base/navigator';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { AboveKeyboard } from '../../vostrell_ui/frame/above_keyboard';
import { DarkPage } from '../../vostrell_ui/frame/dark_page';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { usePageController } from '../common/pager/page_controller';
import { Pager } from '../common/pager/pager';
import { InsuranceCards } from '../policies/id_cards/insurance_cards';
import { LoginPage } from '../sign_in/log_in/login_page';
import { DotsBar } from './dots_bar';
import { GetQuote } from './quote/get_quote';

const signInPage = 1;

/** The signed-out home: the quote, the sign-in and the cards saved on this phone, side by side. */
export function HomePage() {
  const controller = usePageController(signInPage);
  const { top } = useSafeAreaInsets();
  const isDrawn = useAfterFirstFrame(); // only the sign-in is in sight, and the customer waits for it
  const pages = [
    <Fragment key="quote">{isDrawn && <GetQuote />}</Fragment>,
    <LoginPage key="sign-in" pageController={controller} />,
    <Fragment key="cards">{isDrawn && <InsuranceCards />}</Fragment>,
  ];

  useEffect(() => controller.subscribe(() => Keyboard.dismiss()), [controller]);
  useBackGuard(() =>
    showAlert({ message: 'Are you sure you want to exit?', cancelText: 'Cancel', confirmText: 'Yes' }),
  );

  return (
    <DarkPage>
      <AboveKeyboard style={[styles.page, { paddingTop: top }]}>
        <DotsBar controller={controller} pageCount={pages.length} onDotTap={controller.animateToPage} />
        <Pager controller={controller} pages={pages} />
      </AboveKeyboard>
    </DarkPage>
  );
}

function useAfterFirstFrame() {
  const [isAfter, setIsAfter] = useState(false);
  useEffect(() => {
    // A frame's callback runs before that frame is drawn, so it takes the second.
    let frame = requestAnimationFrame(() => (frame = requestAnimationFrame(() => setIsAfter(true))));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isAfter;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: VLColors.vostrellBlue },
});
