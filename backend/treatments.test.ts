import { backend, run } from './testing/runOperation';
import { findNextDoses } from './treatments/nextDoses';

const cpf = '52998224725';
let token: string;

beforeEach(async () => {
  jest.useFakeTimers({
    now: new Date('2025-03-10T23:30:00Z'),
    doNotFake: ['setTimeout', 'nextTick', 'setImmediate'],
  });
  backend.reset();
  const { login } = await run('login.mutation', { username: 'marina@exemplo.com', password: 'marina123' });
  token = login.token;
});
afterEach(() => jest.useRealTimers());

async function register(care_id: string | null) {
  const medication_info = { code: '109000', medication_name: 'Losartelva' };
  const data = { member_medication_info: { cpf, medication_info, care_id } };
  const { registerMedicationTreatment } = await run('register-medication.mutation', { data, token });
  return registerMedicationTreatment.member_medication_info;
}

it('keeps a medicine without a motive among the others, and refuses the same one twice', async () => {
  expect(await register(null)).toMatchObject({ care_info: { name: 'Outros' } });
  expect(await register('301')).toBeNull();
});

it('tells the doses that come, on the days and by the clock of its customers', async () => {
  const medication = await register('301');
  const schedule_info = {
    type: 'ALTERNATED',
    days_interval: 2,
    start_date: '2025-03-10',
    end_date: '2025-03-13',
    is_fixed_time: false,
    schedule_times_info: [
      { time: '20:00', dose: '1.5' },
      { time: '21:00', dose: 1 },
    ],
  };
  const data = { member_medication_id: medication?.id ?? 0, schedule_info };
  await run('schedule-notification-treatment.mutation', { data, token });
  const { listNotifications } = await run('list-notifications.query', { cpf, token });
  // It is 20:30 on the first day.
  expect(listNotifications.schedules_info.map(dose => dose.schedule_date_time)).toEqual([
    '2025-03-10 21:00',
    '2025-03-12 20:00',
    '2025-03-12 21:00',
  ]);
  await expect(
    run('schedule-notification-treatment.mutation', {
      data: { ...data, schedule_info: { ...schedule_info, end_date: '2025-03-09' } },
      token,
    }),
  ).rejects.toThrow('termina antes de começar');
});

it('knows the days of the week', () => {
  const [, , , weekly] = backend.state.treatments;
  const doses = findNextDoses(weekly ? [weekly] : []).slice(0, 3);
  expect(doses.map(({ at }) => at)).toEqual(['2025-03-10 22:00', '2025-03-13 22:00', '2025-03-17 22:00']);
});

it('shows nobody the medicines of another customer', async () => {
  await expect(run('member-medication.query', { cpf: '14142135651', token })).rejects.toThrow('outra pessoa');
});
