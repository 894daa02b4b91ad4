/*
 * Shows a text cut to a few lines, with a button below that switches between the short and the
 * full form.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLTertiaryButton } from '../buttons/buttons';
import { VLColors } from '../theme/colors';
import { Copy } from './text';

interface ReadMoreLessTextProps {
  text: string;
  lines?: number;
  moreText?: string;
  lessText?: string;
  /** Of the button. */
  color?: string;
}

/** A long text of which a few lines show at first. */
export function ReadMoreLessText({
  text,
  lines = 4,
  moreText = 'Read more',
  lessText = 'Read less',
  color = VLColors.teal,
}: ReadMoreLessTextProps) {
  // Starts collapsed and is kept here alone, so a new mount is collapsed again; when expanded,
  // numberOfLines is undefined, which lifts the limit.
  const [isCollapsed, setIsCollapsed] = useState(true);
  return (
    <View style={styles.column}>
      <Copy text={text} numberOfLines={isCollapsed ? lines : undefined} />
      <VLTertiaryButton
        text={isCollapsed ? moreText : lessText}
        color={color}
        onPressed={() => setIsCollapsed(!isCollapsed)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 } });
