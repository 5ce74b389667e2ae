import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeLayer } from '@zq-bc/design-system';
import { AppState, Text } from 'react-native';
import { Localized } from '../texts';
import { commonTheme } from '../theme';
import { AppPageNavigationType, type PageProps, page } from '.';

const options = { name: 'CartPage', navigation: AppPageNavigationType.Stack } as const;
const CartPage = ({ route }: PageProps<'CartPage'>) => <Text>{`Produto ${route.params?.sku}`}</Text>;

const show = (entry: ReturnType<typeof page>) =>
  render(
    <ThemeLayer theme={commonTheme}>
      <entry.component route={{ key: 'cart', name: 'CartPage', params: { sku: '7' } }} />
    </ThemeLayer>,
  );

test('a page loads when it is first opened and is there at once the next time', async () => {
  const load = jest.fn(async () => CartPage);
  const entry = page(options, load);
  expect(entry.component.options).toBe(options);
  expect(load).not.toHaveBeenCalled();
  const first = await show(entry);
  expect(await screen.findByText('Produto 7')).toBeTruthy();
  await first.unmount();
  await show(entry);
  expect(screen.getByText('Produto 7')).toBeTruthy();
  expect(load).toHaveBeenCalledTimes(1);
});

test('a page that has been prepared is there at once', async () => {
  const prepare = jest.fn();
  const { component } = page(options, async () => Object.assign(CartPage, { prepare }));
  await component.prepare?.({ sku: '7' });
  expect(prepare).toHaveBeenCalledWith({ sku: '7' });
  await show({ component, options });
  expect(screen.getByText('Produto 7')).toBeTruthy();
});

test.each([
  ['when asked', (button: Parameters<typeof fireEvent.press>[0]) => fireEvent.press(button)],
  [
    'when the customer is back',
    () => act(async () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('active')),
  ],
])('a page that could not load is loaded again %s', async (_when, tryAgain) => {
  jest.spyOn(AppState, 'addEventListener');
  const load = jest.fn(async () => CartPage).mockRejectedValueOnce(new Error('no connection'));
  await show(page(options, load));
  await tryAgain(await screen.findByLabelText(Localized.strings.placeholder.error.button));
  expect(await screen.findByText('Produto 7')).toBeTruthy();
});
