import { fireEvent, screen } from '@testing-library/react-native';
import { renderApp } from '~/testing';

const customer = { username: 'marina@exemplo.com', password: 'marina123' };

test('who adds no code is told to type one', async () => {
  await renderApp({ customer, page: 'Meus Cupons' });
  await fireEvent.press(await screen.findByRole('button', { name: 'Adicionar' }));
  await screen.findByText('Digite o código');
});
