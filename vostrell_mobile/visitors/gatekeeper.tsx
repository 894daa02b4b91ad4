/*
 * Decides what a starting app shows. Once mounted it sends `AppStarted` to the `AuthBloc` and
 * starts the Appsflyer telemetry, then follows the class of the auth state: the walkthrough, the
 * signed-out home or, for any other state, a plain screen.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBloc, useBlocState } from '../../base/bloc_react';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { AppStarted, AuthBloc, UnauthenticatedLogin, UnauthenticatedOnboarding } from '../services/auth_bloc';
import { InitializeAppsflyer, appsflyerBloc } from '../telemetry/appsflyer_bloc';
import { HomePage } from './home_page';
import { Onboarding } from './onboarding/onboarding';

/** The first page: it waits for the start-up check, then welcomes the visitor. */
export function Gatekeeper() {
  const auth = useBloc(AuthBloc);
  useEffect(() => {
    auth.add(new AppStarted());
    appsflyerBloc.add(new InitializeAppsflyer());
  }, [auth]);
  // The states are told apart by their class. The comparison is exact, so a subclass of either one
  // would leave the plain screen up.
  const start = useBlocState(auth, state => state.constructor);
  if (start === UnauthenticatedOnboarding) return <Onboarding />;
  if (start === UnauthenticatedLogin) return <HomePage />;
  return <SplashScreen />;
}

/**
 * The same blue as the home page and the first page of the walkthrough, so the background does not
 * change when they take over.
 */
const SplashScreen = () => <View style={styles.splash} />;

const styles = StyleSheet.create({ splash: { flex: 1, backgroundColor: VLColors.vostrellBlue } });
