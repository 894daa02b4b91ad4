import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../vostrell_ui/icons';
import { Copy } from '../../../vostrell_ui/text/text';
import { settings } from '../../settings';
import { ButtonToWebpage } from '../elements/button_to_webpage';

/** Stands in place of a collection that the app cannot show for companies yet. */
export const WorkingOnIt = ({ pageName, url }: { pageName: string; url: string }) => (
  <View style={styles.content}>
    <View style={styles.title}>
      <Icon name="workingOnIt" size={50} />
      <Copy text="Working on it!" fontSize={30} role="heading" style={styles.heading} />
    </View>
    <Copy text={settings.commercialNotice} style={styles.explanation} />
    <ButtonToWebpage text={`Visit ${settings.web.name}`} url={url} width={200} pageName={pageName} />
  </View>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  title: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  heading: { flexShrink: 1 },
  explanation: { textAlign: 'center', marginTop: 20, marginBottom: 50, marginHorizontal: 15 },
});
