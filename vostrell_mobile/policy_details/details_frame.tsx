/*
 * Lays out a policy page as a titled, scrolling body above a strip with the logo. Callers supply
 * the content and, if the page can be reloaded, a refresh handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { Icon } from '../../vostrell_ui/icons';
import { VLColors } from '../../vostrell_ui/theme/colors';

interface DetailsFrameProps {
  pageTitle: string;
  onRefresh?(): void;
  children: ReactNode;
}

/** A page that tells about a policy. */
export const DetailsFrame = ({ pageTitle, onRefresh, children }: DetailsFrameProps) => (
  <ActionView pageTitle={pageTitle} statusBarBrightness="dark" color={VLColors.blue} bottomBar={<LogoStrip />}>
    <DefaultPageScroll onRefresh={onRefresh} insets={styles.page}>
      {children}
    </DefaultPageScroll>
  </ActionView>
);

/**
 * The bottom inset replaces the padding of 10 when it is larger and is not added to it: an inset
 * of 34 gives 34, an inset of 0 gives 10.
 */
const LogoStrip = () => (
  <View style={[styles.strip, { paddingBottom: Math.max(10, useSafeAreaInsets().bottom) }]}>
    <Icon name="logo" color={VLColors.white} />
  </View>
);

const styles = StyleSheet.create({
  page: { paddingVertical: 10 },
  strip: { alignItems: 'center', paddingTop: 10, backgroundColor: VLColors.blue },
});
