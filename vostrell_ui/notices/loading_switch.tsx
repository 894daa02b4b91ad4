import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLOutlineButton } from '../buttons/buttons';
import { ContentSpinner } from './content_spinner';
import { SystemDown } from './system_error';

interface LoadingSwitchProps<Content> {
  /** Undefined while it is on its way. */
  content: Content | undefined;
  hasFailed: boolean;
  onRetry(): void;
  /** Stands in place of the spinner. */
  placeholder?: ReactNode;
  /** Stands in place of `SystemDown`, above "Try again". */
  failure?: ReactNode;
  children(content: Content): ReactNode;
}

/** What has to be fetched: on its way, failed with a way to try again, or there. */
export function LoadingSwitch<Content>(props: LoadingSwitchProps<Content>) {
  const { content, hasFailed, onRetry, placeholder, failure, children } = props;
  if (hasFailed) {
    return (
      <View style={styles.failed}>
        {failure ?? <SystemDown />}
        <View style={styles.retry}>
          <VLOutlineButton text="Try again" onPressed={() => onRetry()} />
        </View>
      </View>
    );
  }
  if (content === undefined) return placeholder ?? <ContentSpinner />;
  return children(content);
}

const styles = StyleSheet.create({ failed: { flexGrow: 1 }, retry: { padding: 20 } });
