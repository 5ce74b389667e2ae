/*
 * Drives the wheel with made-up scroll, press and accessibility events and checks which rows it
 * reports. No layout is involved: offsets are plain numbers, and a row is 40 high by default, so
 * offset 80 means row 2.
 */
import { act, fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { Wheel } from './Wheel';

const items = Array.from({ length: 24 }, (_, hour) => ({ label: `${hour} h` }));
const wheel = () => screen.getByLabelText('Horas');
const scrollTo = (y: number, event = 'scroll') =>
  fireEvent(
    // biome-ignore lint/style/noNonNullAssertion: the wheel is one
    screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]!,
    event,
    { nativeEvent: { contentOffset: { x: 0, y } } },
  );

async function draw(initialIndex?: number) {
  const onSelect = jest.fn();
  await renderInTheme(<Wheel {...{ items, initialIndex, onSelect }} accessibilityLabel="Horas" />);
  return onSelect;
}

test('the row in the middle counts at once, even if the end of the momentum is never told', async () => {
  const onSelect = await draw();
  // 318 / 40 = 7.95, which rounds to row 8.
  await scrollTo(318);
  expect(onSelect.mock.calls).toEqual([[8]]);
  expect(wheel()).toHaveAccessibilityValue({ text: '8 h' });

  // 5000 would be row 125; it is held to the last one, 23.
  await scrollTo(5000);
  expect(onSelect).toHaveBeenLastCalledWith(23);
});

test('rows that pass while the wheel turns to a pressed one are not meant', async () => {
  // A first index past the end starts the wheel at row 0.
  const onSelect = await draw(99);
  await userEvent.press(screen.getByText('2 h'));
  await scrollTo(40);
  await scrollTo(80);
  // Row 1 is passed over, and reaching row 2 doesn't report it again.
  expect(onSelect.mock.calls).toEqual([[2]]);

  await userEvent.press(screen.getByText('4 h'));
  // The drag drops the goal of row 4, so 120 / 40 = 3 counts.
  await scrollTo(120, 'scrollBeginDrag');
  await scrollTo(120);
  expect(onSelect).toHaveBeenLastCalledWith(3);
});

test('a screen reader turns it row by row and stops at the ends', async () => {
  const onSelect = await draw(22);
  const turn = (actionName: string) =>
    act(() => fireEvent(wheel(), 'accessibilityAction', { nativeEvent: { actionName } }));
  await turn('increment');
  // Already at the last row, so nothing is reported.
  await turn('increment');
  expect(onSelect.mock.calls).toEqual([[23]]);
  await turn('decrement');
  expect(wheel()).toHaveAccessibilityValue({ text: '22 h' });
});
