import { Pressable, StyleSheet } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { Reports } from '../../common/reports';
import { policiesPages } from '../pages';
import type { ReorderPoliciesButtonConfigData } from './reorder_config';

const colorNamed = (name: string | undefined, fallback: string) => VLColors.getColor(name ?? '') ?? fallback;

function goToReorderPage() {
  Reports.fireAnalyticsEvent('Reorder_policies', { parameters: { Button_Select: 'Reorder your policies' } });
  policiesPages.open('/reorderPolicyDisplayPage');
}

/** Leads to the page on which customers reorder their policies. */
export function ReorderButtonTile({ config }: { config: ReorderPoliciesButtonConfigData }) {
  const type = config.type?.toUpperCase();
  const colors = {
    borderColor: colorNamed(config.borderColor, VLColors.white),
    backgroundColor: colorNamed(config.bgColor, VLColors.transparent),
  };
  return (
    <Pressable
      role="button"
      onPress={goToReorderPage}
      style={type === 'TILE' ? styles.tile : [styles.button, type === 'BUTTON' && styles.close, colors]}
    >
      <Copy
        text={config.labelText ?? 'Reorder your policies'}
        color={colorNamed(config.textColor, VLColors.white)}
        style={styles.caption}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  tile: {
    minHeight: 50,
    justifyContent: 'center',
    backgroundColor: '#FFFFFF0D',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: VLColors.blue50,
  },
  button: { minHeight: 46, justifyContent: 'center', margin: 20, borderWidth: 1, borderRadius: 5 },
  close: { marginBottom: 0 },
  caption: { textAlign: 'center' },
});
