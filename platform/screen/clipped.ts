import type { ViewStyle } from 'react-native';

/** For an element whose parts reach beyond its edge, where nobody shall see them. */
export const clipped: ViewStyle = { overflow: 'hidden' };
