import { Pressable, StyleSheet, View } from 'react-native';
import { onKeys } from '../../../platform/keys';
import { Icon, type IconName } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { type Agreement, AgreementLabel } from '../../services/policies/agreement';
import { type Entry, isPetGroup } from '../policy_groups';
import { PolicyHelper } from '../policy_helper';
import { tileIcon } from '../tiles/policy_tile';
import { vehicleHeader } from '../tiles/vehicle_lines';

interface Card {
  icon?: IconName;
  title?: string;
  lines: readonly (string | undefined)[];
}

export function cardOf(entry: Entry): Card {
  if (isPetGroup(entry)) {
    return {
      icon: 'pet',
      title: entry.length === 1 ? 'Pet Policy' : 'Pet Policies',
      lines: entry.flatMap(({ description, number }) => [description, number]),
    };
  }
  if (PolicyHelper.isAgentTileType(entry)) {
    return { icon: 'agent', title: 'Agent information', lines: [entry.fullName, 'Insurance Agent'] };
  }
  return { icon: tileIcon(entry), title: entry.displayTitle, lines: linesOf(entry) };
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
  const { icon, title = '', lines } = cardOf(entry);
  const [first, ...others] = lines.filter(Boolean);
  return (
    <View style={styles.card}>
      {icon && <Icon name={icon} size={50} />}
      <View style={styles.text}>
        <Copy text={title} fontWeight="500" />
        {first && <Copy text={first} fontSize={14} />}
        {others.map(line => (
          <Copy key={line} text={line!} fontSize={12} />
        ))}
      </View>
      <Pressable
        role="button"
        aria-label={`Move ${[title, first].filter(Boolean).join(', ')}`}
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
  handle: { width: 44, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
});
