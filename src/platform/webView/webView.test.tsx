import { render } from '@testing-library/react-native';
import type { WebViewMessageEvent, WebViewProps } from 'react-native-webview';
import { WebView } from '.';

const mockView: { props?: WebViewProps } = {};
jest.mock('react-native-webview', () => ({
  WebView: (props: WebViewProps) => {
    mockView.props = props;
    return null;
  },
}));

test('only pages of the address that was opened are heard', () => {
  const heard: string[] = [];
  render(<WebView url="https://bank.test/connect?id=1" onMessage={(text) => heard.push(text)} />);
  const say = (url: string) =>
    mockView.props?.onMessage?.({ nativeEvent: { data: url, url } } as WebViewMessageEvent);
  const own = 'https://bank.test/next';
  for (const url of [own, 'https://bank.test.evil.test/', 'http://bank.test/', 'about:blank', '']) {
    say(url);
  }
  expect(heard).toEqual([own]);
});
