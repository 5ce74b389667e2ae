import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { PushNotificationService } from '~/app/core/push';
import { backend, renderApp } from '~/testing';

const stack = () => Navigation.ref?.getRootState()?.routes.map(({ name }) => name);
const asked = (name: string) => backend.operations.filter(operation => operation.name === name).length;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));

const open = (username: string, password: string) =>
  renderApp({ customer: { username, password }, page: 'OneClickPage' });

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

it('sends one request for who accepts the terms, and shows there what came of it', async () => {
  await open('lia@exemplo.com', 'lia12345');
  await press('Concluir cadastro');
  expect(asked('UpdateZoltOneClick')).toBe(0);
  await press('Li e aceito os termos do programa.');
  await press('Concluir cadastro');
  await press('Entendi');
  expect([asked('UpdateZoltOneClick'), stack()]).toEqual([1, ['BottomBar']]);
});

it.each([
  ['caetano@exemplo.com', 'caetano123', 'HomePageZolt'],
  ['noemi@exemplo.com', 'noemi123', 'ZoltModalPage'],
])('leads %s to where they belong', async (username, password, page) => {
  await open(username, password);
  await waitFor(() => expect(stack()).toEqual(['BottomBar', page]));
});

it('invites nobody while the programme has not said how they stand', async () => {
  backend.misbehave({ operation: 'NewCheckZoltFlag', kind: 'error', times: 5 });
  await open('caetano@exemplo.com', 'caetano123');
  expect(await screen.findByLabelText('Tentar novamente')).toBeTruthy();
  expect(screen.queryByText('Concluir cadastro')).toBeNull();

  backend.state.misbehaviours.length = 0;
  await act(async () => Navigation.push('CartPage'));
  await act(async () => Navigation.pop());
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'HomePageZolt']));
});

it('opts in again after a failure, and goes on in the programme', async () => {
  await open('noemi@exemplo.com', 'noemi123');
  backend.misbehave({ operation: 'UpdateZoltFlag', kind: 'error' });
  await press('Quero participar');
  await waitFor(() => expect(asked('UpdateZoltFlag')).toBe(1));
  await press('Quero participar');
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'EmbeddedZolt']));
});

it('leads who was refused into the programme, which can ask for more', async () => {
  await open('benedita@exemplo.com', 'benedita1');
  await press('Tentar novamente');
  await waitFor(() => expect(stack()).toEqual(['BottomBar', 'EmbeddedZolt']));
});

it('shows what a notification tells', async () => {
  await renderApp({ customer: { username: 'lia@exemplo.com', password: 'lia12345' } });
  const data = { url: 'home/zolt/one-click/error' };
  await act(async () => Container.get(PushNotificationService).handleNotificationOpened({ data }));
  expect(await screen.findByText('Ligar para a central')).toBeTruthy();
});
