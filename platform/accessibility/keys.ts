import type { ViewProps } from 'react-native';

/** Props of an element that also answers these keys. Phones need none: their own controls answer a keyboard. */
export const onKeys = (_actions: Readonly<Record<string, () => void>>): ViewProps => ({});
