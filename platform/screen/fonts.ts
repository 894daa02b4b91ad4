import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_600SemiBold } from '@expo-google-fonts/montserrat/600SemiBold';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { loadAsync } from 'expo-font';
import { type TextStyle, useWindowDimensions } from 'react-native';

const faces = {
  Montserrat_300Light,
  Montserrat_400Regular,
  Montserrat_500Medium,
  Montserrat_600SemiBold,
  Montserrat_700Bold,
};
const faceOf: Partial<Record<string, keyof typeof faces>> = {
  300: 'Montserrat_300Light',
  500: 'Montserrat_500Medium',
  600: 'Montserrat_600SemiBold',
  700: 'Montserrat_700Bold',
  bold: 'Montserrat_700Bold',
};

export const loadFonts = (): Promise<void> => loadAsync({ ...faces, ...MaterialIcons.font });

/** A text style in the app's typeface. Phones know each weight as a family of its own, and limit what grows themselves. */
export const inTypeface = ({ fontWeight, ...style }: TextStyle, _maxFontSizeMultiplier?: number | null): TextStyle =>
  fontWeight ? { fontFamily: faceOf[fontWeight] ?? 'Montserrat_400Regular', ...style } : style;

/** How much larger than usual the customer has texts drawn. */
export const useTextScale = (): number => useWindowDimensions().fontScale;
