import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { NetworkStatusProvider } from '~/app/core/graphql';
import { LocalDataSource } from '~/app/core/storage';
import { backend, renderApp } from '~/testing';
import { renderComponent } from '~/testing/renderComponent';
import { type Accelerator, sortAccelerators } from './accelerators';
import { ButtonMission } from './ButtonMission';
import { CardMissions } from './CardMissions';
import { ZoltHomeAcceleratorCarousel } from './ZoltHomeAcceleratorCarousel';
// Loaded here, so that no test waits for the page's code.
import './HomePageZolt';

const caetano = { username: 'caetano@exemplo.com', password: 'caetano123' };
const open = (customer = caetano) => renderApp({ customer, page: 'HomePageZolt' });
const seen = () => Container.get(LocalDataSource).get('missionStore-visible');

beforeEach(() => void jest.spyOn(console, 'log').mockImplementation());

test('missions done since the last visit are reported, and the last of them celebrated once', async () => {
  const sendEvent = jest.spyOn(AnalyticsService.prototype, 'sendEvent').mockClear();
  const member = backend.state.customers.find(({ user }) => user.email === caetano.username);
  Object.assign(member?.loyalty ?? {}, { missions: { isStarted: true, spent: 200 } });
  await open();
  expect(await screen.findByText('12.480')).toBeOnTheScreen();
  expect(await screen.findByText('Você completou a missão 2!')).toBeOnTheScreen();
  await waitFor(async () => expect(await seen()).toEqual([true, true]));
  const labels = sendEvent.mock.calls.flatMap(
    ([, event]) => (event as { eventLabel?: string })?.eventLabel ?? [],
  );
  const concluded = labels.filter(label => label.startsWith('concluida_'));
  expect(concluded).toEqual([
    expect.stringMatching(/^concluida_1_[a-z]{3}\d\d$/),
    expect.stringMatching(/^concluida_2_/),
  ]);
  await fireEvent.press(screen.getByRole('button', { name: 'Entendi' }));
  expect(screen.queryByText('Você completou a missão 2!')).toBeNull();
});

async function pressRetries() {
  for (let part = 0; part < 3; part++) {
    const [retry] = screen.getAllByText('Tentar novamente');
    if (retry) await fireEvent.press(retry);
  }
}

async function comeOnline() {
  const network = Container.get(NetworkStatusProvider);
  await act(async () => network.setState({ hasInternetConnection: false }));
  await act(async () => network.setState({ hasInternetConnection: true }));
}

test.each([
  ['can be asked again', pressRetries],
  ['is asked again online', comeOnline],
])('each part that fails says so and %s', async (_, again) => {
  backend.misbehave({ operation: 'GetZoltMissions', kind: 'http' });
  backend.misbehave({ operation: 'GetZoltNewAccelerators', kind: 'http' });
  backend.misbehave({ operation: '/app/v3/zolt/members', kind: 'http', status: 500 });
  await open();
  for (const text of [/carregar seu saldo/, /carregar suas missões/, /carregar as promoções/]) {
    expect(await screen.findByText(text)).toBeOnTheScreen();
  }
  await again();
  expect(await screen.findByText('12.480')).toBeOnTheScreen();
  expect(await screen.findByText(/^Começar missões de/)).toBeOnTheScreen();
  expect(await screen.findByText('Vitaminas')).toBeOnTheScreen();
});

test('who is no member gets to finish the registration, and has no missions', async () => {
  await open({ username: 'lia@exemplo.com', password: 'lia12345' });
  expect(await screen.findByText('Completar cadastro')).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText('Missões do mês')).toBeNull());
});

test('the first accelerator without an id comes first', () => {
  const list = ['A', null, 'C', null].map(id => ({ id }) as unknown as Accelerator);
  expect(sortAccelerators(list).map(({ id }) => id)).toEqual([null, 'A', 'C', null]);
  expect(sortAccelerators(list.slice(2, 3))).toEqual([{ id: 'C' }]);
});

test.each([
  ['enabled', 0, 'Último dia para completar as missões'],
  ['enabled', 1, 'Falta 1 dia para completar as missões'],
  ['enabled', 5, 'Faltam 5 dias para completar as missões'],
  ['concluded', 0, 'Novas missões amanhã!'],
  ['concluded', 1, 'Novas missões em 1 dia!'],
  ['concluded', 5, 'Novas missões em 5 dias!'],
] as const)('missions that are %s, %i days before their end', async (status, days, text) => {
  await renderComponent(
    <ButtonMission status={status} days={days} month="maio" loading={false} onPress={() => {}} />,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  ['disabled', 'Ganhe + 300 pontos', 'Compre + R$ 120,00 na farmácia', 'Complete a missão anterior'],
  ['enabled', 'Ganhe + 300 pontos', 'Faltam R$ 9,90 em compras', '100%'],
  ['concluded', 'Você ganhou + 300 pontos', 'Você comprou + R$ 120,00 na farmácia', 'Missão completa!'],
])('the second mission while it is %s', async (status, ...texts) => {
  const amounts = { points: 300, value: 120, remainingAmount: 9.9, percent: 130 };
  await renderComponent(<CardMissions {...amounts} status={status} index={2} month="maio" />);
  for (const text of texts) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('an accelerator promises no points that it does not name', async () => {
  const data = [
    { title: 'Vitaminas', points: 300, amountValue: 100 },
    { title: 'Fraldas', points: null, amountValue: 100 },
  ] as Accelerator[];
  const handlers = { showProducts() {}, onPressError() {} };
  await renderComponent(
    <ZoltHomeAcceleratorCarousel isLoading={false} isError={false} data={data} {...handlers} />,
  );
  expect(screen.getByText('Fraldas')).toBeOnTheScreen();
  expect(screen.getAllByText(/^Ganhe mais/)).toHaveLength(1);
});
