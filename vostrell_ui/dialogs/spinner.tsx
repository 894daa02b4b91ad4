import { useEffect } from 'react';
import { ActivityIndicator, type ActivityIndicatorProps, View } from 'react-native';
import { showOverlay } from '../../base/overlay';
import { usePageIsOpen } from '../../base/place_in_stack';
import { VLColors } from '../theme/colors';

export const LoadingSpinner = ({ size = 'large', color = VLColors.white }: ActivityIndicatorProps) => (
  <View role="progressbar" aria-label="Loading spinner" accessible aria-live="polite">
    <ActivityIndicator size={size} color={color} aria-hidden />
  </View>
);

/** Blocks the page, Back included. The returned function closes the spinner and tells whether it still stood. */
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
