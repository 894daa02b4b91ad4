import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { IllustratedPage } from '../pictures/illustrated_page';

/** Introduces an area of the app; `picture` draws into a square with this side. */
export const OnboardingPage = ({ text, picture }: { text: string; picture(side: number): ReactNode }) => (
  <View style={styles.page}>
    <IllustratedPage wordsHeight={40} picture={picture}>
      <Copy text={text} fontSize={30} fontWeight="300" maxFontSizeMultiplier={1.6} style={styles.words} />
    </IllustratedPage>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20 },
  words: { paddingTop: 30, textAlign: 'center' },
});
