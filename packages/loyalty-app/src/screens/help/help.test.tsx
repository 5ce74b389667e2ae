import { act, fireEvent, screen } from '@testing-library/react-native';
import { useImperativeHandle } from 'react';
import { Text } from 'react-native';
import { navigate } from '../../core/navigation';
import type { WebViewProps } from '../../platform';
import { arriveAt, backend, caetano, lendTestPlatform, openProgramme } from '../../testing/programme';
import { freshAddress } from './WebViewPage';

const reload = jest.fn();
const shown: { current?: WebViewProps } = {};

function FakeWebView(props: WebViewProps) {
  useImperativeHandle(props.ref, () => ({ postMessage() {}, reload }));
  shown.current = props;
  return <Text>{'uri' in props.source ? props.source.uri : ''}</Text>;
}

beforeEach(() => {
  reload.mockClear();
  lendTestPlatform({ WebView: FakeWebView });
});

const tell = (title: string, loading = false) =>
  act(async () => shown.current?.onNavigationStateChange?.({ title, loading }));
const wait = (time: number) => act(async () => new Promise(resolve => setTimeout(resolve, time)));

test.each([
  ['https://zolt.example/page', 'https://zolt.example/page?7'],
  ['https://zolt.example/page?id=7', 'https://zolt.example/page?id=7&7'],
  ['https://zolt.example/page?id=7&timestamp=', 'https://zolt.example/page?id=7&timestamp=?7'],
])('%s opens afresh', (uri, expected) => {
  expect(freshAddress(uri, 7)).toBe(expected);
});

test("a question opens its answer in the member's name, without a token, and stops behind other screens", async () => {
  await openProgramme(caetano, 'HelpZolt');
  await fireEvent.press(await screen.findByText('Como faço para usar PagZolt?'));
  const page = await screen.findByText(
    /page=answers&id=239&member=27182818205&OriginApp=CT&Entrada=Embedded/,
  );
  expect(page).not.toHaveTextContent(/token/);

  await act(async () => navigate('SupportPhone'));
  await arriveAt('SupportPhone');
  expect(screen.queryByText(/page=answers/, { includeHiddenElements: true })).toBeNull();
  await act(async () => navigate('WebView'));
  expect(await screen.findByText(/page=answers/)).toBeOnTheScreen();
});

test('a page without a title is loaded once more', async () => {
  await openProgramme(caetano, 'WebView', { uri: 'https://zolt.example', titlePage: 'Ajuda' });
  await screen.findByText(/zolt\.example/);
  await tell('', true);
  await tell('Ajuda');
  await wait(250);
  expect(reload).not.toHaveBeenCalled();
  await tell('');
  await tell('');
  await wait(250);
  await tell('');
  await wait(250);
  expect(reload).toHaveBeenCalledTimes(1);
});

test('a page that can’t be loaded offers another try', async () => {
  await openProgramme(caetano, 'WebView', { uri: 'https://zolt.example', titlePage: 'Ajuda' });
  await screen.findByText(/zolt\.example/);
  await act(async () => shown.current?.onError?.());
  await fireEvent.press(screen.getByText('Tentar novamente'));
  expect(await screen.findByText(/zolt\.example/)).toBeOnTheScreen();
});

test('without the address of the help centre nobody ends on a page of the app itself', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/config', kind: 'http', status: 500 });
  await openProgramme(caetano, 'HelpZolt');
  await fireEvent.press(await screen.findByText('Como faço para usar PagZolt?'));
  await arriveAt('ErrorStatus');
});
