import { DIContainerImpl, InDoubtError } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { UserProvider } from '~/app/core/session';
import { ScheduleProvider } from '~/app/scheduling';
import { backend, startApp } from '~/testing';
import { AppProvider } from './AppProvider';

const marina = { username: '52998224725', password: 'marina123' };
const lia = { username: '16180339805', password: 'lia12345' };
const person = {
  name: 'Marina Teles',
  cpf: '529.982.247-25',
  email: 'marina@exemplo.com',
  phone: '(11) 98765-4321',
};

let container: DIContainerImpl;
const navigator = { topKey: () => 'here', navigate: jest.fn(), endFlow: jest.fn(() => true) };
const session = () => Container.get(UserProvider);
const saved = () => container.inject('AppointmentRepository').getSavedAppointment();

async function start(customer?: typeof marina) {
  await startApp({ customer });
  container = new DIContainerImpl();
  await AppProvider.execute(container);
  container.single('Navigator', () => navigator as never);
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.clearAllMocks();
});
afterEach(() => jest.restoreAllMocks());

/** Goes through the steps of a booking, up to the notice that sends it. */
async function choose(wantedHour?: string) {
  const services = container.inject('ServiceSelectionController');
  const [service] = await services.getServices('vacine');
  if (service) await services.setService(service.id, service.name, service.formatTime, service.formatValue);
  container.inject('NewAppointmentQuantityController').setAppointmentQuantitySelection(1);
  const dates = container.inject('NewAppointmentDateController');
  const { daysToSchedule } = await dates.getScheduleDate();
  const day = daysToSchedule[4];
  if (day) dates.setAppointmentDateSelection(day);
  const stores = container.inject('NewAppointmentStoreSelectionController');
  const { scheduleDate: date, serviceId } = stores.getSavedAppointmentInfo();
  const [store] = await stores.getStoresByRegisteredAddress(date, serviceId);
  const hours = await stores.getScheduleStoreSelection(store?.id ?? '', serviceId, 1, date);
  const slot = hours.find(({ hour, available }) =>
    wantedHour ? hour === wantedHour : available && hour !== '10:20',
  );
  if (!store || !slot) throw new Error('Nothing is free');
  stores.onProceed(store, [slot]);
  const people = container.inject('NewAppointmentPersonalDataController');
  const { hour, mainHour } = slot;
  people.setSchedules([{ ...person, hour: { hour, mainHour } }]);
  people.setResponsible(person);
  people.continue(true);
  return { date, hour: slot.hour, storeId: store.id };
}

const book = () => container.inject('PrivacyWarningController').continue();

test.each(['cut', 'twice'] as const)('a booking is made once when its request is "%s"', async kind => {
  await start(marina);
  const booking = await choose();
  backend.misbehave({ operation: 'SaveHealthHubAppointment', kind });
  await book();
  expect(navigator.endFlow).toHaveBeenCalledWith('here', expect.anything(), 'healthhub/appointment-summary');
  const made = backend.state.appointments.filter(
    ({ date, serviceId }) => date === booking.date && serviceId === '1',
  );
  expect(made).toEqual([expect.objectContaining({ ...booking, name: 'Marina Teles' })]);
});

test('the app’s own pages know of a booking that the package has left in doubt', async () => {
  await start(marina);
  await choose();
  backend.misbehave({ operation: 'SaveHealthHubAppointment', kind: 'cut' });
  backend.misbehave({ operation: 'ListUserSchedules', kind: 'lost' });
  await expect(book()).rejects.toBeInstanceOf(InDoubtError);
  expect(await Container.get(ScheduleProvider).settleBooking(jest.fn())).toBe(true);
});

test('a booking whose answer comes late leaves the next one alone', async () => {
  await start(marina);
  await choose();
  const booked = book();
  container.inject('HealthHubHomeController').goToServiceSelectorScreen('vacine', 'Vacinas');
  await booked;
  expect(navigator.endFlow).not.toHaveBeenCalled();
});

test('an hour that somebody else has taken is said, and nothing is forgotten', async () => {
  await start(marina);
  await choose('10:20');
  await expect(book()).rejects.toThrow('10:20 acabou de ser reservado');
  expect(navigator.endFlow).not.toHaveBeenCalled();
  expect(saved().get('schedules')).toEqual([expect.objectContaining(person)]);
});

test('a cancelled booking leaves the list', async () => {
  await start(marina);
  const controller = container.inject('HealthHubHomeController');
  const [appointment] = await controller.getAppointments();
  expect(appointment).toMatchObject({ serviceName: 'Aferição de pressão', scheduleHour: '09:40' });
  expect(await controller.cancelAppointment(appointment?.id ?? '')).toBe('Agendamento cancelado.');
  expect(await controller.getAppointments()).toEqual([]);
  // One of them was in a store that has closed since.
  const past = await controller.getPastAppointments();
  expect(past.filter(({ subsidiary }) => !subsidiary)).toHaveLength(1);
});

test('what is being booked waits for a customer whose session has ended, and for nobody else', async () => {
  const logIn = async (customer: typeof marina) => {
    const answer = await mutate('login', { ...customer, rcToken: '' });
    if (answer) await session().login(answer.login.user, answer.login, () => true);
  };
  await start(marina);
  await choose();
  await session().expire();
  await logIn(marina);
  expect(saved().get('schedules')).toHaveLength(1);
  await session().expire();
  await logIn(lia);
  expect([...saved()]).toEqual([]);

  await choose().catch(() => {});
  expect(saved().get('serviceId')).toBeTruthy();
  await session().logout();
  await Promise.resolve();
  expect([...saved()]).toEqual([]);
});

const vaccines = { category: 'vacine', categoryName: 'Vacinas' };

test.each([
  ['a card of services', marina, 'vacine', ['healthhub/healthhub-home', 'healthhub/service-selector']],
  ['the card of the bookings', marina, 'dashboard', ['healthhub/healthhub-home']],
  ['a card that a guest presses', undefined, 'vacine', ['healthhub/healthhub-home']],
])('%s opens its screens', async (_, customer, category, routes) => {
  await start(customer);
  await container.inject('HealthHubController').navigate(category, vaccines);
  expect(navigator.navigate.mock.calls.map(([route]) => route)).toEqual(routes);
});
