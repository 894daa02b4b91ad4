import { View } from 'react-native';
import { VLOutlineButton } from '../../../vostrell_ui/buttons/buttons';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { launchURL } from '../links';

interface ButtonToWebpageProps {
  text: string;
  /** Where the button stands, for analytics. */
  pageName: string;
  url: string;
  width?: number;
  color?: string;
}

/** Opens a web page outside the app. */
export const ButtonToWebpage = ({ text, pageName, url, width = 350, color = VLColors.white }: ButtonToWebpageProps) => (
  <View style={{ width, maxWidth: '100%' }}>
    <VLOutlineButton
      text={text}
      color={color}
      onPressed={() => launchURL(url, { analyticsText: `Pressed ${text} button on ${pageName}` })}
    />
  </View>
);
