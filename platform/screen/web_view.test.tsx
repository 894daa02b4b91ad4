import { render, screen } from '@testing-library/react-native';

/** What the phone keeps of a website; a private view neither finds nor leaves anything there. */
const mockCookies: string[] = [];
jest.mock('react-native-webview', () => {
  const { Text } = jest.requireActual('react-native');
  return {
    WebView({ incognito }: { incognito?: boolean }) {
      const cookies = incognito ? [] : mockCookies;
      return <Text>{cookies.push('log-in') > 1 ? 'Welcome back' : 'Please log in'}</Text>;
    },
  };
});
const { WebView } = jest.requireActual<typeof import('./web_view')>('./web_view');

test('a log-in on the website ends with the page', () => {
  const open = () => render(<WebView url="https://vostrell.example" title="Website" />);
  open().unmount();
  open();
  expect(screen.getByText('Please log in')).toBeVisible();
});
