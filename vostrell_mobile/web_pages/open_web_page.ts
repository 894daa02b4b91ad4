import { Keyboard } from 'react-native';
import { navigator, page } from '../../base/navigator';
import { Argument } from '../../base/routes';
import { settings } from '../settings';
import type { WebPage } from './the_web_view';

/** Shows a web page inside the app; `screen` is its name in analytics. */
export const openWebPage = (screen: string, webPage: WebPage) =>
  void navigator.push(page('misc', new Argument('/theWebView', screen, webPage)));

export function openServiceAgreement() {
  Keyboard.dismiss();
  openWebPage('ESDDA', { title: 'Electronic Service Agreement', url: settings.web.electronicServiceAgreement });
}
