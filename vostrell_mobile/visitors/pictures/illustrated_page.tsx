import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface IllustratedPageProps {
  /** Draws into a square of this width and height. */
  picture(side: number): ReactNode;
  /** The part of the height that the words have, in percent. They take more when the letters are large. */
  wordsHeight: number;
  children: ReactNode;
}

/** A picture above a few words. */
export function IllustratedPage({ picture, wordsHeight, children }: IllustratedPageProps) {
  const [side, setSide] = useState(0);
  return (
    <View style={styles.page}>
      <View
        aria-hidden
        style={styles.picture}
        onLayout={({ nativeEvent: { layout } }) => setSide(Math.min(layout.width, layout.height))}
      >
        {side > 0 && <View style={{ width: side, height: side }}>{picture(side)}</View>}
      </View>
      <View style={{ minHeight: `${wordsHeight}%` }}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  picture: { flex: 1, alignItems: 'center', justifyContent: 'flex-end' },
});
