import { WebView as NativeWebView } from 'react-native-webview';

/** Each opening begins without cookies: a log-in on the website would outlast the customer's session in the app. */
export const WebView = ({ url }: { url: string; title: string }) => <NativeWebView incognito source={{ uri: url }} />;
