import { StyleSheet, View } from 'react-native';
import { Copy, HelperText } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';

const row = (title: string | undefined, subtitle: string | undefined, fontSize: number) => (
  <View style={styles.row}>
    {title !== undefined && <Copy text={title} color={VLColors.blue} fontSize={fontSize} />}
    {subtitle !== undefined && <HelperText text={subtitle} />}
  </View>
);

/** Ready-made rows of the detail pages. */
export const Textify = {
  bodyStyleData: (title?: string, subtitle?: string) => row(title, subtitle, 20),
  headerStyleData: (title?: string, subtitle?: string) => row(title, subtitle, 24),
  bigHeaderStyleData: (title?: string) => row(title, 'Policy number', 30),
  biggerHeaderStyleData: (title?: string) => row(title, 'Policy number', 36),
  helperText: (text: string) => <HelperText text={text} />,
  copyText: (text: string) => <Copy text={text} color={VLColors.blue} fontSize={30} />,
};

const styles = StyleSheet.create({ row: { paddingVertical: 8, paddingHorizontal: 16, gap: 4 } });
