import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, screen } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { ZivoType } from '~/app/core/enums';
import { AuthProvider } from '~/app/core/session';
import { startApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { ZivoCard } from './ZivoCard';
import { ZivoItem } from './ZivoItem';

const product = { name: 'Alerzina', code: '27_1', imgUrl: 'https://loja.example/alerzina.png' };

beforeEach(() => startApp());

test('a gift and an envelope tell what is inside only once they are open', async () => {
  const gift = { product, description: 'Um presente espera por você' };
  const { rerender } = await renderComponent(<ZivoCard.GiftProduct {...gift} />);
  expect(screen.queryByText('Alerzina')).toBeNull();
  await rerender(<ZivoCard.GiftProduct {...gift} activated />);
  expect(screen.getByText('Alerzina')).toBeOnTheScreen();

  const envelope = { value: 'R$ 20,00', description: 'Abra', activatedDescription: 'Você ganhou' };
  await rerender(<ZivoCard.GiftValue {...envelope} />);
  expect(screen.queryByText('R$ 20,00')).toBeNull();
  await rerender(<ZivoCard.GiftValue {...envelope} activated />);
  expect(screen.getByText('R$ 20,00')).toBeOnTheScreen();
});

test('of two products a tap tells which one', async () => {
  const onItemTap = jest.fn();
  const second = { ...product, name: 'Dorvilan', code: '27_2' };
  await renderComponent(
    <ZivoCard.TwoProducts title2="+" product={product} product2={second} onItemTap={onItemTap} />,
  );
  await fireEvent.press(screen.getByLabelText('Dorvilan'));
  expect(onItemTap).toHaveBeenCalledWith({ name: 'Dorvilan', code: '27_2', index: 1 });
});

test.each([
  ['an offer with a card is chosen by a tap beside its button', ZivoType.ITEM_PORCENTAGEM, 1],
  ['an offer that has no card can not be chosen', ZivoType.GANHOU_VALOR, 0],
])('%s', async (_, type, times) => {
  const logIn = jest.spyOn(Container.get(AuthProvider), 'navigateToLogin').mockImplementation();
  await renderComponent(
    <NavigationContainer>
      <ZivoItem zivo={{ code: '27_1', type }} />
    </NavigationContainer>,
  );
  await fireEvent.press(screen.root as never);
  expect(logIn).toHaveBeenCalledTimes(times);
});
