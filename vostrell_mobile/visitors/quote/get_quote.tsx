import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VLLightButton } from '../../../vostrell_ui/buttons/buttons';
import { Copy } from '../../../vostrell_ui/text/text';
import { IllustratedPage } from '../pictures/illustrated_page';
import { GlyphOnStar } from '../pictures/star';
import { quotePages } from './pages';

const startQuote = () => quotePages.open('/startQuote');

/** The first page of the signed-out home. */
export function GetQuote() {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + 20 }]}>
      <IllustratedPage
        wordsHeight={50}
        picture={side => <GlyphOnStar icon="quote" size={0.4 * side} starSize={0.8 * side} />}
      >
        <View style={styles.words}>
          <Copy text="Let's get your quote!" fontSize={24} style={styles.centered} role="heading" />
          <Copy
            text="Just a couple questions to get you started."
            fontSize={14}
            fontWeight="300"
            style={styles.centered}
          />
        </View>
      </IllustratedPage>
      <VLLightButton text="Start your quote" onPressed={startQuote} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 20 },
  words: { paddingVertical: 24, gap: 12 },
  centered: { textAlign: 'center' },
});
