import { StyleSheet, Text, View } from 'react-native';

/** Stands alone: without its environment file the app knows no service, and nothing else of it works. */
export const NotConfigured = () => (
  <View style={styles.page}>
    <Text role="heading" style={styles.title}>
      Vostrell Mobile can’t start
    </Text>
    <Text style={styles.text}>
      Its environment file is missing or can’t be read. Please install the app again, or check assets/env.prod.yaml if
      you build it yourself.
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: 30, gap: 15, backgroundColor: 'white' },
  title: { fontSize: 24, fontWeight: '700', color: '#326295' },
  text: { fontSize: 16, lineHeight: 24, color: 'black' },
});
