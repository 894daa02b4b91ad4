import { hasAppleLook } from '../theme/apple_look';
import { VLColors } from '../theme/colors';
import { IconButton } from './icon_button';

/** Under the sign that the phone's own apps have for sharing. */
export const ShareButton = ({ onPressed }: { onPressed(): void }) => (
  <IconButton
    icon={hasAppleLook ? 'shareApple' : 'shareAndroid'}
    semanticLabel="Share"
    color={VLColors.white}
    onPressed={onPressed}
  />
);
