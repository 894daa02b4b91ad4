import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLListDivider } from '../../vostrell_ui/frame/list_divider';
import { Icon, type IconName } from '../../vostrell_ui/icons';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';

interface SectionProps {
  title: string;
  icon?: IconName;
  /** What a screen reader calls an icon that says more than the title. */
  iconLabel?: string;
  children: ReactNode;
}

/** A block of settings under its heading, with a rule below. */
export const Section = ({ title, icon, iconLabel, children }: SectionProps) => (
  <>
    <View style={styles.section}>
      <View style={styles.heading}>
        {icon && <NamedGlyph icon={icon} label={iconLabel} />}
        <Copy text={title} fontSize={20} fontWeight="600" color={VLColors.blue} role="heading" style={styles.title} />
      </View>
      {children}
    </View>
    <VLListDivider indent={20} />
  </>
);

const NamedGlyph = ({ icon, label }: { icon: IconName; label?: string }) => (
  <View role={label ? 'img' : undefined} accessible={label !== undefined} aria-label={label}>
    <Icon name={icon} size={28} />
  </View>
);

const styles = StyleSheet.create({
  section: { padding: 20, gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
