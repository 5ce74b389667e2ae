import { act } from '@testing-library/react-native';
import { Linking } from 'react-native';
import type { WebViewProps } from 'react-native-webview';
import { renderComponent } from '~/testing/renderComponent';
import { openBrowserTab } from './browserTab';
import { WebView } from './WebView';

jest.mock('./browserTab', () => ({ openBrowserTab: jest.fn(async () => {}) }));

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

const nothing = { browser: [], phone: [], page: [] };
test.each([
  ['https://lab.example/termos', { ...nothing, browser: [['https://lab.example/termos']] }],
  ['blob:https://lab.example/1', { ...nothing, page: [['location.assign("blob:https://lab.example/1")']] }],
  ['tel:08001234567', { ...nothing, phone: [['tel:08001234567']] }],
  ['', nothing],
  ['about:blank', nothing],
  ['javascript:alert()', nothing],
])('a link to "%s" that asks for a new window', async (targetUrl, expected) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
  await renderComponent(<WebView source={{ uri: 'https://lab.example' }} />);
  mockShown.onOpenWindow?.({ nativeEvent: { targetUrl } } as never);
  const { calls: browser } = jest.mocked(openBrowserTab).mock;
  expect({ browser, phone: openURL.mock.calls, page: mockInject.mock.calls }).toEqual(expected);
});
