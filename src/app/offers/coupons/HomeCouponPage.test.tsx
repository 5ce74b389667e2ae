import { fireEvent, screen } from '@testing-library/react-native';
import { backend, logInAbove, renderApp } from '~/testing';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };

test('who adds no code is told to type one', async () => {
  await renderApp({ customer, page: 'Meus Cupons' });
  await fireEvent.press(await screen.findByRole('button', { name: 'Adicionar' }));
  await screen.findByText('Digite o código');
});

test('a coupon is activated once its customer has logged in again', async () => {
  await renderApp({ customer, page: 'Meus Cupons' });
  const activate = async () =>
    fireEvent.press(await screen.findByRole('button', { name: /^Ativar cupom: 15%/ }));
  for (const operation of ['NewActivateCoupon', 'Relogin'])
    backend.misbehave({ operation, kind: 'expired-token' });
  await activate();
  await logInAbove(customer);
  await activate();
  await screen.findByText('Cupom ativado!');
});
