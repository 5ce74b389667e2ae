import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, type AlertButton, Linking, Platform } from 'react-native';
import { Container } from '~/app/core/container';
import * as graphql from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { PushNotificationUseCase } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { WebViewProps } from '~/platform/WebView';
import { renderComponent } from '~/testing/renderComponent';
import { WebViewPage } from './WebViewPage';

const mockPostMessage = jest.fn();
let mockShown: WebViewProps | undefined;
jest.mock('~/platform/WebView', () => ({
  WebView({ ref, ...props }: { ref: { current: unknown } }) {
    ref.current = { postMessage: mockPostMessage };
    mockShown = props as WebViewProps;
    return null;
  },
}));
const mockPdf = jest.fn();
jest.mock('~/platform/pdf', () => ({
  PdfView({ uri }: { uri: string }) {
    mockPdf(uri);
    return null;
  },
}));
jest.mock('~/app/core/graphql', () => ({ ...jest.requireActual('~/app/core/graphql'), query: jest.fn() }));

const query = graphql.query as jest.Mock;
const benvira = 'benvira_faq_calmitov.html';

beforeEach(() => {
  jest.useFakeTimers();
  jest.restoreAllMocks();
  Localized.setHtmls('calmitov');
  mockShown = undefined;
  mockPostMessage.mockClear();
  mockPdf.mockClear();
  query.mockReset().mockResolvedValue(undefined);
});

const open = (params: object) =>
  renderComponent(<WebViewPage route={{ key: 'WebViewPage-1', name: 'WebViewPage', params }} />);
const settleQuery = (hook: 'onSuccess' | 'onError') =>
  act(async () => {
    query.mock.calls[0][2][hook]();
    jest.runAllTimers();
  });
const send = (message: string, url = 'about:blank') =>
  act(async () => mockShown?.onMessage?.({ nativeEvent: { data: message, url } } as never));

test('a page on the web shows at once and refuses embedded pictures', async () => {
  await open({ url: 'https://lab.example/bula' });
  expect(query).not.toHaveBeenCalled();
  expect(mockShown?.source).toEqual({ uri: 'https://lab.example/bula' });
  const mayLoad = (url: string) => mockShown?.onShouldStartLoadWithRequest?.({ url } as never);
  expect([mayLoad('https://lab.example/2'), mayLoad('data:image/png;base64,')]).toEqual([true, false]);
});

test('a page that can’t be loaded offers another try', async () => {
  await open({ url: 'https://lab.example/bula' });
  await act(async () => mockShown?.onError?.({} as never));
  mockShown = undefined;
  await fireEvent.press(screen.getByRole('button', { name: 'Tentar novamente' }));
  expect(mockShown).toMatchObject({ source: { uri: 'https://lab.example/bula' } });
});

test.each([
  ['android', 'https://banco.example/boleto.PDF?id=1', true],
  ['android', 'https://banco.example/boleto?file=1.pdf', false],
  ['ios', 'https://banco.example/boleto.pdf', false],
] as const)('on %s, %s needs the app’s own viewer: %s', async (os, url, isNeeded) => {
  jest.replaceProperty(Platform, 'OS', os);
  await open({ url });
  expect(mockPdf.mock.calls).toEqual(isNeeded ? [[url]] : []);
  expect(mockShown?.source).toEqual(isNeeded ? undefined : { uri: url });
});

test.each(['onSuccess', 'onError'] as const)(
  'a local page shows after %s and opens at its section',
  async hook => {
    await open({ html: benvira, faqSection: 'benvira#05' });
    expect(query).toHaveBeenCalledWith('terms-and-policy', { name: benvira }, expect.anything());
    expect(mockShown).toBeUndefined();
    await settleQuery(hook);
    expect(mockShown?.source).toEqual({ html: expect.stringContaining('id="benvira#05"') });
    mockShown?.onLoadEnd?.({} as never);
    mockShown?.onLoadEnd?.({} as never);
    expect(mockPostMessage.mock.calls).toEqual([['benvira#05'], ['benvira#05']]);
  },
);

describe('messages', () => {
  const opened = jest.fn();
  beforeEach(() => {
    opened.mockClear();
    jest.spyOn(Linking, 'openURL').mockImplementation(async url => opened(url));
    jest.spyOn(Navigation, 'showModal').mockImplementation((...call) => opened(...call));
    jest.spyOn(Alert, 'alert').mockImplementation(title => opened(title));
  });

  test.each([
    ['openPage;stores', ['StoreListPage', { isModal: true, showDisclaimer: false }]],
    ['openUrl;https://lab.example', ['https://lab.example']],
    ['openBenviraStore', [Localized.strings.benvira.app.iosStoreURL]],
    ['removeAccount;alert', ['Exclusão de Conta']],
    ['openUrl;https://lab.example;x', undefined],
    ['openPage;home', undefined],
    ['', undefined],
  ])('"%s" of a local page', async (message, expected) => {
    await open({ html: benvira });
    await settleQuery('onError');
    await send(message);
    expect(opened.mock.calls).toEqual(expected ? [expected] : []);
  });

  test('Android names no address of a local page', async () => {
    await open({ html: benvira });
    await settleQuery('onError');
    await send('removeAccount;alert', 'null');
    expect(opened).toHaveBeenCalledWith('Exclusão de Conta');
  });

  test('pages that are not the app’s own ask for nothing', async () => {
    await open({ url: 'https://lab.example' });
    await send('removeAccount;alert', 'https://lab.example');
    await send('removeAccount;alert');
    await open({ html: benvira });
    await settleQuery('onError');
    await send('removeAccount;alert', 'https://followed.example');
    expect(opened).not.toHaveBeenCalled();
  });
});

test('an account is removed after a yes: the device is forgotten, the customer logged out and led home', async () => {
  const steps: string[] = [];
  jest.spyOn(Navigation, 'watchTop').mockReturnValue(() => true);
  jest.spyOn(Navigation, 'popToRoot').mockImplementation(() => void steps.push('home'));
  Container.set(UserProvider, {
    removeAccount: async (done: () => Promise<void>) => {
      steps.push('removed');
      await done();
    },
    logout: async (...how: boolean[]) => steps.push(`logout ${how}`),
  } as unknown as UserProvider);
  Container.set(PushNotificationUseCase, {
    disassociateDevice: async () => steps.push('device'),
  } as unknown as PushNotificationUseCase);
  let buttons: AlertButton[] = [];
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, given = []) => {
    buttons = given;
  });
  await open({ html: benvira });
  await settleQuery('onError');
  await send('removeAccount;alert');
  jest.advanceTimersByTime(1000);
  await act(async () => buttons.find(({ text }) => text === 'Cancel')?.onPress?.());
  expect(steps).toEqual([]);
  await act(async () => buttons.find(({ text }) => text === 'OK')?.onPress?.());
  expect(steps).toEqual(['removed', 'device', 'logout false,true', 'home']);
});
