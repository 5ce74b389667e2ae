import { backend, run } from './testing/runOperation';

let token: string;

beforeEach(async () => {
  backend.reset();
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  token = login.token;
});

const input = {
  productId: 101000,
  dosage: 5,
  interval: 8,
  intervalType: { value: 2 },
  startDate: '2025-03-10T08:30:00.000Z',
  isRebuyReminder: true,
  isUsageReminder: true,
  isConfirmed: true,
  color: { value: '#D64545' },
};

it('tells each dose by the clock of its customer, until the package is empty', async () => {
  const { reminder } = await run('create-reminder.mutation', { reminder: input, token });
  expect(reminder).toMatchObject({
    productQuantity: '10 comprimidos',
    usageDates: ['2025-03-10T08:30:00', '2025-03-10T16:30:00'],
    endDate: '2025-03-11T00:30:00.000Z',
    rebuyDates: ['2025-03-11T00:30:00'],
  });
});

it('keeps the look that a change says nothing about', async () => {
  const { reminder } = await run('create-reminder.mutation', { reminder: input, token });
  const change = { ...input, dosage: 1, color: undefined };
  await run('update-reminder.mutation', { reminderId: reminder.reminderId, reminder: change, token });
  const { listReminder } = await run('list-reminder.query', { token });
  expect(listReminder).toMatchObject([{ dosage: 1, color: { value: '#D64545' } }]);
  expect(listReminder[0]?.usageDates).toHaveLength(10);
});

it("refuses what can't ring, and another customer's reminder", async () => {
  const create = (change: object) =>
    run('create-reminder.mutation', { reminder: { ...input, ...change }, token });
  await expect(create({ dosage: 0 })).rejects.toThrow('Confira a quantidade');
  await expect(create({ interval: 0 })).rejects.toThrow('Confira a quantidade');
  await expect(run('remove-reminder.mutation', { reminderId: 801, token })).rejects.toThrow(
    'não existe mais',
  );
});
