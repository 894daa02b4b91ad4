import { StyleSheet, View } from 'react-native';
import { DateFormatter } from '../../base/date_formatter';
import { AlertBox } from '../../vostrell_ui/notices/alert_box';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';

/** From when the new address counts, and what to mind. */
export const AddressNotice = ({ effectiveDate, message }: { effectiveDate?: string; message: string }) => (
  <View style={styles.notice}>
    {!!effectiveDate && <Copy text={`These changes will be effective on ${DateFormatter.toUSDate(effectiveDate)}`} />}
    <AlertBox icon="info" color={VLColors.blue} message={message} />
  </View>
);

const styles = StyleSheet.create({ notice: { gap: 20 } });
