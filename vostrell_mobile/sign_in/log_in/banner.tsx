import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { remoteSetting, whenRemoteSettingsRefreshed } from '../../common/remote_setting';

/** A notice that the insurer can put on the sign-in page. */
export function Banner() {
  const [message, setMessage] = useState(readMessage);
  useEffect(() => void whenRemoteSettingsRefreshed().then(() => setMessage(readMessage())), []);
  return message ? (
    <View role="status" style={styles.banner}>
      <Icon name="warning" color={amber} size={28} />
      <Copy text={message} color={amber} fontWeight="700" style={styles.message} />
    </View>
  ) : null;
}

const readMessage = () =>
  remoteSetting<string | undefined>('banner_message', ({ message, enabled }) =>
    enabled === true && typeof message === 'string' ? message : undefined,
  );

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
