import { StyleSheet } from 'react-native';
import { Copy } from '../../vostrell_ui/text/text';

/** The words before the questions of a page. */
export const Introduction = ({ text }: { text: string }) => <Copy text={text} style={styles.text} />;

const styles = StyleSheet.create({ text: { marginBottom: 30 } });
