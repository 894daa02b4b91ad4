import { AppState } from 'react-native';

/** Calls `react` each time the customer comes back to the app. */
export const onReturnToApp = (react: () => void): void =>
  void AppState.addEventListener('change', state => {
    if (state === 'active') react();
  });
