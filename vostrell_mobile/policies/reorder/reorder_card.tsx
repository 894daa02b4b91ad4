import { Pressable, StyleSheet, View } from 'react-native';
import { onKeys } from '../../../platform/accessibility/keys';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { type Agreement, AgreementLabel } from '../../services/policies/agreement';
import { type Entry, isPetGroup } from '../policy_groups';
import { PolicyHelper } from '../policy_helper';
import { tileIcon } from '../tiles/policy_tile';
import { vehicleHeader } from '../tiles/tile_lines';

interface Card {
  icon?: IconName;
  title?: string;
  /** Each a first line and a smaller one. */
  rows: readonly (readonly (string | undefined)[])[];
}

function cardOf(entry: Entry): Card {
  if (isPetGroup(entry)) {
    return {
      icon: 'pet',
      title: entry.length === 1 ? 'Pet Policy' : 'Pet Policies',
      rows: entry.map(({ description, number }) => [description, number]),
    };
  }
  if (PolicyHelper.isAgentTileType(entry)) {
    return { icon: 'agent', title: 'Agent information', rows: [[entry.fullName, 'Insurance Agent']] };
  }
  const icon = entry.agreementLabel === AgreementLabel.annuity ? 'annuity' : tileIcon(entry.agreementLabel);
  return { icon, title: entry.displayTitle, rows: [linesOf(entry)] };
}

function linesOf(agreement: Agreement) {
  const { agreementLabel, number } = agreement;
  if (agreementLabel === AgreementLabel.nonQualified) return [];
  const vehicles = agreementLabel === AgreementLabel.auto ? vehicleHeader(agreement) : undefined;
  return vehicles ? [vehicles.value, vehicles.label] : [number];
}

interface ReorderCardProps {
  entry: Entry;
  /** Moves the card up (-1) or down (1). */
  onMove(by: number): void;
}

/** Can be dragged; its handle moves it with the arrow keys and for screen readers. */
export function ReorderCard({ entry, onMove }: ReorderCardProps) {
  const { icon, title = '', rows } = cardOf(entry);
  return (
    <View style={styles.card}>
      {icon && <Icon name={icon} size={50} />}
      <View style={styles.text}>
        <Copy text={title} fontWeight="500" maxFontSizeMultiplier={1.2} />
        {rows.map(([line, smallLine], index) => (
          <View key={index} style={index > 0 && styles.next}>
            {line && <Copy text={line} fontSize={14} />}
            {smallLine && <Copy text={smallLine} fontSize={12} />}
          </View>
        ))}
      </View>
      <Pressable
        role="button"
        aria-label={`Move ${[title, rows[0][0]].filter(Boolean).join(', ')}`}
        accessibilityActions={[
          { name: 'up', label: 'Move up' },
          { name: 'down', label: 'Move down' },
        ]}
        onAccessibilityAction={({ nativeEvent }) => onMove(nativeEvent.actionName === 'up' ? -1 : 1)}
        {...onKeys({ ArrowUp: () => onMove(-1), ArrowDown: () => onMove(1) })}
        style={styles.handle}
      >
        <Icon name="drag" color={VLColors.neutralCool9} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    padding: 10,
    minHeight: 80,
    borderRadius: 4,
    backgroundColor: VLColors.white,
    boxShadow: '0 1px 4px #0004',
  },
  text: { flex: 1, gap: 2 },
  next: { marginTop: 5, paddingTop: 5, borderTopWidth: 1, borderColor: VLColors.neutralCool1 },
  handle: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
