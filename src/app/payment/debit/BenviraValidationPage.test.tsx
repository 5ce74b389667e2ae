import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, logInAbove, renderApp } from '~/testing';

async function validate(token: string) {
  await fireEvent.changeText(await screen.findByLabelText('Número 1 do token'), token);
  await fireEvent.press(screen.getByRole('button', { name: 'Validar' }));
}

it('calls no token wrong that got no answer', async () => {
  const joaquim = { username: 'joaquim@exemplo.com', password: 'joaquim1' };
  await renderApp({ customer: joaquim, page: 'BenviraValidationPage' });
  await validate('111111');
  expect(await screen.findByText('Token inválido. Confira os números.')).toBeOnTheScreen();
  backend.misbehave({ operation: 'BenviraDebit', kind: 'lost', times: 3 });
  await validate('123456');
  expect(await screen.findByText('Não foi possível validar agora. Tente novamente.')).toBeOnTheScreen();
  expect(screen.queryByText('Token inválido. Confira os números.')).toBeNull();
});

it('says that a token was accepted, on the page that is there next', async () => {
  const joaquim = { username: 'joaquim@exemplo.com', password: 'joaquim1' };
  await renderApp({ customer: joaquim, page: 'BenviraValidationPage' });
  await validate('123456');
  expect(await screen.findByText('Desconto em folha validado!')).toBeOnTheScreen();
  expect(screen.queryByText('Digite o token')).toBeNull();
});

it('keeps the token for who has to log in again before it is validated', async () => {
  const joaquim = { username: 'joaquim@exemplo.com', password: 'joaquim1' };
  await renderApp({ customer: joaquim, page: 'BenviraValidationPage' });
  for (const operation of ['BenviraDebit', 'Relogin'])
    backend.misbehave({ operation, kind: 'expired-token' });
  await validate('123456');
  await waitFor(() => expect(Navigation.isOnTop('LoginPage')).toBe(true));
  // Whoever closes the login is asked again by the next tap.
  await act(async () => Navigation.pop());
  await fireEvent.press(screen.getByRole('button', { name: 'Validar' }));
  await logInAbove(joaquim);
  expect(screen.queryByText(/Token inválido|Não foi possível validar/)).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: 'Validar' }));
  expect(await screen.findByText('Desconto em folha validado!')).toBeOnTheScreen();
});
