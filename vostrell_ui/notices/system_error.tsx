/*
 * Shows a failure under one fixed headline, either as a centred full page or as a block within a
 * collection. Both hand the words that they show to `useSpoken`, which announces them once the
 * page is in view.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../icons';
import { Copy } from '../text/text';
import { useTheme } from '../theme/theme';
import { useSpoken } from './spoken';

const headline = "This can't be right.";
/**
 * The full page always uses this text; the block only when it is given none.
 */
const standardText = 'Our system must be down temporarily. Please try again later.';

/** Fills a page that has nothing to show because a call failed. */
export function SystemError() {
  const { primary } = useTheme();
  // Rendering again with the same words stays silent, as the hook remembers what it spoke last.
  useSpoken(`${headline} ${standardText}`);
  return (
    <View role="alert" style={styles.page}>
      <Icon name="error" size={100} color={primary} />
      <Copy text={headline} fontSize={36} color={primary} style={styles.centered} role="heading" />
      <Copy text={standardText} color={primary} style={styles.centered} />
    </View>
  );
}

/** Stands in a collection, in place of what could not be loaded. */
export function SystemDown({ text = standardText }: { text?: string }) {
  // A changed `text` makes a new sentence, which is spoken again, headline included.
  useSpoken(`${headline} ${text}`);
  return (
    <View role="alert" style={styles.block}>
      <View style={styles.title}>
        <Icon name="warning" size={50} />
        <Copy text={headline} fontSize={30} role="heading" style={styles.heading} />
      </View>
      <Copy text={text} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20, gap: 15 },
  centered: { textAlign: 'center' },
  block: { paddingTop: 50, paddingHorizontal: 20, gap: 20 },
  title: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  heading: { flexShrink: 1 },
});
