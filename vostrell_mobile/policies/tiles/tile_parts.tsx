import { Pressable, StyleSheet, View } from 'react-native';
import { type Page, navigator } from '../../../base/navigator';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { openPolicyPage } from '../open_policy_page';

interface TileHeaderProps {
  title?: string;
  icon: IconName;
  /** The page with the details; without it there is nothing to press. */
  opens?: Page;
  /** What a screen reader calls the arrow that leads there. */
  semanticLabel?: string;
}

export function TileHeader({ title, icon, opens, semanticLabel = 'Proceed to Policy Details' }: TileHeaderProps) {
  const heading = <Copy text={title ?? ''} fontSize={20} fontWeight="700" maxFontSizeMultiplier={1.1} role="heading" />;
  if (!opens) {
    return (
      <View style={styles.header}>
        <Icon name={icon} size={60} />
        <View style={styles.title}>{heading}</View>
      </View>
    );
  }
  return (
    <View style={styles.header}>
      <Icon name={icon} size={60} />
      <Pressable role="button" onPress={() => navigator.push(opens)} style={styles.title}>
        {heading}
      </Pressable>
      <Pressable role="button" aria-label={semanticLabel} onPress={() => openPolicyPage(opens)} style={styles.details}>
        <Icon name="forward" size={30} />
      </Pressable>
    </View>
  );
}

/** What a tile shows of an agreement: a value and what it is. */
export interface TileLine {
  label?: string;
  value?: string;
}

/** The most important line, in large letters. */
export const TileSubheader = ({ value = '', label }: TileLine) => (
  <View accessible>
    <Copy text={value} fontSize={30} maxFontSizeMultiplier={1.4} />
    {label && <Copy text={label} fontSize={14} />}
  </View>
);

const TileElement = ({ label = '', value = '' }: TileLine) => (
  <View accessible>
    <Copy text={label} color={VLColors.tealAccent} fontSize={14} />
    <Copy text={value} fontSize={14} />
  </View>
);

export const TileElements = ({ lines }: { lines: readonly TileLine[] }) => (
  <View style={styles.elements}>
    {lines.map(line => (
      <TileElement key={line.label} {...line} />
    ))}
  </View>
);

export const tileStyles = StyleSheet.create({
  tile: { padding: 20, gap: 10, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: VLColors.blue50 },
});

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, minHeight: 44, justifyContent: 'center' },
  details: { minWidth: 44, minHeight: 44, alignItems: 'flex-end', justifyContent: 'center' },
  elements: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 30, rowGap: 10 },
});
