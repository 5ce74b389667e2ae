import { act, screen } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };

const texts = { includeHiddenElements: true };

test('who has not joined the programme is invited, but not when nobody could tell', async () => {
  backend.misbehave({ operation: 'adherence-customer', kind: 'error' });
  await renderApp({ customer: marina, page: 'HomeAdherence' });
  expect(await screen.findByText('Você ainda não cadastrou tratamentos.')).toBeVisible();

  await act(async () => Navigation.pop());
  await act(async () => Navigation.push('HomeAdherence'));
  await screen.findByText('Começar', texts);
  expect(screen.queryByText('Novo tratamento', texts)).toBeNull();
});
