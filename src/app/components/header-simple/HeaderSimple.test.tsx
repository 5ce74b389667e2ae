import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { Navigation, type NavigationRef } from '~/app/core/navigation';
import { AppPageNavigationType, type TopBarOptions } from '~/app/core/page';
import { renderComponent } from '~/testing/renderComponent';
import { HeaderSimple } from './HeaderSimple';

const options = { name: 'CartPage', navigation: AppPageNavigationType.Stack };
const page = Object.assign(() => null, { options });
const calls = jest.fn();
const canGoBack = jest.fn();

beforeEach(() => {
  calls.mockClear();
  canGoBack.mockReturnValue(true);
  Navigation.ref = { canGoBack } as unknown as NavigationRef;
  for (const name of ['close', 'popToRoot', 'replace', 'push'] as const) {
    jest.spyOn(Navigation, name).mockImplementation((...given: unknown[]) => calls(name, ...given));
  }
});

const draw = (own: TopBarOptions, ofRoute?: TopBarOptions, title?: string) =>
  renderComponent(
    <HeaderSimple
      navigation={{ goBack: () => calls('goBack') }}
      route={{ key: 'CartPage-1', params: { topBar: ofRoute } }}
      options={{ title }}
      headerOptions={own}
      pageComponent={page}
      onPressCart={() => calls('onPressCart')}
    />,
  );
const labels = () =>
  screen.queryAllByRole('button').map(button => button.props.accessibilityLabel ?? 'texto');

test.each<[string, TopBarOptions, string[]]>([
  ['nothing more', {}, ['Voltar']],
  ['a close button', { rightButtons: [{ id: 'close', icon: 'icon.atomic.close' }] }, ['Fechar']],
  [
    'a clear button and a cart',
    { isVisibleCartButton: true, rightButtons: [{ id: 'clear' }] },
    ['Voltar', 'texto'],
  ],
  ['no left area', { hideBackButton: true, leftButtons: [{ id: 'x' }] }, []],
  ['a button of its own', { leftButtons: [{ id: 'x', leftAccessibilityLabel: 'Filtrar' }] }, ['Filtrar']],
])('a page with %s', async (_, topBar, expected) => {
  await draw(topBar);
  expect(labels()).toEqual(expected);
});

test.each<[string, TopBarOptions, TopBarOptions, string | undefined, string | undefined]>([
  [
    'the route’s title',
    { isVisibleCartButton: true },
    { title: { text: 'Analgésicos' } },
    undefined,
    'Analgésicos',
  ],
  ['the page’s own title first', {}, { title: { text: 'Outro' } }, 'Sucesso', 'Sucesso'],
  [
    'nothing when the route hides it',
    { title: { text: 'Cesta' } },
    { isVisible: false },
    undefined,
    undefined,
  ],
])('shows %s', async (_, own, ofRoute, title, shown) => {
  await draw(own, ofRoute, title);
  expect(screen.queryAllByText(/./).map(text => text.props.children)).toEqual(shown ? [shown] : []);
});

test('back closes the page, does what the page wants instead, or leads to the tab bar', async () => {
  const onTapTrailedEvent = () => calls('own');
  const { unmount } = await draw({});
  await fireEvent.press(screen.getByLabelText('Voltar'));
  await unmount();
  await draw({ onTapTrailedEvent });
  await fireEvent.press(screen.getByLabelText('Voltar'));
  canGoBack.mockReturnValue(false);
  await fireEvent.press(screen.getByLabelText('Voltar'));
  expect(calls.mock.calls).toEqual([['close', 'CartPage-1'], ['own'], ['replace', 'BottomBar']]);
});

test('a button of the page learns which page it stands on', async () => {
  await draw({ rightButtons: [{ id: 'close', icon: 'icon.atomic.close', onTap: Navigation.close }] });
  await fireEvent.press(screen.getByLabelText('Fechar'));
  expect(calls.mock.calls).toEqual([['close', 'CartPage-1']]);
});

test('the cart opens before the page hears of it', async () => {
  await draw({ rightButtons: [{ id: 'cart' }] });
  await fireEvent.press(screen.getAllByRole('button').at(-1) as never);
  expect(calls.mock.calls).toEqual([['push', 'CartPage'], ['onPressCart']]);
});

test.each([
  ['the brand’s colour', false],
  ['the page’s own colour when it is inverted', true],
])('the bar has %s', async (_, backgroundIsInverted) => {
  await draw({ background: { color: '#FFD9EC' }, backgroundIsInverted });
  const { backgroundColor } = StyleSheet.flatten(screen.root?.props.style);
  expect(backgroundColor === '#FFD9EC').toBe(backgroundIsInverted);
});
