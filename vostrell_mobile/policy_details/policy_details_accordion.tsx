import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppExpansionTile, type Expansion } from '../../vostrell_ui/sections/expansion_tile';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';

interface Title {
  title: string;
  icon: ReactNode;
}

/** One section of a policy's details. */
export const PolicyDetailsAccordion = ({ title, icon, ...tile }: Title & Expansion & { children: ReactNode }) => (
  <View style={styles.section}>
    <AppExpansionTile title={<AccordionTitle title={title} icon={icon} />} {...tile} />
  </View>
);

export const AccordionTitle = ({ title, icon }: Title) => (
  <View style={styles.row}>
    {icon}
    <Copy text={title} color={VLColors.blue} fontWeight="800" style={styles.title} />
  </View>
);

const styles = StyleSheet.create({
  section: { marginVertical: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
