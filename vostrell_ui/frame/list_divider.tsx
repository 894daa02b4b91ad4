/*
 * Draws a line one unit high, inset equally at both ends.
 */
import { View } from 'react-native';
import { VLColors } from '../theme/colors';

export const VLListDivider = ({ indent }: { indent: number }) => (
  <View style={{ height: 1, marginHorizontal: indent, backgroundColor: VLColors.neutralCool2 }} />
);
