import { StyleSheet } from 'react-native';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

export const ClaimsUpdates = () => (
  <ActionView pageTitle="Updates" color={VLColors.teal} statusBarBrightness="dark">
    <DefaultPageScroll insets={styles.page}>
      <Copy text="Claim Received" fontSize={30} role="heading" />
      <Copy text="April 11" fontSize={14} />
    </DefaultPageScroll>
  </ActionView>
);

const styles = StyleSheet.create({ page: { padding: 20, gap: 5 } });
