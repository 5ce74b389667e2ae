import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { Button, type ButtonProps } from './Button';
import { Link } from './Link';
import { waveOf } from './Loading';
import { ProgressIndicator } from './ProgressIndicator';
import { renderInKit } from './testing/renderInKit';
import { ValuePx } from './theme';

test.each<[ButtonProps, object]>([
  [{ style: { backgroundColor: 'green' }, disabled: true }, { backgroundColor: '#E5E5EA' }],
  [{ buttonBackgroundColor: 'primaryLight', loading: true }, { backgroundColor: '#97DCFF' }],
  [
    { cancelButton: true, small: true },
    { minHeight: ValuePx(30), borderColor: '#C7C7CC' },
  ],
])('a button with %j', async (props, style) => {
  const onPress = jest.fn();
  await renderInKit(<Button {...props} text="Trocar" onPress={onPress} />);
  const button = screen.getByRole('button');
  expect(button).toHaveStyle(style);
  await userEvent.press(button);
  expect(onPress).toHaveBeenCalledTimes(props.disabled || props.loading ? 0 : 1);
});

test('a link is pressed once, by a touch as it begins and by what sends no touch', async () => {
  const onPress = jest.fn();
  await renderInKit(<Link text="Regulamento" onPress={onPress} />);
  const link = screen.getByRole('link');
  // A screen reader.
  await fireEvent(link, 'click', {});
  expect(onPress).toHaveBeenCalledTimes(1);
  await userEvent.press(link);
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('each stick is at full length in its turn, and its wave begins anew without a jump', () => {
  const waves = [0, 1, 2, 3, 4].map(waveOf);
  expect(waves.map(wave => wave.findIndex(factor => factor < 1e-9))).toEqual([38, 53, 68, 8, 23]);
  expect(waves.map(wave => wave.at(-1))).toEqual(waves.map(([first]) => first));
  expect(waves[0]?.[0]).toBe(1);
});

test('nothing moves any more once the waiting is over', async () => {
  jest.useFakeTimers();
  const { rerender } = await renderInKit(<ProgressIndicator indeterminate />);
  expect(jest.getTimerCount()).toBeGreaterThan(0);
  await rerender(<ProgressIndicator values={{ current: 1, total: 4 }} />);
  jest.advanceTimersByTime(100);
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
