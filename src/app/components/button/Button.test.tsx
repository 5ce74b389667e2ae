import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { calmiquorTheme, calmitovTheme, commonTheme } from '~/app/core/theme';
import { renderComponent } from '~/testing/renderComponent';
import { Button } from '.';
import { getBackgroundColor, getBorderColor, getTextColor } from './buttonColors';

afterEach(() => jest.useRealTimers());

test('a double tap acts once, also when the button was drawn anew between the taps', async () => {
  jest.useFakeTimers();
  const onTap = jest.fn();
  const button = (text: string) => (
    <Button.Primary text={text} debounce={500} onTap={onTap} accessibilityLabel="Pagar" />
  );
  const { rerender } = await renderComponent(button('Pagar'));
  const press = () => fireEvent.press(screen.getByLabelText('Pagar'));
  await press();
  jest.advanceTimersByTime(300);
  await rerender(button('Pagando'));
  await press();
  jest.advanceTimersByTime(400);
  await press();
  jest.advanceTimersByTime(10_000);
  expect(onTap).toHaveBeenCalledTimes(1);
  await press();
  expect(onTap).toHaveBeenCalledTimes(2);
});

test('a loading button takes no press and keeps its colour', async () => {
  const onTap = jest.fn();
  await renderComponent(<Button.Primary text="Salvar" loading onTap={onTap} testID="save" />);
  await fireEvent.press(screen.getByTestId('save'));
  expect(onTap).not.toHaveBeenCalled();
  expect(StyleSheet.flatten(screen.getByTestId('save').props.style).backgroundColor).toBe(
    calmitovTheme.color.primary,
  );
});

test('the colours that differ by brand and state', () => {
  const outlined = { type: 'primary', outlined: true };
  expect(getBackgroundColor(calmitovTheme, outlined)).toBe(calmitovTheme.color.white);
  expect(getBackgroundColor(calmiquorTheme, outlined)).toBe(calmiquorTheme.color.primary);
  expect(getTextColor(calmitovTheme, { ...outlined, disabled: true })).toBe(calmitovTheme.color.gray);
  expect(getTextColor(calmitovTheme, { type: 'BuyPickupCancel', disabled: true })).toBe(
    calmitovTheme.color.white,
  );
  expect(getBorderColor(calmitovTheme, { type: 'primary', disabled: true })).toBe(
    calmitovTheme.color.disabled,
  );
  expect(getBorderColor(commonTheme, { type: 'primary', disabled: true })).toBe(commonTheme.color.primary);
});
