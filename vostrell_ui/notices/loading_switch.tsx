import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Loadable } from '../../base/bloc';
import { VLOutlineButton } from '../buttons/buttons';
import { ContentSpinner } from './content_spinner';
import { SystemDown } from './system_error';

interface LoadingSwitchProps<Data> {
  state: Loadable<Data>;
  onRetry(): void;
  /** Stands in place of the spinner. */
  placeholder?: ReactNode;
  /** Stands in place of `SystemDown`, above "Try again". */
  failure?: ReactNode;
  children(data: Data): ReactNode;
}

/** What has to be fetched: on its way, failed with a way to try again, or there. */
export function LoadingSwitch<Data>({ state, onRetry, placeholder, failure, children }: LoadingSwitchProps<Data>) {
  if (state.hasFailed) {
    return (
      <View style={styles.failed}>
        {failure ?? <SystemDown />}
        <View style={styles.retry}>
          <VLOutlineButton text="Try again" onPressed={() => onRetry()} />
        </View>
      </View>
    );
  }
  if (state.data === undefined) return placeholder ?? <ContentSpinner />;
  return children(state.data);
}

const styles = StyleSheet.create({ failed: { flexGrow: 1 }, retry: { padding: 20 } });
