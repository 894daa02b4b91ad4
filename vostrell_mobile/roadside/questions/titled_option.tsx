import { StyleSheet, View } from 'react-native';
import type { ListOption } from '../../../vostrell_ui/selectors/list_dialog';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

/** An option that the list shows over a grey second line. */
export const titledOption = ({ value, label = value, subtitle }: ListOption & { subtitle?: string }): ListOption => ({
  value,
  label,
  child: (
    <View style={styles.option}>
      <Copy text={label} />
      {subtitle && <Copy text={subtitle} fontSize={14} color={VLColors.neutralCool10} />}
    </View>
  ),
});

const styles = StyleSheet.create({ option: { gap: 2, paddingVertical: 2 } });
