import { waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { mutate } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { ScheduleProvider } from './ScheduleProvider';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };

const fail = (error: Error) => {
  throw error;
};
const provider = () => Container.get(ScheduleProvider);
const bookings = () => provider().state.userFutureSchedules?.listUserSchedules.scheduledServices;

/** The request that books a store's first free hour, and the last one that is free on that day. */
async function makeRequest() {
  const { scheduleGetMaxDaysToSchedule } = await provider().getMaxDaysToScheduleMulti('1');
  const date = scheduleGetMaxDaysToSchedule.daysToSchedule[4]?.date ?? '';
  const { listStoresByFilter } = await provider().getStoresByFilterMulti({
    serviceId: '1',
    userCep: '01310-100',
  });
  const storeId = listStoresByFilter[0]?.id ?? '';
  const days = await provider().getAvailableDays({ date, storeId, multi: 1, serviceId: '1' });
  const free = (days[0]?.timeSchedule ?? [])
    .filter(({ available, hour }) => available && hour !== '10:20')
    .map(({ hour, mainHour }) => ({ hour, mainHour }));
  const [hour, late] = [free[0], free.at(-1)];
  if (!hour || !late || hour === late) throw new Error('No two hours are free');
  const person = { name: 'Marina Teles', cpf: '52998224725' };
  const request = {
    infoPersonResponsible: person,
    schedules: [{ ...person, hour }],
    scheduleDate: date,
    serviceId: '1',
    storeId,
  };
  return { request, late };
}

type Booking = Awaited<ReturnType<typeof makeRequest>>;

/** The same for somebody else, at the same hour or another. */
const requestFor = (name: string, request: Booking['request'], at?: Booking['late']) => ({
  ...request,
  schedules: request.schedules.map(({ hour, ...person }) => ({ ...person, name, hour: at ?? hour })),
});

test.each(['cut', 'twice'] as const)('a booking is made once when its request is "%s"', async kind => {
  await startApp({ customer: marina });
  const { request } = await makeRequest();
  const onSuccess = jest.fn();
  backend.misbehave({ operation: 'SaveMultiScheduling', kind });
  await provider().createScheduleMulti(request, onSuccess, fail);
  expect(onSuccess).toHaveBeenCalledWith({ saveScheduling: expect.objectContaining({ success: true }) });
  const { appointments } = backend.state;
  expect(
    appointments.filter(({ date, serviceId }) => date === request.scheduleDate && serviceId === '1'),
  ).toHaveLength(1);
});

test('another hour waits until it is known what became of the first', async () => {
  await startApp({ customer: marina });
  const { request, late } = await makeRequest();
  const onSuccess = jest.fn();
  const onError = jest.fn();
  backend.misbehave({ operation: 'SaveMultiScheduling', kind: 'cut' });
  backend.misbehave({ operation: 'ListUserSchedules', kind: 'lost', times: 2 });
  await provider().createScheduleMulti(request, onSuccess, onError);
  expect(onError).toHaveBeenCalledWith(expect.objectContaining({ isInDoubt: true }));

  const other = requestFor('Marina Teles', request, late);
  await provider().createScheduleMulti(other, onSuccess, onError);
  expect(onError).toHaveBeenCalledTimes(2);
  expect(await provider().settleBooking(onError)).toBeUndefined();
  const message = expect.stringMatching(/^Seu agendamento já estava feito: .* • \d\d:\d\d\./);
  expect(onError).toHaveBeenLastCalledWith(expect.objectContaining({ message }));
  expect(onSuccess).not.toHaveBeenCalled();
});

test("a lost booking that was made doesn't answer for another person's", async () => {
  await startApp({ customer: marina });
  const { request } = await makeRequest();
  const bookFor = (name: string) => {
    const schedules = request.schedules.map(person => ({ ...person, name }));
    return provider().createScheduleMulti({ ...request, schedules }, jest.fn(), jest.fn());
  };
  backend.misbehave({ operation: 'SaveMultiScheduling', kind: 'cut' });
  backend.misbehave({ operation: 'ListUserSchedules', kind: 'lost', times: 2 });
  await bookFor('Iara');
  await bookFor('Davi');
  expect(await provider().settleBooking(jest.fn())).toBe(false);
  expect(backend.state.appointments).toContainEqual(expect.objectContaining({ name: 'Iara' }));
});

test('a booking whose answer got lost is known after another start, too', async () => {
  await startApp({ customer: marina });
  const { request, late } = await makeRequest();
  const onSuccess = jest.fn();
  const onError = jest.fn();
  backend.misbehave({ operation: 'SaveMultiScheduling', kind: 'cut' });
  backend.misbehave({ operation: 'ListUserSchedules', kind: 'lost' });
  await provider().createScheduleMulti(requestFor('Bento', request), onSuccess, onError);

  const next = new ScheduleProvider();
  const other = requestFor('Bento', request, late);
  await next.createScheduleMulti(other, onSuccess, onError);
  const message = expect.stringMatching(/^Seu agendamento já estava feito/);
  expect(onError).toHaveBeenLastCalledWith(expect.objectContaining({ message }));
  // Once told, it holds up nothing.
  await next.createScheduleMulti(other, onSuccess, onError);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test.each([
  ['the same customer logs in again', marina, 'Seu agendamento já estava feito'],
  ['another one', { username: 'lia@exemplo.com', password: 'lia12345' }, undefined],
])('a session ends while a booking is in doubt, and %s', async (_, next, message) => {
  await startApp({ customer: marina });
  const { request, late } = await makeRequest();
  backend.misbehave({ operation: 'SaveMultiScheduling', kind: 'cut' });
  backend.misbehave({ operation: 'ListUserSchedules', kind: 'lost' });
  await provider().createScheduleMulti(requestFor('Caio', request), jest.fn(), jest.fn());
  const session = Container.get(UserProvider);
  await session.expire();
  const answer = await mutate('login', { ...next, rcToken: '' });
  if (answer) await session.login(answer.login.user, answer.login, () => true);

  const onError = jest.fn();
  await provider().createScheduleMulti(requestFor('Caio', request, late), jest.fn(), onError);
  expect(onError.mock.calls).toEqual(
    message ? [[expect.objectContaining({ message: expect.stringContaining(message) })]] : [],
  );
});

test('a booking that was refused is not taken for made', async () => {
  await startApp({ customer: marina });
  const { request } = await makeRequest();
  const [person] = request.schedules;
  const onSuccess = jest.fn();
  const hour = { hour: '10:20', mainHour: '10:00' };
  await provider().createScheduleMulti(
    { ...request, schedules: [{ ...person, name: 'Marina Teles', cpf: '52998224725', hour }] },
    onSuccess,
    fail,
  );
  expect(onSuccess).toHaveBeenCalledWith({
    saveScheduling: expect.objectContaining({ success: false, message: expect.stringContaining('10:20') }),
  });
});

test('pages of past bookings follow each other, and a cancelled booking stays away', async () => {
  await startApp({ customer: marina });
  const readPast = () => provider().state.userPreviousSchedules?.listUserSchedules;
  await provider().fetchUserSchedules(false, { page: 0, window: 10 });
  await provider().fetchUserSchedules(false, { page: 1, window: 10 }, true);
  expect(readPast()?.scheduledServices).toHaveLength(20);
  await provider().fetchUserSchedules(false, { page: 2, window: 10 }, true);
  expect(readPast()?.pagination.hasNextPage).toBe(false);

  await provider().fetchUserSchedules(true);
  const [booking] = bookings() ?? [];
  const refresh = provider().fetchUserSchedules(true);
  provider().removeUserFutureSchedule(booking?.id ?? '');
  await refresh;
  expect(bookings()).toEqual([]);
});

test('the next customer finds nothing of the last one', async () => {
  await startApp({ customer: marina });
  await provider().fetchUserSchedules(true);
  expect(bookings()).toHaveLength(1);
  await Container.get(UserProvider).logout();
  await waitFor(() => expect(bookings()).toBeUndefined());
});

test('only the hours that were asked for last count', async () => {
  await startApp({ customer: marina });
  const { request } = await makeRequest();
  const { storeId, scheduleDate: date } = request;
  const period = { date, storeId, multi: 1, serviceId: '1' };
  backend.misbehave({ operation: 'ScheduleGetAvailableDays', kind: 'late', delay: 300, times: 1 });
  const first = provider().getAvailableDays({ ...period, date: '2020-01-02' });
  await provider().getAvailableDays(period);
  await first;
  expect(provider().state.scheduleGetAvailableDays.data?.[0]?.date).toBe(date);
});

test('a failed load leaves its fallback and says why', async () => {
  await startApp();
  backend.misbehave({ operation: 'ScheduleGetMaxMulti', kind: 'error' });
  await expect(provider().getMaxMulti()).rejects.toBe(false);
  expect(provider().state.maxMulti).toMatchObject({ data: 1, loading: false, error: expect.anything() });
});

const card = {
  title: 'Vacinas',
  description: '',
  imageUrl: '',
  color: '',
  linkTitle: '',
  analyticsLabel: null,
};
const yes = { scheduleGetFeatureFlagMulti: true };
const no = { scheduleGetFeatureFlagMulti: false };

test.each([
  ['a card while several people can be booked', 'vacine', yes, 'ScheduleStepOnePage'],
  ['a card while nobody knows whether they can', 'vacine', null, 'ScheduleStepOnePage'],
  ['a card while only one can be booked', 'vacine', no, 'ScheduleRegisterStep1'],
  ['a card before the switch was read', 'vacine', undefined, 'ScheduleRegisterStep1'],
  ['the card of the bookings', 'dashboard', yes, 'ScheduleDashboardPage'],
])('%s leads to its page, above the dashboard', async (_, url, scheduleFeatureFlagMulti, page) => {
  await startApp({ customer: marina });
  const navigate = jest.spyOn(Navigation, 'navigate').mockReturnValue();
  provider().setState({ scheduleFeatureFlagMulti });
  await provider().navigationSchedule({ data: { ...card, url }, isLogged: true });
  const opened = navigate.mock.calls.map(([name]) => name);
  expect(opened).toEqual([...new Set(['ScheduleDashboardPage', page])]);
  navigate.mockRestore();
});
