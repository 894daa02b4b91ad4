import { useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useBackGuard } from '../../base/navigator';
import { showAlert } from '../../vostrell_ui/dialogs/platform_alert_dialog';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { ThemeProvider, vostrellDarkTheme } from '../../vostrell_ui/theme/theme';
import { NotAvailableYetText } from '../common/not_available_yet';
import { DotsIndicator } from '../common/pager/dots_indicator';
import { usePage, usePageController } from '../common/pager/page_controller';
import { Pager } from '../common/pager/pager';
import { LoginPage } from '../sign_in/login_page';

const signInPage = 1;

/** The signed-out home: the quote, the sign-in and the cards saved on this phone, side by side. */
export function HomePage() {
  const controller = usePageController(signInPage);
  const page = usePage(controller);
  const { top } = useSafeAreaInsets();
  const pages = [
    <NotAvailableYetText key="quote" />,
    <LoginPage key="sign-in" pageController={controller} />,
    <NotAvailableYetText key="cards" />,
  ];

  useEffect(() => Keyboard.dismiss(), [page]);
  useBackGuard(() =>
    showAlert({ message: 'Are you sure you want to exit?', cancelText: 'Cancel', confirmText: 'Yes' }),
  );

  return (
    <ThemeProvider theme={vostrellDarkTheme}>
      <View style={styles.page}>
        <Pager controller={controller} pages={pages} />
        <View style={[styles.dots, { top }]} pointerEvents="box-none">
          <DotsIndicator
            pageController={controller}
            dotCount={pages.length}
            activeColor={VLColors.white}
            inactiveColor="#FFFFFF3D"
            onDotTap={controller.animateToPage}
          />
        </View>
      </View>
    </ThemeProvider>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: VLColors.vostrellBlue },
  dots: { position: 'absolute', left: 0, right: 0, paddingTop: 8 },
});
