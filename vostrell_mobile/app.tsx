import { type ReactNode, Suspense, useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { appHolders, useBloc, useBlocListener } from '../base/bloc_react';
import { Contained } from '../base/contained';
import { AppNavigator, type Page, beforeLeavingApp, navigator, page, routeWith } from '../base/navigator';
import { OverlayHost, overlayOnTop } from '../base/overlay';
import { Argument } from '../base/routes';
import { useSignsOfUse } from '../platform/accessibility/signs_of_use';
import { sessionRecording } from '../platform/outside_services/session_recording';
import { isSecondTap } from '../platform/screen/second_tap';
import { useSpinner } from '../vostrell_ui/dialogs/spinner';
import { FailedPage } from './common/pages/failed_page';
import { startSessionRecording } from './common/start_recording';
import { featureRouter, loadLaterFeatures } from './feature_router';
import { provideFirstHolders } from './first_holders';
import { opensGallery } from './gallery/opens_gallery';
import { InactivityBloc, StillHere, endSessionSaying } from './inactivity/inactivity_bloc';
import { AuthBloc, type AuthState, Authenticated } from './services/auth_bloc';
import { whenSessionIsOver } from './services/client/kelvora_interceptor';
import { endSession, goToSignedInHome, signedInHome } from './services/session';
import { setFirebaseScreen } from './telemetry/analytics_bloc';

routeWith(featureRouter);
provideFirstHolders();
// Android only sends the app to the background, where the next person would find it signed in.
beforeLeavingApp(async () => {
  if (appHolders.find(AuthBloc).state.identity) await endSession();
});
whenSessionIsOver(() => endSessionSaying('Your session has ended. Please log in again.'));

/** Sooner than anybody has read the first screen, in milliseconds. */
const afterFirstScreen = 300;

/** The root: the pages and what stands above them, inside one listener for all that the customer does. */
export function App() {
  const auth = useBloc(AuthBloc);
  const inactivity = useBloc(InactivityBloc);
  const [first] = useState(() => firstPage(auth.state));
  useEffect(() => void startSessionRecording(), []);
  useEffect(() => {
    // Where it fails, the page that needs them tries again.
    const timer = setTimeout(() => loadLaterFeatures().catch(() => {}), afterFirstScreen);
    return () => clearTimeout(timer);
  }, []);

  useBlocListener(auth, state => {
    if (state.identity) inactivity.add(new StillHere());
    if (state.constructor === Authenticated) goToSignedInHome();
  });

  const signsOfUse = useSignsOfUse(() => {
    if (auth.state.identity) inactivity.add(new StillHere());
  });

  return (
    <SafeAreaProvider>
      <View style={styles.app} {...signsOfUse} onStartShouldSetResponderCapture={swallowsTouch}>
        <OverlayHost>
          <AppNavigator first={first} frame={PageFrame} observers={[logPage, tagRecording, setFirebaseScreen]} />
        </OverlayHost>
      </View>
    </SafeAreaProvider>
  );
}

const swallowsTouch = (touch: GestureResponderEvent) => isSecondTap(touch, overlayOnTop() ?? navigator.shown);

/** Android draws the running app anew after a change of the letter size or the language: who is signed in stays so. */
function firstPage({ identity }: AuthState): Page {
  if (opensGallery()) return page('gallery', new Argument('/gallery', 'Gallery'));
  return identity ? signedInHome() : page('/', new Argument('/', ''));
}

const PageFrame = ({ children }: { children: ReactNode }) => (
  <Contained instead={<FailedPage />}>
    <Suspense fallback={<Waiting />}>{children}</Suspense>
  </Contained>
);

/** While a page is loaded that the app did not start with. */
function Waiting() {
  useSpinner(true);
  return null;
}

const logPage = ({ name, screen }: Page) =>
  console.log(
    `    Navigation {\n      feature: ${name},\n      route: ${name},\n      analytics screen name: ${screen},\n    }\n    `,
  );
const tagRecording = ({ screen }: Page) => sessionRecording.tagScreenName(screen);

const styles = StyleSheet.create({ app: { flex: 1 } });
