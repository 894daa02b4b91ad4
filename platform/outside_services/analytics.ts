import { getAnalytics, logEvent, setUserProperty } from '@react-native-firebase/analytics';
import { hasFirebase } from './firebase';

/** The service takes letters, digits and underscores, and loses an event with any other character in its name. */
const accepted = (name: string) => name.replace(/\W/g, '_');

export const analytics = {
  async logEvent(name: string, parameters?: object): Promise<void> {
    if (hasFirebase()) logEvent(getAnalytics(), accepted(name), { ...parameters });
  },
  async setUserProperty(name: string, value: string): Promise<void> {
    if (hasFirebase()) await setUserProperty(getAnalytics(), name, value);
  },
  async setCurrentScreen(screenName: string, screenClass: string): Promise<void> {
    const screen = { screen_name: screenName, screen_class: screenClass };
    if (hasFirebase()) logEvent(getAnalytics(), 'screen_view', screen);
  },
};
