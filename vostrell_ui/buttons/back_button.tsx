import { navigator } from '../../base/navigator';
import { IconButton } from './icon_button';

export const VLBackButton = ({ color }: { color: string }) => (
  <IconButton icon="back" semanticLabel="Back" color={color} style={{ marginLeft: 10 }} onPressed={navigator.back} />
);
