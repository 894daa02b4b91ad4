/*
 * Wraps an expansion tile so that a section scrolls into view after it opens. Whether it is open
 * is decided by the owner, which passes the state in and is told of each toggle.
 */
import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useScrollIntoView } from '../../vostrell_ui/frame/page_scroll';
import { Icon, type IconName } from '../../vostrell_ui/icons';
import { AppExpansionTile, type Expansion } from '../../vostrell_ui/sections/expansion_tile';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';

interface Title {
  title: string;
  icon: IconName;
}

/** Milliseconds until the section that closes has made room. */
const settling = 250;

/** One section of a policy's details; it comes into view when it is opened. */
export function PolicyDetailsAccordion(props: Title & Expansion & { children: ReactNode }) {
  // The owner's callback is taken out of the rest, because tile is spread last below and would
  // otherwise put it back in place of toggle.
  const { title, icon, onExpansionChanged, ...tile } = props;
  const section = useRef<View>(null);
  const scrollIntoView = useScrollIntoView();
  const toggle = (isExpanded: boolean) => {
    onExpansionChanged(isExpanded);
    // Scrolling at once would aim at a position that still shifts while another section closes.
    // The ref is read when the timer fires, so it gives the view as it is then, or null after
    // unmounting.
    if (isExpanded) setTimeout(() => scrollIntoView(section.current), settling);
  };
  return (
    <View ref={section} style={styles.section}>
      <AppExpansionTile title={<AccordionTitle title={title} icon={icon} />} onExpansionChanged={toggle} {...tile} />
    </View>
  );
}

export const AccordionTitle = ({ title, icon }: Title) => (
  <View style={styles.row}>
    <Icon name={icon} size={32} color={VLColors.blue} />
    <Copy text={title} color={VLColors.blue} fontWeight="800" style={styles.title} />
  </View>
);

const styles = StyleSheet.create({
  section: { marginVertical: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1 },
});
