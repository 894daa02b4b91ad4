/*
 * Leads a new visitor through five pages, of which the first asks for consent. One controller
 * drives the dots, the pager and the buttons, and its fractional position also sets the background
 * and the moment at which a button changes. Until the visitor agrees, swiping, the dots and "Skip"
 * are all off. "Skip" and "Finish" both end in `leave`, which goes to the sign-in and saves that
 * the walkthrough is over.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announce } from '../../../platform/accessibility/screen_reader';
import { analytics } from '../../../platform/outside_services/analytics';
import { reportError } from '../../../platform/outside_services/crash_reporting';
import { VLLightButton } from '../../../vostrell_ui/buttons/buttons';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { DarkPage } from '../../../vostrell_ui/frame/dark_page';
import { VLOrientedSafeArea } from '../../../vostrell_ui/frame/oriented_safe_area';
import { hasAppleLook } from '../../../vostrell_ui/theme/apple_look';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { colorAlong } from '../../common/pager/blend';
import { usePageController, usePagePosition } from '../../common/pager/page_controller';
import { Pager } from '../../common/pager/pager';
import { Reports } from '../../common/reports';
import { AppSettingsProvider } from '../../services/app_settings';
import { goToSignIn } from '../../services/session';
import { DotsBar } from '../dots_bar';
import { OnboardingDisclaimer } from './onboarding_disclaimer';
import { OnboardingBill, OnboardingClaims, OnboardingPolicy } from './onboarding_pages';
import { OnboardingSwipe } from './onboarding_swipe';

/** By the names that analytics knows them by. */
const pages = {
  'Privacy OnBoarding': <OnboardingDisclaimer />,
  OnboardingSwipe: <OnboardingSwipe />,
  OnboardingPolicy: <OnboardingPolicy />,
  OnboardingBill: <OnboardingBill />,
  OnboardingClaims: <OnboardingClaims />,
};
/**
 * Text keys keep the order in which they are written, so an index means the same page here, in
 * `Object.values(pages)` and in `colors`. A new page needs its colour at the same place.
 */
const pageNames = Object.keys(pages);
/**
 * 4 with the five pages above.
 */
const lastPage = pageNames.length - 1;
/** A page can rest a fraction of a point beside its place. */
const restsOff = 0.01;

const { vostrellBlue, blueDark, greenDark, tealDark } = VLColors;
/**
 * The first two are equal, so the background stays as it is on the way from the notice to the
 * second page.
 */
const colors = [vostrellBlue, vostrellBlue, blueDark, greenDark, tealDark];

/** The walkthrough of the first start. The visitor accepts the privacy notice before anything else. */
export function Onboarding() {
  const controller = usePageController();
  // Fractional during a move. At 3.7 the page below is still 3, and a tap on "Continue" aims at 4
  // once more; at 3.95 it is 4, and the button becomes "Finish".
  const position = usePagePosition(controller);
  // Counted once it is almost reached, so that a second tap on the way to a page does not lead past it.
  const page = Math.floor(position + 0.1);
  // True from just past 3.01. A page 3 that rests at 3.005 keeps its "Skip", while a real move
  // towards the last page takes it away at once.
  const isLastInView = position > lastPage - 1 + restsOff;
  // Lives in this component alone, so a walkthrough that is left halfway and mounted again asks
  // for consent again.
  const [isAgreed, setIsAgreed] = useState(false);
  const { top, bottom } = useSafeAreaInsets();

  // `void` drops the call's result, since an effect may return nothing but a clean-up function.
  useEffect(() => void analytics.setCurrentScreen('Privacy Onboarding', '/onboarding'), []);
  // The controller can notify many times during one move, so `shown` remembers the last page and
  // lets a change through just once. Pages count from 0, hence the 1 that is added for the screen
  // reader. The returned unsubscriber ends this with the component.
  useEffect(() => {
    let shown = controller.page;
    return controller.subscribe(() => {
      if (controller.page === shown) return;
      shown = controller.page;
      announce(`showing page ${shown + 1}`);
    });
  }, [controller]);

  // Frees swiping, the dots and "Skip", then moves on; the consent is not undone by going back to
  // the first page.
  const agree = () => {
    setIsAgreed(true);
    controller.animateToPage(1);
  };
  // `page` is the value of the last render, so leaving first does not alter what is reported: page
  // 2 goes out as `OnboardingPolicy`.
  const skip = () => {
    leave();
    Reports.fireAnalyticsEvent('onboarding_skip', { parameters: { page: pageNames[page] } });
  };
  // Follows the position, not the whole page, so the colour moves along with the finger.
  const backgroundColor = colorAlong(colors, position);
  return (
    <DarkPage>
      <VLOrientedSafeArea color={VLColors.black}>
        <View style={[styles.page, { backgroundColor, paddingTop: top, paddingBottom: bottom }]}>
          <DotsBar
            controller={controller}
            pageCount={pageNames.length}
            onDotTap={isAgreed ? controller.animateToPage : undefined}
          >
            {isAgreed && !isLastInView && <TextButton text="Skip" color={VLColors.white} onPressed={skip} />}
          </DotsBar>
          <Pager controller={controller} pages={Object.values(pages)} canSwipe={isAgreed} />
          <View style={styles.next}>
            {!isAgreed ? (
              <VLLightButton text={hasAppleLook ? 'Continue' : 'Agree'} onPressed={agree} />
            ) : page < lastPage ? (
              <VLLightButton text="Continue" onPressed={() => controller.animateToPage(page + 1)} />
            ) : (
              <VLLightButton text="Finish" onPressed={leave} />
            )}
          </View>
        </View>
      </VLOrientedSafeArea>
    </DarkPage>
  );
}

/** The walkthrough does not come back at the next start. */
function leave() {
  // Does not wait for the saving: if that fails, the error is reported and the visitor is on the
  // way to the sign-in all the same.
  goToSignIn();
  AppSettingsProvider.saveValue('onboarding_skipped', 'true').catch(reportError);
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  next: { padding: 20 },
});
