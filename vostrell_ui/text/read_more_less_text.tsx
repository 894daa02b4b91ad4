import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLTertiaryButton } from '../buttons/buttons';
import { VLColors } from '../theme/colors';
import { Copy } from './text';

/** A long text of which four lines show at first. */
export function ReadMoreLessText({ text }: { text: string }) {
  const [isCollapsed, setIsCollapsed] = useState(true);
  return (
    <View style={styles.column}>
      <Copy text={text} numberOfLines={isCollapsed ? 4 : undefined} />
      <VLTertiaryButton
        text={isCollapsed ? 'Read more' : 'Read less'}
        color={VLColors.teal}
        onPressed={() => setIsCollapsed(!isCollapsed)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 } });
