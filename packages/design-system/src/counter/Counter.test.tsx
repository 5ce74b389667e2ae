import { screen, userEvent } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { Counter, type CounterProps } from './Counter';

const named: CounterProps = {
  valueTestID: 'quantity',
  decreaseButtonProps: { accessibilityLabel: 'Diminuir' },
  increaseButtonProps: { accessibilityLabel: 'Aumentar' },
};
const more = () => screen.getByRole('button', { name: 'Aumentar' });

test('a counter of its own counts, and tells in order', async () => {
  const told: unknown[] = [];
  const tell = (name: string) => (value: unknown) => told.push([name, value]);
  await renderInTheme(
    <Counter
      {...named}
      initialValue={3}
      onChangeValue={tell('change')}
      onIncrease={tell('increase')}
      increaseButtonProps={{ accessibilityLabel: 'Aumentar', onPress: () => told.push('press') }}
    />,
  );
  await userEvent.press(more());
  expect(screen.getByTestId('quantity')).toHaveTextContent('4');
  expect(told).toEqual([['change', 4], ['increase', 4], 'press']);
});

test('a driven counter reports the step but waits for its caller', async () => {
  const onChangeValue = jest.fn();
  const { rerender } = await renderInTheme(<Counter {...named} value={2} onChangeValue={onChangeValue} />);
  await userEvent.press(more());
  expect(onChangeValue).toHaveBeenCalledWith(3, expect.anything());
  expect(screen.getByTestId('quantity')).toHaveTextContent('2');

  await rerender(<Counter {...named} value={3} />);
  expect(screen.getByTestId('quantity')).toHaveTextContent('3');
});

test.each<[string, CounterProps, { less: boolean; more: boolean; number: boolean }]>([
  ['at 0', {}, { less: false, more: true, number: true }],
  ['below 0', { value: -1 }, { less: true, more: true, number: true }],
  ['loading', { value: 2, loading: true }, { less: false, more: false, number: false }],
  [
    'loading and disabled',
    { value: 2, loading: true, disabled: true },
    { less: false, more: false, number: true },
  ],
  [
    'with null for a record',
    { value: 2, decreaseButtonProps: null },
    { less: true, more: true, number: true },
  ],
])('%s', async (_, props, expected) => {
  await renderInTheme(<Counter {...named} {...props} />);
  const [minus, plus] = screen.getAllByRole('button');
  expect(minus?.props.accessibilityState?.disabled ?? false).toBe(!expected.less);
  expect(plus?.props.accessibilityState?.disabled ?? false).toBe(!expected.more);
  expect(screen.queryByTestId('quantity') !== null).toBe(expected.number);
});
