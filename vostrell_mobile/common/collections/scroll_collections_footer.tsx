import { StyleSheet, View } from 'react-native';
import { settings } from '../../settings';
import { ButtonToWebpage } from '../elements/button_to_webpage';
import { VostrellShield } from '../elements/vostrell_logo';
import { feedbackLink } from '../feedback_link';

/** Closes each collection of the signed-in home. */
export const ScrollCollectionsFooter = ({ pageName }: { pageName: string }) => (
  <View style={styles.footer}>
    <ButtonToWebpage text="Feedback" url={feedbackLink()} pageName={pageName} />
    <ButtonToWebpage text="Vostrell FAQ" url={settings.web.faq} pageName={pageName} />
    <VostrellShield height={65} />
  </View>
);

const styles = StyleSheet.create({
  footer: { alignItems: 'center', gap: 15, paddingVertical: 20, paddingHorizontal: 20 },
});
