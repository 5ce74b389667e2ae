import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clock } from '@zq-bc/ports';
import { bookingNotices } from '@zq-bc-healthhub/business-impl/contracts';
import dayjs from 'dayjs';
import { AppState } from 'react-native';
import { type Answered, query } from '~/app/core/graphql';
import { LocationProvider } from '~/app/core/location';
import { Navigation } from '~/app/core/navigation';
import * as alerts from '~/platform/systemAlert';
import { backend, logInAbove, renderApp } from '~/testing';
// Loaded here, so that no test waits for the pages' code.
import '../dashboard/ScheduleDashboardPage';
import './day/ScheduleRegisterStep3Page';
import './person/ScheduleRegisterStep4Modal';
import './person/ScheduleRegisterStep4Page';
import './service/ScheduleRegisterStep1Page';
import './success/ScheduleRegisterSuccessPage';
import './terms/ScheduleRegisterStep5ModalPage';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const topPage = () => Navigation.ref?.getCurrentRoute()?.name;
const press = async (name: string | RegExp) =>
  fireEvent.press((await screen.findAllByRole('button', { name })).at(-1) as never);
const sent = (operation: string) => backend.operations.filter(({ name }) => name === operation);

beforeEach(() => {
  for (const method of ['warn', 'log', 'error'] as const) jest.spyOn(console, method).mockImplementation();
  jest
    .spyOn(LocationProvider.prototype, 'getLocation')
    .mockResolvedValue({ hasChosenToActivateLocation: false });
});

function dataOf<Data>(answer: Answered<Data>): Data {
  if (answer.error) throw answer.error;
  return answer.data;
}

/** Chooses the hour that somebody else always takes first, on a day that has hours. */
async function openHours() {
  await renderApp({ customer: marina });
  const services = dataOf(await query('list-services'));
  const service = services.listServices?.services.find(({ id }) => id === '1');
  const found = dataOf(
    await query('list-stores-by-filter', { filter: { serviceId: '1', userCep: '01310-100' } }),
  );
  const store = found.listStoresByFilter.find(({ flag_version_api }) => flag_version_api === '0');
  if (!service || !store) throw new Error('Nothing to book');
  const days = dataOf(await query('list-available-schedules-v2', { storeId: store.id }));
  const today = dayjs().format('YYYY-MM-DD');
  const day = days.listAvailableSchedulesV2?.find(
    ({ date, timeSchedule }) => date > today && timeSchedule?.length,
  );
  if (!day) throw new Error('No day to book');
  const flow = { service, store, cardType: 'vacine', analyticsScheduleType: 'vacine' };
  await act(async () => {
    Navigation.push('ScheduleRegisterStep1', { cardType: 'vacine', cardData: [service] });
    Navigation.push('ScheduleRegisterStep3Page', { ...flow, datePreSelected: day.date, minDate: today });
  });
  return day.date;
}

async function consent() {
  await waitFor(() => expect(topPage()).toBe('ScheduleRegisterStep5Modal'));
  for (const name of ['Li e aceito a política de privacidade.', 'Li e aceito os termos de uso.'])
    await fireEvent.press(await screen.findByText(name));
  await press('Continuar');
}

it('leads from a refused hour to the others, keeps what was typed, and leaves no step behind', async () => {
  const scheduleDate = await openHours();
  await fireEvent.press(await screen.findByRole('radio', { name: '10:20' }));
  await press('Continuar');
  await fireEvent.press(await screen.findByText('Agendar para outra pessoa'));
  const person = {
    'Nome completo': 'João Souza',
    CPF: '11144477735',
    'E-mail': 'joao@exemplo.com',
    Celular: '1133334444',
  };
  for (const [label, value] of Object.entries(person))
    await fireEvent.changeText(await screen.findByLabelText(label), value);
  await press('Continuar');
  await consent();

  await press('Ver outros horários');
  expect(topPage()).toBe('ScheduleRegisterStep3Page');
  await waitFor(() => expect(screen.queryByRole('radio', { name: '10:20' })).toBeNull());
  const [hour] = screen.getAllByRole('radio', { name: /^\d\d:\d\d$/ });
  await fireEvent.press(hour as never);
  await press('Continuar');
  await fireEvent.press(await screen.findByText('Agendar para outra pessoa'));
  expect(await screen.findByLabelText('Nome completo')).toHaveProp('value', 'João Souza');
  await press('Continuar');
  await consent();

  expect(await screen.findByText('Agendamento realizado com sucesso!')).toBeOnTheScreen();
  expect(sent('SaveScheduling')).toHaveLength(2);
  expect(sent('SaveScheduling')[1]?.variables).toMatchObject({
    scheduleCustomerName: 'João Souza',
    scheduleCustomerPhoneDdd: '11',
    scheduleCustomerPhone: '3333-4444',
    scheduleDate,
    customerIdMerfo: '',
  });
  expect(Navigation.findOpen(/^ScheduleRegisterStep/)).toBeUndefined();
  await press('Continuar');
  expect(await screen.findByText('Gripe tetravalente')).toBeOnTheScreen();
});

it('takes back an hour that passes while it is chosen, and says so', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const day = await openHours();
  const [hour] = await screen.findAllByRole('radio', { name: /^\d\d:\d\d$/ });
  await fireEvent.press(hour as never);
  expect(hour).toBeChecked();
  const now = jest.spyOn(clock, 'now').mockReturnValue(new Date(`${day}T${hour?.props.accessibilityLabel}`));
  await act(async () => {
    for (const [, listener] of listen.mock.calls) listener('active');
  });
  expect(hour).not.toBeOnTheScreen();
  expect(screen.getByText(bookingNotices.hourGone)).toBeOnTheScreen();
  now.mockRestore();
});

function beginAnother() {
  Navigation.popToRoot();
  Navigation.push('ScheduleDashboardPage');
  Navigation.push('ScheduleRegisterStep1', { cardType: 'vacine' });
}

it.each([
  ['has gone back a step', () => Navigation.pop(), ['ScheduleRegisterSuccessPage']],
  ['has begun another booking', beginAnother, ['ScheduleDashboardPage', 'ScheduleRegisterStep1']],
])('tells of a booking that was made late to a customer who %s', async (_, leave, left) => {
  await openHours();
  const [hour] = await screen.findAllByRole('radio', { name: /^(?!10:20)\d\d:\d\d$/ });
  await fireEvent.press(hour as never);
  await press('Continuar');
  await fireEvent.press(await screen.findByText('Agendar para mim'));
  await press('Continuar');
  backend.misbehave({ operation: 'SaveScheduling', kind: 'late', delay: 1500, times: 1 });
  await consent();
  await act(async () => leave());
  expect(await screen.findByText('Agendamento realizado com sucesso!')).toBeOnTheScreen();
  expect(Navigation.ref?.getRootState()?.routes.map(({ name }) => name)).toEqual(['BottomBar', ...left]);
});

it('cancels a booking, and says so also when the answer got lost', async () => {
  const alert = jest.spyOn(alerts, 'systemAlert').mockImplementation();
  await renderApp({ customer: marina, page: 'ScheduleDashboardPage' });
  expect(await screen.findByText('Aferição de pressão')).toBeOnTheScreen();
  await press(/^Cancelar: Aferição de pressão, /);
  backend.misbehave({ operation: 'cancel-scheduling', kind: 'cut', times: 1 });
  await act(async () => alert.mock.calls[0]?.[2][0]?.onPress?.());
  await waitFor(() => expect(screen.queryByText('Aferição de pressão')).toBeNull());
  expect(await screen.findByText('Cancelamento efetuado com sucesso')).toBeOnTheScreen();
  expect(sent('CancelScheduling')).toHaveLength(1);
});

it('waits for the login with a cancellation when the session has ended', async () => {
  const alert = jest.spyOn(alerts, 'systemAlert').mockImplementation();
  const cancel = async () => {
    await press(/^Cancelar: Aferição de pressão, /);
    await act(async () => alert.mock.lastCall?.[2][0]?.onPress?.());
  };
  await renderApp({ customer: marina, page: 'ScheduleDashboardPage' });
  for (const operation of ['CancelScheduling', 'Relogin'])
    backend.misbehave({ operation, kind: 'expired-token' });
  await cancel();
  await logInAbove(marina);
  await cancel();
  expect(await screen.findByText('Cancelamento efetuado com sucesso')).toBeOnTheScreen();
});
