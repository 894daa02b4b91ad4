import { Montserrat_300Light } from '@expo-google-fonts/montserrat/300Light';
import { Montserrat_400Regular } from '@expo-google-fonts/montserrat/400Regular';
import { Montserrat_500Medium } from '@expo-google-fonts/montserrat/500Medium';
import { Montserrat_600SemiBold } from '@expo-google-fonts/montserrat/600SemiBold';
import { Montserrat_700Bold } from '@expo-google-fonts/montserrat/700Bold';
import { Asset } from 'expo-asset';
import type { TextStyle } from 'react-native';

const faces = {
  300: Montserrat_300Light,
  400: Montserrat_400Regular,
  500: Montserrat_500Medium,
  600: Montserrat_600SemiBold,
  700: Montserrat_700Bold,
};

/** Tells the browser where the faces are; it fetches those that a page uses and shows its own until they are there. */
export async function loadFonts(): Promise<void> {
  const rules = Object.entries(faces).map(
    ([weight, face]) =>
      `@font-face{font-family:Montserrat;font-weight:${weight};font-display:swap;src:url("${Asset.fromModule(face).uri}")}`,
  );
  const sheet = document.createElement('style');
  sheet.textContent = rules.join('');
  document.head.append(sheet);
}

/** A text style in the app's typeface. It follows the text size that the customer set in the browser. */
export function inTypeface(
  { fontSize, lineHeight, ...style }: TextStyle,
  maxFontSizeMultiplier?: number | null,
): TextStyle {
  const scaled = (points: number) => {
    const size = `${points / 16}rem`;
    return (maxFontSizeMultiplier ? `min(${size}, ${points * maxFontSizeMultiplier}px)` : size) as unknown as number;
  };
  return {
    ...(style.fontWeight && { fontFamily: 'Montserrat, system-ui, sans-serif' }),
    ...(fontSize && { fontSize: scaled(fontSize) }),
    ...(lineHeight && { lineHeight: scaled(lineHeight) }),
    ...style,
  };
}

export const useTextScale = (): number => parseFloat(getComputedStyle(document.documentElement).fontSize) / 16;
