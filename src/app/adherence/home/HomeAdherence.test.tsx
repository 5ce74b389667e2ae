import { act, screen } from '@testing-library/react-native';
import { clock } from '@zq-bc/ports';
import { AppState } from 'react-native';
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

test('who comes back after days reads which doses are next by then, also without a connection', async () => {
  const at = (day: number, hour: number) => new Date(2031, 2, day, hour, 30);
  const now = jest.spyOn(clock, 'now').mockReturnValue(at(10, 6));
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
  await renderApp({ customer: benedita, page: 'HomeAdherence' });
  await screen.findByText('em uma hora', texts);

  backend.misbehave({ operation: 'member-medication', kind: 'lost' });
  now.mockReturnValue(at(20, 3));
  await act(async () => {
    for (const [, listener] of listen.mock.calls) listener('active');
  });
  expect(await screen.findByText('em 4 horas', texts)).toBeTruthy();
  expect(screen.queryByText('em uma hora', texts)).toBeNull();
  now.mockRestore();
});
