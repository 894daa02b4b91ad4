import { Platform } from 'react-native';

/** iPhones have dialogs, tabs and pickers of their own look; everything else has the Material one. */
export const hasAppleLook = Platform.OS === 'ios';
