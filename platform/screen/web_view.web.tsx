/**
 * Shows the website in a frame without a border.
 */
export const WebView = ({ url, title }: { url: string; title: string }) => (
  <iframe src={url} title={title} style={{ flex: 1, border: 'none' }} />
);
