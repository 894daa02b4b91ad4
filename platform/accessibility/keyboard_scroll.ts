import type { ScrollView } from 'react-native';

/** Lets a keyboard scroll a region that holds only text; phones do that themselves. */
export function allowKeyboardScroll(_scroller: ScrollView | null): void {}
