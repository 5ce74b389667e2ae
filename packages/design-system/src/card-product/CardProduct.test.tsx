import { screen, userEvent } from '@testing-library/react-native';
import { renderInTheme } from '../testing/renderInTheme';
import { CardProduct } from './CardProduct';

test('a tile measures the device itself, whatever width its caller gives', async () => {
  await renderInTheme(<CardProduct testID="tile" deviceWidth={320} />);
  expect(screen.getByTestId('tile')).toHaveStyle({ minHeight: 420, minWidth: 160 });
});

test('its parts show as asked', async () => {
  const product = {
    buttonProps: { label: 'Comprar' },
    price: 'R$ 10,00',
    tagProps: { colorType: 'brand', label: 'Oferta' },
  } as const;
  const { rerender } = await renderInTheme(<CardProduct {...product} />);
  expect(screen.getByText('R$ 10,00')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Comprar' })).toBeOnTheScreen();
  expect(screen.queryByText('Oferta')).toBeNull();

  await rerender(<CardProduct {...product} showAction={false} showPurchaseInformation={false} showTag />);
  expect(screen.queryByText('R$ 10,00')).toBeNull();
  expect(screen.queryByRole('button', { name: 'Comprar' })).toBeNull();
  expect(screen.getByText('Oferta')).toBeOnTheScreen();
});

test('screen readers reach the product, the heart and the button one by one', async () => {
  const onPress = jest.fn();
  const buy = jest.fn();
  await renderInTheme(
    <CardProduct
      name="Vitamina C"
      testID="tile"
      onPress={onPress}
      buttonProps={{ label: 'Comprar', onPress: buy }}
    />,
  );
  expect(screen.getByTestId('tile')).toHaveProp('accessible', false);
  await userEvent.press(screen.getByRole('switch', { name: 'Favoritar' }));
  await userEvent.press(screen.getByRole('button', { name: 'Comprar' }));
  expect(buy).toHaveBeenCalledTimes(1);
  expect(onPress).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('link', { name: 'Vitamina C' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
