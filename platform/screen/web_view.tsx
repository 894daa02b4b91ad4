import { WebView as NativeWebView } from 'react-native-webview';

export const WebView = ({ url }: { url: string; title: string }) => <NativeWebView source={{ uri: url }} />;
