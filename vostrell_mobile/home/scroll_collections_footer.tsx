import { StyleSheet, View } from 'react-native';
import { VostrellShield } from '../common/elements/vostrell_logo';
import { feedbackLink } from '../common/feedback_link';
import { settings } from '../settings';
import { ButtonToWebpage } from '../web_pages/button_to_webpage';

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
