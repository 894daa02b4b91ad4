import { Pressable, StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { useTheme } from '../../../vostrell_ui/theme/theme';

const kinds = {
  personal: 'Personal \nAccount',
  commercial: 'Commercial \nAccount',
  organization: 'Trust, Estate \nor Corporation',
};
export type AccountKind = keyof typeof kinds;

interface AccountTabsProps {
  selected: AccountKind;
  onSelected(kind: AccountKind): void;
}

export function AccountTabs({ selected, onSelected }: AccountTabsProps) {
  const { primary } = useTheme();
  return (
    <View role="tablist" style={styles.bar}>
      {(Object.keys(kinds) as AccountKind[]).map(kind => {
        const isSelected = kind === selected;
        return (
          <Pressable
            key={kind}
            role="tab"
            aria-selected={isSelected}
            onPress={() => onSelected(kind)}
            style={[styles.tab, { borderColor: isSelected ? primary : VLColors.transparent }]}
          >
            <Copy
              text={kinds[kind]}
              fontSize={14}
              fontWeight={isSelected ? '600' : '400'}
              color={isSelected ? primary : VLColors.neutralCool10}
              style={styles.caption}
            />
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderBottomWidth: 1, borderColor: VLColors.neutralCool1 },
  tab: { flex: 1, minHeight: 56, justifyContent: 'center', paddingVertical: 8, borderBottomWidth: 3 },
  caption: { textAlign: 'center' },
});
