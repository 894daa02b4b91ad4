import { AppState } from 'react-native';

/** Calls `react` each time the customer comes back to the app, until the function that it gives back is called. */
export function onReturnToApp(react: () => void): () => void {
  const subscription = AppState.addEventListener('change', state => {
    if (state === 'active') react();
  });
  return () => subscription.remove();
}
