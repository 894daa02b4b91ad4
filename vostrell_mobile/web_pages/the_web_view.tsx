import { WebView } from '../../platform/screen/web_view';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { VLColors } from '../../vostrell_ui/theme/colors';

export interface WebPage {
  title: string;
  url: string;
}

/** A web page inside the app. */
export const TheWebView = ({ title, url }: WebPage) => (
  <ActionView pageTitle={title} statusBarBrightness="light" color={VLColors.blue} progress={100}>
    <WebView url={url} title={title} />
  </ActionView>
);
