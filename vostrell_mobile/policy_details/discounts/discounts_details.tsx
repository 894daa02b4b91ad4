/*
 * Shows one discount as a heading with its explanation below; the name is the sole input and
 * serves both as the title and as the key of the text that is looked up.
 */
import { StyleSheet, View } from 'react-native';
import { Copy } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { DetailsFrame } from '../details_frame';
import { getDiscountDescription } from './discount_descriptions';

export const DiscountsDetails = ({ name }: { name: string }) => (
  <DetailsFrame pageTitle="Discount Details">
    <View style={styles.texts}>
      <Copy text={name} color={VLColors.blue} fontSize={30} role="heading" />
      <Copy text={getDiscountDescription(name)} />
    </View>
  </DetailsFrame>
);

const styles = StyleSheet.create({ texts: { padding: 16, gap: 16 } });
