import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

interface SectionProps {
  title?: string;
  /** Stands at the end of the title's line. */
  action?: ReactNode;
  children: ReactNode;
}

/** One part of the page of a retirement plan. */
export const Section = ({ title, action, children }: SectionProps) => (
  <View style={styles.section}>
    {title !== undefined && (
      <View style={styles.head}>
        <Copy text={title} color={VLColors.blue} fontSize={20} role="heading" />
        {action}
      </View>
    )}
    {children}
  </View>
);

/** A label and its value, with the mark of its colour where it has one. */
export const AccountItem = ({ label, value, color }: { label: string; value: string; color?: string }) => (
  <View accessible style={styles.item}>
    {color && <View style={[styles.mark, { backgroundColor: color }]} />}
    <Copy text={label} color={grey} fontSize={14} style={styles.label} />
    <Copy text={value} color={grey} fontSize={14} />
  </View>
);

export const grey = VLColors.neutralCool10;

const styles = StyleSheet.create({
  section: { padding: 16, gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  mark: { width: 8, height: 16 },
  label: { flex: 1 },
});
