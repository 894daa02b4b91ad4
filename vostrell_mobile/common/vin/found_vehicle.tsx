import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { useSpoken } from '../../../vostrell_ui/notices/spoken';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useTheme } from '../../../vostrell_ui/theme/theme';
import type { Vehicle } from '../../services/vehicles/vehicle';

/** The vehicle that a VIN stands for. */
export function FoundVehicle({ vehicle: { fullMake, year, model, make } }: { vehicle: Vehicle }) {
  const { primary } = useTheme();
  useSpoken(`Found vehicle: ${[year, fullMake, model].join(' ')}`);
  const rows = { 'Vehicle:': fullMake, 'Year:': year, 'Model:': model, 'Make:': make };
  return (
    <View role="group" aria-label="Found vehicle" style={styles.box}>
      <Icon name="car" size={64} color={primary} />
      <View role="status" style={styles.rows}>
        {Object.entries(rows).map(([label, value = '']) => (
          <View key={label} accessible style={styles.row}>
            <Copy text={label} fontWeight="700" style={styles.label} />
            <Copy text={value} style={styles.value} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: 20,
    padding: 20,
    marginBottom: 30,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: VLColors.neutralCool3,
  },
  rows: { flexGrow: 1, flexBasis: 190, gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  label: { minWidth: 68, flexShrink: 0 },
  value: { flex: 1 },
});
