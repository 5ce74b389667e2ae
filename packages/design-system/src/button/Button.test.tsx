import { fireEvent, screen, userEvent } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { convertRGBToRGBA } from '../theme/colors';
import { BRAND_TOKENS as tokens } from '../tokens/tokenSets';
import { ActionMenu } from './ActionMenu';
import { Button, type ButtonProps } from './Button';
import { getContainerBG, getInnerContentColor, getRefreshColor } from './buttonColors';
import { getNotificationBGIconName } from './notificationGlyphs';

test('a press reaches the caller, unless the button is disabled or loads', async () => {
  const user = userEvent.setup();
  const onPress = jest.fn();
  const { rerender } = await renderInTheme(<Button label="Comprar" onPress={onPress} />);
  const button = () => screen.getByRole('button', { name: 'Comprar' });
  await user.press(button());
  expect(onPress).toHaveBeenCalledTimes(1);

  for (const state of [{ disabled: true }, { loading: true }]) {
    await rerender(<Button label="Comprar" onPress={onPress} {...state} />);
    expect(button()).toBeDisabled();
    await user.press(button());
  }
  expect(button()).toBeBusy();
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('touches are told while they last', async () => {
  const onPressIn = jest.fn();
  const onPressOut = jest.fn();
  await renderInTheme(<Button label="Comprar" onPressIn={onPressIn} onPressOut={onPressOut} />);
  await fireEvent(screen.getByRole('button'), 'pressIn', 'touch');
  expect(onPressIn).toHaveBeenCalledWith('touch');
  await fireEvent(screen.getByRole('button'), 'pressOut', 'touch');
  expect(onPressOut).toHaveBeenCalledWith('touch');
});

test('icon-only styles show no label but keep its name for screen readers', async () => {
  await renderInTheme(<Button styleType="icon-only" iconName="zqicon-edit" label="Editar" />);
  expect(screen.queryByText('Editar', { includeHiddenElements: true })).toBeNull();
  expect(screen.getByRole('button', { name: 'Editar' })).toBeOnTheScreen();
});

test.each<[NonNullable<ButtonProps['styleType']>, Record<string, string>]>([
  [
    'primary',
    {
      rest: tokens.colorBrand500,
      pressed: tokens.colorBrand900,
      disabled: tokens.colorBackground400,
      label: '#FFFFFF',
    },
  ],
  [
    'ghost',
    {
      rest: 'transparent',
      pressed: convertRGBToRGBA(tokens.colorBrand500, tokens.opacityLevelWeakest),
      disabled: 'transparent',
      label: tokens.colorBrand900,
    },
  ],
  [
    'black',
    {
      rest: tokens.colorBackgroundBlack,
      pressed: tokens.colorBackgroundDarker,
      disabled: convertRGBToRGBA(tokens.colorBackground400, 0.48),
      label: '#FFFFFF',
    },
  ],
  [
    'white-ghost',
    {
      rest: 'transparent',
      pressed: convertRGBToRGBA(tokens.colorBackgroundBlack, 0.2),
      disabled: 'transparent',
      label: tokens.colorContent900,
    },
  ],
])('colours of "%s"', (styleType, { rest, pressed, disabled, label }) => {
  expect(getContainerBG(tokens)[styleType]).toEqual({ enabled: rest, disabled });
  expect(getContainerBG(tokens, true)[styleType]).toEqual({ enabled: pressed, disabled });
  expect(getInnerContentColor(tokens, true)[styleType].enabled).toBe(label);
});

test('spinners of the quiet icons and the white family differ from their labels', () => {
  const spinner = getRefreshColor(tokens);
  expect(spinner['secondary-icon-only']).toBe(tokens.colorHighlight500);
  expect(spinner['white-ghost']).toBe(tokens.colorBackgroundWhite);
});

test('the badge of a notice widens with the flag; mail has none', () => {
  expect(getNotificationBGIconName(true).basket).toBe('zqicon-basket-multicolor-plus');
  expect(getNotificationBGIconName(false).mail).toBeUndefined();
});

test.each([
  [1, 0],
  [3, 2],
])('an action menu of %i groups has %i dividers', async (groups, dividers) => {
  const list = Array.from({ length: groups }, (_, index) => [{ label: `Ação ${index}` }]);
  await renderInTheme(<ActionMenu list={list} withDivider />);
  expect(screen.queryAllByRole('separator')).toHaveLength(dividers);
});
