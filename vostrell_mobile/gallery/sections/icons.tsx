import { StyleSheet, View } from 'react-native';
import { Icon, iconNames } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';

/** Every icon with the name that the code calls it by. */
export const Icons = () => (
  <View style={styles.icons}>
    {iconNames.map(name => (
      <View key={name} style={styles.icon}>
        <Icon name={name} size={34} />
        <Copy text={name} fontSize={12} style={styles.name} />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 20 },
  icon: { minWidth: '33%', paddingHorizontal: 4, alignItems: 'center', gap: 4 },
  name: { textAlign: 'center' },
});
