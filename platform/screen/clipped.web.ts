import type { ViewStyle } from 'react-native';

/** What is only hidden, a browser scrolls into view when it gets the focus. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
