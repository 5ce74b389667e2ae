import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { navigate, navigationRef } from '../../core/navigation';
import { backend, caetano, host, openProgramme, pressBack, startOwnApp } from '../../testing/programme';

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const press = (text: string) => fireEvent.press(screen.getByText(text));

/** Opens a screen above the member's home. */
async function open(name: string, params?: object) {
  await openProgramme();
  await waitFor(() => expect(openScreens()).toEqual(['Home']));
  await act(async () => navigate(name, params));
}

test('a stopped flow leads on as it says: the arrow back, the button and the back key onwards', async () => {
  const redirect = jest.fn();
  const goBack = jest.fn();
  await open('ErrorStatus', { headerVisible: true, subtitle: null, redirect, goBack });
  expect(await screen.findByText(/^Estamos com instabilidade/)).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Voltar'));
  expect([goBack.mock.calls.length, redirect.mock.calls.length]).toEqual([1, 0]);
  await press('Entendi');
  await act(pressBack);
  expect([goBack.mock.calls.length, redirect.mock.calls.length]).toEqual([1, 2]);
  expect(host.onGoBack).not.toHaveBeenCalled();
});

test('what has failed is tried again where it was, or left for the start', async () => {
  await open('GenericError', { title: 'Ops! Algo deu errado' });
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  expect(openScreens()).toEqual(['Home']);

  const goStart = jest.fn();
  await act(async () => navigate('GenericError', { goStart }));
  await fireEvent.press(await screen.findByText('Voltar para o Início'));
  expect(goStart).toHaveBeenCalledTimes(1);
});

function watchAppState() {
  const listeners: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    listeners.push(listener as (state: AppStateStatus) => void);
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  return () =>
    act(async () => {
      for (const state of ['background', 'active'] as const) for (const tell of listeners) tell(state);
    });
}

test('a visitor goes on too, once the programme answers again', async () => {
  const comeBack = watchAppState();
  await startOwnApp();
  await act(async () => navigate('Maintenance'));
  backend.misbehave({ operation: '/public/v3/zolt/config', kind: 'http', status: 503 });
  await comeBack();
  expect(openScreens()).toContain('Maintenance');
  await comeBack();
  await waitFor(() => expect(openScreens()).toEqual(['Home']));
});

test('who waits goes on by itself', async () => {
  const repeat = jest.spyOn(globalThis, 'setInterval');
  await startOwnApp();
  await act(async () => navigate('Maintenance'));
  const lookAgain = repeat.mock.calls.find(([, interval]) => interval === 30_000)?.[0];
  repeat.mockRestore();
  await act(async () => lookAgain?.());
  await waitFor(() => expect(openScreens()).toEqual(['Home']));
});

test('whoever comes back after the maintenance goes on at the home', async () => {
  const comeBack = watchAppState();
  const maintenance = { operation: `/app/v3/zolt/members/${caetano}`, kind: 'http', status: 503 } as const;
  backend.misbehave({ ...maintenance, times: 3 });
  await openProgramme();
  expect(await screen.findByText(/em manutenção$/)).toBeOnTheScreen();
  await comeBack();
  expect(openScreens()).toContain('Maintenance');
  await comeBack();
  await waitFor(() => expect(openScreens()).toEqual(['Home']));
});
