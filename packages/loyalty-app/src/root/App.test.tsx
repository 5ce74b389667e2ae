import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef } from '../core/navigation';
import { arriveAt, backend, caetano, host, openProgramme, pressBack, requests } from '../testing/programme';

const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

test('a member is greeted, sees their points, and goes back to the shop', async () => {
  await openProgramme();
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();
  expect(openScreens()).toEqual(['Home']);
  // The settings, too, are asked for in the member's name.
  expect(requests.map(({ asked }) => asked)).toContain('GET config');
  // The site of the banners is told nothing of the member.
  for (const { headers } of requests.filter(({ asked }) => !asked.includes('/files/'))) {
    expect(headers).toMatchObject({
      OriginApp: 'CT',
      channel: 'zolt-embedded',
      Authorization: expect.stringMatching(/^Bearer ./),
    });
  }

  await act(pressBack);
  expect(host.onGoBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['who has just asked to join', '22360679767', undefined, 'Recebemos seu pedido', 'Voltar para a loja'],
  ['whose token has run out', caetano, 401, 'Erro inesperado 😵', 'Entendi'],
  ['who comes during maintenance', caetano, 503, 'Estamos em manutenção', 'Voltar para a loja'],
])('%s reads so, and goes back to the shop', async (_, cpf, status, title, way) => {
  if (status) backend.misbehave({ operation: '/app/v3/zolt/members/', kind: 'http', status });
  await openProgramme(cpf);
  expect(await screen.findByText(title)).toBeOnTheScreen();
  await fireEvent.press(screen.getByText(way));
  expect(host.onGoBack).toHaveBeenCalledTimes(1);
});

test.each([
  ['could not be looked up', 500],
  ["is unknown on somebody else's page", 404],
])('who %s can try again', async (_, status) => {
  backend.misbehave({ operation: '/app/v3/zolt/members/', kind: 'http', status, times: 2 });
  await openProgramme();
  await fireEvent.press(await screen.findByText('Tentar novamente'));
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();
});

test('whose account has been stopped finds the numbers to call, and the way back', async () => {
  const member = backend.state.customers.find(({ user }) => user.cpf === caetano);
  Object.assign(member?.loyalty ?? {}, { isStopped: true });
  await openProgramme();
  await fireEvent.press(await screen.findByText('Ligar para a Zolt'));
  expect(await screen.findByText('Para capitais (Brasil)')).toBeOnTheScreen();
  await act(pressBack);
  await fireEvent.press(await screen.findByText('Voltar para a loja'));
  expect(host.onGoBack).toHaveBeenCalledTimes(1);
});

test('whose request with one tap was refused can register', async () => {
  await openProgramme('14142135651');
  expect(await screen.findByText('Continuar sem código')).toBeOnTheScreen();
});

test('what opens while the member is looked up stays, with the home beneath it', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/members/', kind: 'late', delay: 300 });
  backend.misbehave({ operation: '/app/v3/zolt/config', kind: 'http', status: 503 });
  await openProgramme();
  await waitFor(() => expect(openScreens()).toEqual(['Home', 'Maintenance']));
});

test('a notice opens the statement over what the member is doing, and back leads there', async () => {
  const below = await openProgramme();
  await act(async () => navigate('P2PPresentation'));
  const above = await openProgramme(caetano, 'Extract');
  await arriveAt('Extract');
  await above.unmount();
  expect(openScreens()).toEqual(['Home', 'P2PPresentation']);
  await act(pressBack);
  expect(openScreens()).toEqual(['Home']);
  await below.unmount();
});
