/*
 * Runs the booking operations against the backend as a client calls them, by operation name and
 * variables, and checks what customers see before and after. The beforeEach resets the backend and
 * then logs in, leaving the shared token that the tests and listFuture rely on. Booking tests go
 * from findHours to a save and then read the lists again; the calendar test calls the day helpers
 * directly under a fixed clock.
 */
import { daysAhead, daysToSchedule } from './scheduling/days';
import { backend, run } from './testing/runOperation';

let token: string;

const logIn = async (username: string, password: string) =>
  (await run('login.mutation', { username, password })).login.token;

beforeEach(async () => {
  backend.reset();
  token = await logIn('marina@exemplo.com', 'marina123');
});

/**
 * The first row of the service table, since ids there are positions counted from 1.
 */
const FLU = '1';
const responsible = { name: 'Marina Teles', cpf: '529.982.247-25', email: 'marina@exemplo.com' };

/** A store with the vaccine, a day next week and the hours that are free then. */
async function findHours() {
  const { scheduleGetMaxDaysToSchedule } = await run('schedule-get-max-days-to-schedule.query', {
    serviceId: FLU,
  });
  // The sixth offered day lies at least five calendar days ahead, so no hour of it has passed yet,
  // whatever the time of the run.
  const date = scheduleGetMaxDaysToSchedule.daysToSchedule[5]?.date ?? '';
  const { listStoresByFilter } = await run('list-stores-by-filter.query', {
    filter: { serviceId: FLU, userCep: '01310-100', date },
  });
  const storeId = listStoresByFilter[0]?.id ?? '';
  // Asks the backend anew on each call, so one test can compare the free hours before and after a
  // booking.
  const readFree = async () => {
    const period = { date, storeId, multi: 2, serviceId: FLU };
    const { scheduleGetAvailableDays } = await run('schedule-get-available-days.query', { period });
    const slots = scheduleGetAvailableDays.find(day => day.date === date)?.timeSchedule ?? [];
    return slots.filter(({ available }) => available);
  };
  return { date, storeId, readFree };
}

/**
 * The default is evaluated at call time and so picks up the token of the current beforeEach.
 */
const listFuture = async (customer = token) => {
  const { listUserSchedules } = await run('list-user-schedules.query', {
    token: customer,
    futureSchedules: true,
    timezoneOffset: -180,
  });
  return listUserSchedules.scheduledServices;
};

it("books a group, whose hours are then taken, and tells nobody else's customer", async () => {
  const { date, storeId, readFree } = await findHours();
  // 10:20 looks free but is refused on booking, so a group that held it could not succeed.
  const [first, second] = (await readFree()).filter(({ hour }) => hour !== '10:20');
  if (!first || !second) throw new Error('No hours are free');
  const book = () =>
    run('save-multi-scheduling.mutation', {
      infoPersonResponsible: responsible,
      schedules: [first, second].map(({ hour, mainHour }, index) => ({
        ...responsible,
        name: ['Marina Teles', 'Bento Teles'][index] ?? '',
        hour: { hour, mainHour },
      })),
      scheduleDate: date,
      serviceId: FLU,
      storeId,
      token,
    });
  expect((await book()).saveScheduling).toMatchObject({ success: true });
  expect(await listFuture()).toContainEqual(
    expect.objectContaining({ scheduleCustomerName: 'Bento Teles', scheduleHourMulti: second.hour }),
  );
  expect((await readFree()).map(({ hour }) => hour)).not.toContain(first.hour);
  // The same request again: both hours are gone now, and the refusal names the first one it meets.
  expect((await book()).saveScheduling).toMatchObject({
    success: false,
    message: expect.stringContaining(first.hour),
  });

  const other = await logIn('lia@exemplo.com', 'lia12345');
  expect(await listFuture(other)).toEqual([]);
  const [booking] = await listFuture();
  await expect(
    run('cancel-scheduling.mutation', { scheduleId: booking?.id ?? '', token: other }),
  ).rejects.toThrow('não existe mais');
});

it('lets somebody else be faster, and lists what is cancelled among the past', async () => {
  const { date, storeId } = await findHours();
  const wanted = { scheduleDate: date, scheduleHour: '10:20', serviceId: FLU, storeId, token };
  const { saveScheduling } = await run('save-scheduling.mutation', {
    ...wanted,
    scheduleCustomerCpf: responsible.cpf,
    scheduleCustomerName: responsible.name,
  });
  expect(saveScheduling).toMatchObject({ success: false });

  const [booking] = await listFuture();
  const scheduleId = booking?.id ?? '';
  await run('cancel-scheduling.mutation', { scheduleId, token });
  expect(await listFuture()).not.toContainEqual(expect.objectContaining({ id: scheduleId }));
  const past = await run('list-user-schedules.query', {
    token,
    futureSchedules: false,
    timezoneOffset: -180,
    pagination: { page: 0, window: 10 },
  });
  expect(past.listUserSchedules.scheduledServices).toContainEqual(
    expect.objectContaining({ id: scheduleId }),
  );
  // 23 seeded past visits, the seeded cancellation and this one make 25 entries, more than a
  // window of 10 holds.
  expect(past.listUserSchedules.pagination.hasNextPage).toBe(true);
});

// On Saturday the last full hour is 11:00, so 10:30 keeps today and 14:00 drops it. daysAhead then
// starts on Sunday, daysToSchedule on Monday; on Sunday itself the limit is 00:00, so both start
// on Monday.
it.each([
  ['on a Saturday morning', '2027-01-09T10:30', '2027-01-09', '2027-01-09'],
  ['on a Saturday afternoon', '2027-01-09T14:00', '2027-01-11', '2027-01-10'],
  ['on a Sunday', '2027-01-10T09:00', '2027-01-11', '2027-01-11'],
])('offers today only while it has an hour: %s', (_, time, firstOfGroups, firstOfOne) => {
  jest.spyOn(Date, 'now').mockReturnValue(Date.parse(`${time}:00-03:00`));
  expect([daysToSchedule()[0]?.date, daysAhead()[0]]).toEqual([firstOfGroups, firstOfOne]);
  jest.restoreAllMocks();
});

it("keeps a customer's recent stores to themselves", async () => {
  const filter = { serviceId: '11', mainID: '1001' };
  const own = await run('list-stores-by-filter.query', { filter, token });
  expect(own.listStoresByFilter.length).toBeGreaterThan(0);
  const foreign = await run('list-stores-by-filter.query', {
    filter,
    token: await logIn('lia@exemplo.com', 'lia12345'),
  });
  expect(foreign.listStoresByFilter).toEqual([]);
});
