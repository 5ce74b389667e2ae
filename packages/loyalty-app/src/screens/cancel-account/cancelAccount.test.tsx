import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '../../core/navigation';
import { backend, openOwnApp, pressBack, requests } from '../../testing/programme';

const openScreen = () => navigationRef.getCurrentRoute()?.name;
const press = async (text: string) => fireEvent.press(await screen.findByText(text));
const sentTo = (path: string) =>
  requests.filter(({ asked }) => asked === `POST ${path}`).map(({ body }) => JSON.parse(String(body)));

async function beginCancelling() {
  await openOwnApp('CancelAccountWarning');
  expect(await screen.findByText('Você possui 12.480 zolt')).toBeOnTheScreen();
  await press('Continuar');
  await press('Outros');
  await fireEvent.changeText(screen.getByLabelText('Descreva o motivo'), 'Vou morar fora');
}

const typeCode = async (code: string) => {
  await fireEvent.changeText(await screen.findByLabelText('Código de 6 dígitos'), code);
  await press('Confirmar');
};

test('a member says why they leave, confirms it by code, and cannot go back into it', async () => {
  await beginCancelling();
  await press('Excesso de comunicações');
  expect(screen.queryByLabelText('Descreva o motivo')).toBeNull();
  await press('Continuar');
  await press('Continuar');
  await typeCode('000000');
  expect(await screen.findByText('O código está incorreto')).toBeOnTheScreen();
  expect(sentTo('incident')).toEqual([]);
  await typeCode('123456');
  expect(await screen.findByText(/^Sua solicitação 2026-\d+ foi enviada com sucesso!/)).toBeOnTheScreen();
  expect(sentTo('incident')).toEqual([
    expect.objectContaining({ ThreadText: 'Excesso de comunicações', ProductId: 119 }),
  ]);
  expect(requests.find(({ asked }) => asked.endsWith('solicit2fa'))?.headers.OriginApp).toBe('WHATSAPP');
  await act(pressBack);
  expect(openScreen()).toBe('HomePage');
});

test('a code that could not be sent is asked for again, and a lost incident is not opened twice', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/members/solicit2fa', kind: 'http', status: 500 });
  backend.misbehave({ operation: '/app/v3/zolt/incident', kind: 'cut' });
  backend.misbehave({ operation: '/app/v3/zolt/incident', kind: 'http', status: 200, body: { ok: true } });
  await beginCancelling();
  await press('Continuar');
  await press('Continuar');
  await press('Tentar novamente');
  await typeCode('123456');
  expect(await screen.findByText(/pode ter sido registrada/)).toBeOnTheScreen();
  await press('Tentar novamente');
  const first = await screen.findByText(/^Sua solicitação/);
  expect(first).toBeOnTheScreen();
  const ids = requests
    .filter(({ asked }) => asked === 'POST incident')
    .map(({ headers }) => headers.requestId);
  expect(ids).toEqual([expect.any(String), ids[0], ids[0]]);
});

test('whoever opens the help while the code is checked keeps the account', async () => {
  await beginCancelling();
  await press('Continuar');
  await press('Continuar');
  let openHelp = () => {};
  const isHelpOpen = new Promise<void>(resolve => {
    openHelp = resolve;
  });
  const { fetch } = backend;
  jest.spyOn(backend, 'fetch').mockImplementation(async (url, ...rest) => {
    const answer = await fetch(url, ...rest);
    if (String(url).includes('validate2fa')) await isHelpOpen;
    return answer;
  });
  await typeCode('123456');
  await press('Preciso de ajuda');
  openHelp();
  await act(() => new Promise(resolve => setTimeout(resolve, 200)));
  expect(sentTo('incident')).toEqual([]);
  await act(pressBack);
  await press('Confirmar');
  expect(await screen.findByText(/^Sua solicitação/)).toBeOnTheScreen();
});
