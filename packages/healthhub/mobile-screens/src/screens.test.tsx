import { act, fireEvent, screen } from '@testing-library/react-native';
import { InDoubtError } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '@zq-bc-healthhub/business-impl';
import { AlreadyBookedError, bookingNotices } from '@zq-bc-healthhub/business-impl/contracts';
import screens from '.';

const store = (id: string, name: string) => ({ id, name, address: null, location: null });
const slot = (hour: string, available = true) => ({ hour, available, mainHour: hour });
const booking = {
  id: '7',
  serviceName: 'Aferição de pressão',
  scheduleDate: '2027-01-05',
  scheduleHour: '09:00',
  scheduleHourMulti: '09:40',
  scheduleCustomerName: 'Marina Teles',
  subsidiary: null,
};

/** The back end; a failure among its answers is thrown. */
function start(answers: Record<string, unknown>) {
  const app = startPackages('Calmitov', business, screens);
  app.container
    .single(
      'AddressRepository',
      () => ({ getDefaultAddress: async () => ({ zipCode: '01310100' }) }) as never,
    )
    .single('CacheStore', () => ({ get: async () => undefined }) as never)
    .single('LocationPermission', () => ({ enableLocation() {} }) as never);
  app.ask.mockImplementation(async key => {
    const answer = answers[key ?? ''];
    if (answer instanceof Error) throw answer;
    return answer;
  });
  return { ...app, answers };
}

const hours = 'SchedulesRepository.getSchedules';
const days = [
  { date: '2099-01-05', timeSchedule: [slot('09:00')] },
  { date: '2099-01-06', timeSchedule: [slot('15:00')] },
];

/** The step in which a store and its hours are chosen */
async function openStores() {
  const { open, answers, container } = start({
    'StoreSearchRepository.getStoresByRegisteredAddress': {
      listStoresByFilter: [store('1', 'Centro'), store('2', 'Moema')],
    },
    [hours]: { scheduleGetAvailableDays: days },
  });
  const day = { date: '2099-01-05', dateFormat: '05/01/2099 (segunda-feira)', dateFormatEN: '' };
  await container.inject('AppointmentRepository').setValue('scheduleDate', day);
  await open('healthhub/appointment-details');
  return answers;
}

it("never shows one store's hours as another's", async () => {
  const answers = await openStores();
  await fireEvent.press(await screen.findByLabelText('Centro'));
  await fireEvent.press(await screen.findByLabelText('09:00'));
  expect(screen.queryByLabelText('15:00')).toBeNull();
  expect(screen.getByLabelText('Continuar')).toBeEnabled();

  answers[hours] = new Error('lost');
  jest.spyOn(console, 'error').mockImplementation();
  await fireEvent.press(screen.getByLabelText('Moema'));
  await screen.findByText(/^Desculpe-nos, ocorreu um erro/);
  expect(screen.queryByLabelText('09:00')).toBeNull();
  expect(screen.getByLabelText('Continuar')).toBeDisabled();
  answers[hours] = { scheduleGetAvailableDays: days };
  await fireEvent.press(screen.getByLabelText('Tentar novamente'));
  expect(await screen.findByLabelText('09:00')).toBeOnTheScreen();
});

it('takes back an hour that passes while it is chosen, and says so', async () => {
  jest.useFakeTimers({ now: new Date(2099, 0, 5, 8, 58), doNotFake: ['setImmediate', 'queueMicrotask'] });
  await openStores();
  await fireEvent.press(await screen.findByLabelText('Centro'));
  await fireEvent.press(await screen.findByLabelText('09:00'));
  expect(screen.getByLabelText('Continuar')).toBeEnabled();
  await act(async () => jest.advanceTimersByTime(3 * 60_000));
  expect(screen.getByLabelText('09:00')).toBeDisabled();
  expect(screen.getByLabelText('Continuar')).toBeDisabled();
  expect(screen.getByText(bookingNotices.hourGone)).toBeOnTheScreen();
  jest.useRealTimers();
});

it("keeps the hour that was picked when another store's hours come late", async () => {
  const answers = await openStores();
  let answer = (_: object) => {};
  answers[hours] = new Promise<object>(resolve => {
    answer = resolve;
  });
  await fireEvent.press(await screen.findByLabelText('Centro'));
  answers[hours] = { scheduleGetAvailableDays: days };
  await fireEvent.press(screen.getByLabelText('Moema'));
  await fireEvent.press(await screen.findByLabelText('09:00'));
  await act(async () => answer({ scheduleGetAvailableDays: [] }));
  expect(screen.getByLabelText('09:00')).toBeChecked();
  expect(screen.getByLabelText('Continuar')).toBeEnabled();
});

it('says why a booking could not be cancelled', async () => {
  const { open } = start({
    'Appointment.getAppointments': { listUserSchedules: { scheduledServices: [booking] } },
    'Appointment.cancelAppointment': { cancelScheduling: { success: false, message: 'Tarde demais.' } },
    'HealthHubCategoryRepository.getCategories': { scheduleGetServicesByCategories: [] },
  });
  await open('healthhub/healthhub-home');
  expect(await screen.findByText('Terça-Feira 05 de Janeiro • 09:40')).toBeOnTheScreen();
  for (const label of [/^Ver detalhes/, 'Cancelar agendamento', 'Sim, cancelar'])
    await fireEvent.press(await screen.findByLabelText(label));
  expect(await screen.findByText('Tarde demais.')).toBeOnTheScreen();
});

it('says which hour is booked when another one was chosen meanwhile', async () => {
  const { open, container, navigator } = start({});
  const lost = { serviceId: '1', storeId: '1', date: '2027-01-05', people: [{ name: 'Ana', hour: '08:20' }] };
  const repository = {
    getSavedAppointment: () => new Map(),
    saveApointment: () => Promise.reject(new InDoubtError()),
    settleAppointment: () => Promise.reject(new AlreadyBookedError(lost)),
  };
  container.single('AppointmentRepository', () => repository as never);
  await open('healthhub/privacy-warning');
  await fireEvent.press(await screen.findByText(/^Li e concordo/));
  await fireEvent.press(screen.getByLabelText('Continuar'));
  expect(await screen.findByText(/^Seu agendamento já estava feito: .*08:20/)).toBeOnTheScreen();
  expect(screen.getByLabelText('Ver meus agendamentos')).toBeEnabled();
  expect(navigator.endFlow).not.toHaveBeenCalled();
});
