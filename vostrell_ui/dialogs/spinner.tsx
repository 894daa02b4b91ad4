import { useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { showOverlay } from '../../base/overlay';
import { usePageIsOpen } from '../../base/page_is_open';
import { VLColors } from '../theme/colors';

/** Blocks the page, Back included. */
export const LoadingSpinner = () => (
  <View role="progressbar" aria-label="Loading spinner" accessible aria-live="polite">
    <ActivityIndicator size="large" color={VLColors.white} />
  </View>
);

/** The returned function closes the spinner and tells whether it still stood. */
export const showSpinner = () => showOverlay(<LoadingSpinner />);

/** Shows the spinner for as long as `isBusy` holds and the page is the one on top. */
export function useSpinner(isBusy: boolean) {
  const shows = usePageIsOpen() && isBusy;
  useEffect(() => {
    if (!shows) return;
    const close = showSpinner();
    return () => void close();
  }, [shows]);
}
