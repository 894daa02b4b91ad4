import type { ViewProps } from 'react-native';

/** Props of an element whose options a keyboard can reach; phones do that themselves. */
export const listKeys: ViewProps = {};

/** Props of the element that holds the options. */
export const optionList: ViewProps = { role: 'list' };
