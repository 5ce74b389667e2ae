import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { LocalDataSource } from '~/app/core/storage';
import { ZivoProvider } from '~/app/offers';
import { backend } from '~/testing';
import { logInAbove, renderApp } from '~/testing/renderApp';

afterEach(() => jest.useRealTimers());

test('says that an offer has ended, and leaves the others to be activated', async () => {
  await renderApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  await Container.get(LocalDataSource).set('hideZivoOnboardAlert', true);
  await act(async () => Navigation.navigate('offer'));
  await screen.findByLabelText(/^Ativar oferta: Whey/);

  const offers = Container.get(ZivoProvider);
  await act(async () =>
    offers.setState(({ zivoSectionsFormated }) => ({
      zivoSectionsFormated: zivoSectionsFormated.map(section => ({
        ...section,
        data: section.data.map(row => ({
          ...row,
          items: row.items.map(zivo => ({ ...zivo, endDate: '01/01/2020' })),
        })),
      })),
    })),
  );
  expect(screen.queryByLabelText(/^Ativar oferta/)).toBeNull();
  await fireEvent.press(screen.getByLabelText(/^Encerrada: Whey/));
  await screen.findByText('Não foi possível ativar');
  expect(offers.state.fetch.loading).toBe(false);
  expect(offers.state.activatedZivo).toEqual([]);
});

test('an offer is activated once its customer, whose session had ended, has logged in again', async () => {
  const lia = { username: 'lia@exemplo.com', password: 'lia12345' };
  await renderApp({ customer: lia });
  await Container.get(LocalDataSource).set('hideZivoOnboardAlert', true);
  await act(async () => Navigation.navigate('offer'));
  const activate = async () => fireEvent.press(await screen.findByLabelText(/^Ativar oferta: Whey/));
  backend.misbehave({ operation: 'activate-zivo', kind: 'expired-token' });
  backend.misbehave({ operation: 'relogin', kind: 'expired-token' });
  await activate();
  await logInAbove(lia);
  await activate();
  await waitFor(() => expect(Container.get(ZivoProvider).state.activatedZivo).toHaveLength(1));
});

test('a tap on an offer’s picture is told, and does what the card does', async () => {
  await renderApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  await Container.get(LocalDataSource).set('hideZivoOnboardAlert', true);
  await act(async () => Navigation.navigate('offer'));
  await screen.findByLabelText(/^Ativar oferta: Whey/);
  await fireEvent.press(screen.getAllByTestId('offer-picture')[0] as never);
  await waitFor(() => expect(backend.operations.map(({ name }) => name)).toContain('ActivateZivo'));
  const reported = () =>
    (backend.state.events.get('analytics') as { name: string }[]).map(({ name }) => name);
  await waitFor(() => expect(reported()).toContain('ofertas_imagem'));
});

test('an offer ends on a page that was opened before, and can’t be chosen there any more', async () => {
  jest.useFakeTimers({
    now: new Date('2027-01-05T23:50:00'),
    advanceTimers: true,
    doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'],
  });
  await renderApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  await Container.get(LocalDataSource).set('hideZivoOnboardAlert', true);
  await act(async () => Navigation.navigate('offer'));
  await screen.findByLabelText('Ativar oferta: Mamãe e Bebê');

  jest.setSystemTime(new Date('2027-01-07T00:10:00'));
  await act(async () => jest.advanceTimersByTime(60_000));
  expect(screen.getByLabelText('Encerrada: Mamãe e Bebê')).toBeOnTheScreen();
  expect(screen.getByLabelText(/^Ativar oferta: Whey/)).toBeOnTheScreen();
});
