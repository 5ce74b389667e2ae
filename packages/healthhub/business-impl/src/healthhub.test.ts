import { startPackages } from '@zq-bc/ports/testing';
import business from '.';

const subsidiary = { id: '1', name: 'Centro', address: null, location: null };
const search = 'StoreSearchRepository.getStoresBySearch';

/** `answers` are the back end's, a failure among them is thrown; `cached` is what the cache holds. */
function start(answers: Record<string, unknown>, cached: Record<string, unknown> = {}) {
  const { container, ask } = startPackages('Calmitov', business);
  container.single('CacheStore', () => ({ get: async (key: string) => cached[key] }) as never);
  ask.mockImplementation(async key => {
    const answer = answers[key ?? ''];
    if (answer instanceof Error) throw answer;
    return answer;
  });
  return { container, ask, answers };
}

test('the store step tells everybody what was found, and keeps it when the next question fails', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { container, answers } = start({ [search]: { listStoresByFilter: [subsidiary] } });
  const controller = container.inject('NewAppointmentStoreSelectionController');
  const [first, second] = [jest.fn(), jest.fn()];
  expect([first, second].map(observer => controller.subscribeToStoreUpdates(observer))).toEqual([1, 2]);

  await controller.getStoresBySearch('2027-01-05', '1', 'Centro');
  answers[search] = new Error('lost');
  await expect(controller.getStoresBySearch('2027-01-05', '1', 'Moema')).rejects.toThrow('Desculpe-nos');
  const failed = { loading: 'idle', errorMessage: expect.stringContaining('Desculpe-nos') };
  expect(second).toHaveBeenLastCalledWith(expect.objectContaining(failed));
  expect(controller.getState().storeSearchresults).toMatchObject([{ value: 'Centro' }]);

  controller.unsubscribeToStoreUpdates(1);
  first.mockClear();
  answers[search] = { listStoresByFilter: [] };
  await controller.getStoresBySearch('2027-01-05', '1', 'Xique-Xique');
  expect(first).not.toHaveBeenCalled();
  expect(controller.getState()).toMatchObject({
    storeSearchresults: [],
    errorMessage: '',
    successMessage: 'Nenhuma loja foi localizada, tente novamente com outro filtro',
  });
});

test.each([
  ['the answer got lost', Object.assign(new Error('cut'), { isLost: true })],
  ['the phone asked twice', { cancelScheduling: { success: false, message: 'cut' } }],
])('a booking that is gone counts as cancelled, though %s', async (_, answer) => {
  const { container, ask } = start({
    'Appointment.cancelAppointment': answer,
    'Appointment.getAppointments': { listUserSchedules: { scheduledServices: [{ id: '2' }] } },
  });
  const repository = container.inject('AppointmentRepository');
  expect(await repository.cancelAppointment('1')).toBe('Agendamento cancelado.');
  expect(ask).toHaveBeenCalledTimes(2);
  await expect(repository.cancelAppointment('2')).rejects.toThrow('cut');
});

test('what the cache holds is not asked for', async () => {
  const { container, ask } = start({}, { appointmentQuantity: 3 });
  expect(await container.inject('AppointmentConfigRepository').getMaxSlotsPerUser()).toBe(3);
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  ['Teste  (Covid-19) rápido', 'teste__covid19_rapido', 'teste__covid19'],
  [' Aplicação de Vacina ', 'aplicacao_de_vacina', 'aplicacao_de_vacina'],
])('names made of "%s"', (text, analytics, testID) => {
  const normalizer = start({}).container.inject('Normalizer');
  expect([normalizer.analytics(text), normalizer.testID(text)]).toEqual([analytics, testID]);
});
