import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { navigate, navigationRef, startOver } from '../../core/navigation';
import {
  backend,
  caetano,
  openOwnApp,
  openProgramme,
  pressBack,
  requests,
  teodoro,
} from '../../testing/programme';
import { readPoints } from './typedPoints';

const pointsOf = (cpf: string) =>
  backend.state.customers.find(({ user }) => user.cpf === cpf)?.loyalty?.points;
const openScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
const sent = () => requests.filter(({ asked }) => asked === 'POST pointsTransfer');

async function typeCpf(cpf: string) {
  await fireEvent.changeText(await screen.findByLabelText('CPF'), cpf);
}

async function chooseReceiver(cpf = '316.227.766-31') {
  await openProgramme(caetano, 'P2PPresentation');
  await press('Enviar zolt');
  await typeCpf(cpf);
  await press('Confirmar e selecionar valor');
}

async function goToSummary(points: string) {
  await fireEvent.changeText(await screen.findByLabelText('Quantidade de zolt'), points);
  await press('Confirmar e ir para resumo');
}

test('points are sent once for two quick taps, and no way leads back to the summary', async () => {
  await chooseReceiver();
  await goToSummary('1250');
  expect(screen.getByText('Depois do envio: 11.230 zolt')).toBeOnTheScreen();
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransfer', kind: 'late', delay: 100 });
  const confirm = screen.getByRole('button', { name: 'Confirmar envio' });
  await fireEvent.press(confirm);
  await fireEvent.press(confirm);

  expect(await screen.findByText(/^T\. .* receberá 1\.250 zolt em até 48 horas\.$/)).toBeOnTheScreen();
  expect([sent().length, pointsOf(caetano), pointsOf(teodoro)]).toEqual([1, 11_230, 950 + 1250]);
  await act(pressBack);
  expect(openScreens()).toEqual(['Home']);
});

test('with the code that the programme asks for, the held transfer goes on', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  await chooseReceiver();
  await goToSummary('500');
  await press('Confirmar envio');
  await fireEvent.changeText(await screen.findByLabelText(/[Cc]ódigo/), '123456');
  await press('Finalizar');

  expect(await screen.findByText('zolt enviados com sucesso!')).toBeOnTheScreen();
  expect([sent().length, pointsOf(teodoro)]).toEqual([2, 1450]);
  expect(JSON.parse(String(sent()[1]?.body))).not.toHaveProperty('Dna');
});

test('a refused amount leads to another one, and the next summary begins without the refusal', async () => {
  await chooseReceiver();
  await goToSummary('6000');
  await press('Confirmar envio');
  expect(await screen.findByText('Você pode enviar até 5.000 zolt de cada vez.')).toBeOnTheScreen();
  await press('Tentar outro valor');
  await goToSummary('100');
  expect(screen.queryByText('Quantidade máxima atingida')).toBeNull();
  await press('Confirmar envio');
  expect(await screen.findByText('zolt enviados com sucesso!')).toBeOnTheScreen();
});

test('a transfer whose answers were lost is found out about by the next try', async () => {
  await chooseReceiver();
  await goToSummary('100');
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransfer', kind: 'cut', times: 2 });
  await press('Confirmar envio');
  expect(await screen.findByText(/só a confirmação se perdeu/)).toBeOnTheScreen();
  await press('Tentar novamente');
  await press('Confirmar envio');
  expect(await screen.findByText('zolt enviados com sucesso!')).toBeOnTheScreen();
  expect(pointsOf(teodoro)).toBe(1050);
});

/** A transfer of 100 points is made, and nobody says so. The next one to the same person waits for its confirmation. */
async function sendAgainAfterDoubt(points: string) {
  await chooseReceiver();
  await goToSummary('100');
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransfer', kind: 'cut', times: 2 });
  await press('Confirmar envio');
  await press('Voltar para o Início');
  await act(async () => navigate('P2PPresentation'));
  await press('Enviar zolt');
  await typeCpf('316.227.766-31');
  await press('Confirmar e selecionar valor');
  await goToSummary(points);
  await press('Confirmar envio');
}

test('who wants to send another amount after a transfer in doubt reads of that first, once', async () => {
  await sendAgainAfterDoubt('200');
  expect(
    await screen.findByText(/^Você tinha confirmado o envio de 100 zolt para esta pessoa/),
  ).toBeOnTheScreen();
  expect([sent().length, pointsOf(teodoro)]).toEqual([2, 1050]);
  await press('Enviar mais 200 zolt');
  expect(await screen.findByText('zolt enviados com sucesso!')).toBeOnTheScreen();
  expect([sent().length, pointsOf(teodoro)]).toEqual([3, 1250]);
});

test('who has left a transfer in doubt hears that it was made before they send the same again', async () => {
  await sendAgainAfterDoubt('100');
  expect(await screen.findByText('Este envio já foi feito')).toBeOnTheScreen();
  expect(pointsOf(teodoro)).toBe(1050);
  await press('Enviar mais uma vez');
  expect(await screen.findByText('zolt enviados com sucesso!')).toBeOnTheScreen();
  expect(pointsOf(teodoro)).toBe(1150);
});

test('a 503 says that the transfer may have been made', async () => {
  await chooseReceiver();
  await goToSummary('100');
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransfer', kind: 'http', status: 503 });
  await press('Confirmar envio');
  expect(await screen.findByText(/Não recebemos a confirmação do seu último pedido/)).toBeOnTheScreen();

  // What the home begins anew with is no longer held back for the transfer.
  await act(async () => startOver('KepCoinConversion'));
  expect(await screen.findByText('12.480 pts disponíveis')).toBeOnTheScreen();
});

test('a session that ends before the second try says that the first may have been made', async () => {
  await chooseReceiver();
  await goToSummary('100');
  const operation = '/app/v3/zolt/pointsTransfer';
  backend.misbehave({ operation, kind: 'cut' });
  backend.misbehave({ operation, kind: 'http', status: 401 });
  await press('Confirmar envio');
  expect(await screen.findByText(/Não recebemos a confirmação do seu último pedido/)).toBeOnTheScreen();
  expect(openScreens()?.at(-1)).toBe('ErrorStatus');
});

test.each([
  ["the programme's word", {}, 0],
  ["somebody else's", undefined, 1],
])('a session that is over by %s is no refusal', async (_, body, doubts) => {
  await openOwnApp('P2PContact');
  await typeCpf('316.227.766-31');
  await press('Confirmar e selecionar valor');
  await goToSummary('100');
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransfer', kind: 'http', status: 401, body });
  await press('Confirmar envio');
  expect(await screen.findByText('Sua sessão expirou')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryAllByText(/Não recebemos a confirmação/)).toHaveLength(doubts));
  await press('Continuar no modo anônimo');
  expect(await screen.findByText('Criar conta')).toBeOnTheScreen();
  expect(screen.queryByText(/Caetano/)).toBeNull();
  expect(pointsOf(teodoro)).toBe(950);
});

test.each([
  ['111.111.111-11', 'CPF inválido', 'Ir para confirmação'],
  ['271.828.182-05', 'O CPF precisará ser de outro usuário para seguir com o envio', 'Ir para confirmação'],
  ['529.982.247-25', 'O CPF digitado não existe.', 'Ir para confirmação'],
])('nothing can be sent to %s', async (cpf, message, button) => {
  await openProgramme(caetano, 'P2PContact');
  await typeCpf(cpf);
  if (message !== 'CPF inválido') await press('Confirmar e selecionar valor');
  expect(await screen.findByText(message)).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: button })).toBeDisabled();
});

test('a receiver who could not be looked up can be looked up again', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransferValidation/', kind: 'http', status: 500 });
  await chooseReceiver();
  expect(await screen.findByText('Não foi possível verificar o CPF. Tente novamente.')).toBeOnTheScreen();
  await press('Confirmar e selecionar valor');
  expect(await screen.findByText(/^Quantos zolt você quer enviar para T\. /)).toBeOnTheScreen();
});

test('who goes back during the look-up starts with an empty page', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransferValidation/', kind: 'late', delay: 200 });
  await chooseReceiver();
  await act(pressBack);
  await press('Enviar zolt');
  await act(() => new Promise(resolve => setTimeout(resolve, 300)));
  expect(openScreens()).toEqual(['P2PPresentation', 'P2PContact']);
  expect(screen.getByLabelText('CPF')).toHaveDisplayValue('');
});

test.each([
  ['1.250 zol', '1250', '125'],
  ['1.250 zolt5', '1250', '12505'],
  ['500', '', '500'],
  ['0', '', '0'],
  ['05', '0', '5'],
  [' zolt', '5', ''],
])('"%s" typed where %s stood means %s', (text, before, points) => {
  expect(readPoints(text, before)).toBe(points);
});

test('all points can be sent, and not one more', async () => {
  await chooseReceiver();
  const field = await screen.findByLabelText('Quantidade de zolt');
  await fireEvent.changeText(field, '12481');
  expect(screen.getByRole('button', { name: 'Continuar' })).toBeDisabled();
  expect(screen.getByText(/^O valor digitado é maior que o seu saldo/)).toBeOnTheScreen();
  await fireEvent.changeText(field, '12480');
  expect(screen.getByRole('button', { name: 'Confirmar e ir para resumo' })).toBeEnabled();
});
