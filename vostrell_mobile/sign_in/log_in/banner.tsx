import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { remoteConfig } from '../../../platform/outside_services/remote_config';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';

/** A notice that the insurer can put on the sign-in page. */
export function Banner() {
  const [message] = useState(readMessage);
  return message ? (
    <View role="status" style={styles.banner}>
      <Icon name="warning" color={amber} size={28} />
      <Copy text={message} color={amber} fontWeight="700" style={styles.message} />
    </View>
  ) : null;
}

/** Whatever the configuration holds, it never disturbs the page. */
function readMessage(): string | undefined {
  try {
    const { message, enabled } = JSON.parse(remoteConfig.getString('banner_message'));
    return enabled === true && typeof message === 'string' ? message : undefined;
  } catch {
    return undefined;
  }
}

const amber = '#8A5300';
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: amber,
    backgroundColor: '#FFF8E1',
  },
  message: { flex: 1 },
});
