import { act } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { renderComponent } from '~/testing/renderComponent';
import { WebView } from './WebView';

const mockReload = jest.fn();
const mockInject = jest.fn();
const mockMounted = jest.fn();
let mockShown: WebViewProps;
jest.mock('react-native-webview', () => {
  const { useEffect, useImperativeHandle } = jest.requireActual('react');
  return {
    WebView({ ref, ...props }: WebViewProps & { ref: never }) {
      mockShown = props;
      useEffect(() => mockMounted(), []);
      useImperativeHandle(ref, () => ({ reload: mockReload, injectJavaScript: mockInject }));
      return null;
    },
  };
});

beforeEach(() => jest.clearAllMocks());

test.each([
  ['Android', 'onRenderProcessGone', { uri: 'https://lab.example' }, { reloads: 0, mounts: 2 }],
  ['an iPhone', 'onContentProcessDidTerminate', { uri: 'https://lab.example' }, { reloads: 1, mounts: 1 }],
  [
    'an iPhone, without an address',
    'onContentProcessDidTerminate',
    { html: 'oi' },
    { reloads: 0, mounts: 2 },
  ],
] as const)('a page whose process the system took begins anew on %s', async (_, event, source, expected) => {
  await renderComponent(<WebView source={source} />);
  await act(async () => mockShown[event]?.({} as never));
  expect({ reloads: mockReload.mock.calls.length, mounts: mockMounted.mock.calls.length }).toEqual(expected);
});

test('a link that asks for a new window opens in the same page on Android', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await renderComponent(<WebView source={{ uri: 'https://lab.example' }} />);
  for (const targetUrl of ['javascript:alert()', 'https://lab.example/termos'])
    mockShown.onOpenWindow?.({ nativeEvent: { targetUrl } } as never);
  expect(mockInject.mock.calls).toEqual([['location.assign("https://lab.example/termos")']]);
});
