import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLListDivider } from '../../../vostrell_ui/frame/list_divider';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { ScrollCollectionsFooter } from './scroll_collections_footer';

interface CollectionNoticeProps {
  pageName: string;
  onRefresh?(): void;
  /** What can be done all the same, at the top. */
  shortcuts?: ReactNode;
  children: ReactNode;
}

/** A collection with nothing to list: what it says instead, in the middle. */
export const CollectionNotice = ({ pageName, onRefresh, shortcuts, children }: CollectionNoticeProps) => (
  <DefaultPageScroll onRefresh={onRefresh}>
    {shortcuts}
    <View style={styles.notice}>{children}</View>
    <VLListDivider indent={0} />
    <ScrollCollectionsFooter pageName={pageName} />
  </DefaultPageScroll>
);

const styles = StyleSheet.create({ notice: { flexGrow: 1, justifyContent: 'center' } });
