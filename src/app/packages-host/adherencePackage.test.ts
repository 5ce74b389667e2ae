import { waitFor } from '@testing-library/react-native';
import { DIContainerImpl, type RegistrationName } from '@zq-bc/ports';
import { RunOutReminder, Schedule } from '@zq-bc-adherence/business-impl/contracts';
import { Container } from '~/app/core/container';
import { LocalNotifications } from '~/app/core/push';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { AppProvider } from './AppProvider';

const benedita = { username: '14142135651', password: 'benedita1' };
const caetano = { username: '27182818205', password: 'caetano123' };
const marina = { username: '52998224725', password: 'marina123' };

let container: DIContainerImpl;
const navigator = {
  navigate: jest.fn(),
  topKey: () => 'here',
  endFlow: jest.fn(() => true),
  removeFromStack: jest.fn(),
  goBack: jest.fn(),
};

async function start(customer?: typeof marina) {
  await startApp({ customer });
  container = new DIContainerImpl();
  await AppProvider.execute(container);
  container.single('Navigator', () => navigator as never);
}

/** As a screen has it that stays open. */
function follow<Name extends RegistrationName>(name: Name) {
  const controller = container.inject(name);
  (controller as unknown as { subscribe(listener: () => void): void }).subscribe(() => {});
  return controller;
}

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.clearAllMocks();
});
afterEach(() => jest.restoreAllMocks());

describe('the way in', () => {
  const opened = () => navigator.navigate.mock.calls;

  it('leads members home, others to the introduction, and from there into the programme', async () => {
    await start(benedita);
    const open = (isAwaited?: () => boolean) =>
      container
        .inject('AdherenceController')
        .start('deeplink', 'adherence/treatment-list-adherence', isAwaited);
    await open(() => false);
    expect(opened()).toEqual([]);
    await open();
    expect(opened()).toEqual([['adherence/treatment-list-adherence']]);
    expect(await container.inject('CacheStore').get('@adherence:from')).toBe('home');

    await start(marina);
    navigator.navigate.mockClear();
    await container.inject('AdherenceController').start('more');
    expect(opened()).toEqual([['adherence/onboarding-information', { canNavigateToOtp: false }]]);
    await container.inject('OptinController').registerOptin(true);
    const steps = ['adherence/onboarding-information'];
    expect(navigator.endFlow).toHaveBeenCalledWith('here', steps, 'adherence/otp-support');
    expect(
      await container.inject('OptinRepository').isUserRegistered({ cpf: marina.username } as never),
    ).toBe(true);
  });

  it('asks nothing for nobody, and opens nothing where the programme does not reach', async () => {
    await start();
    backend.operations.length = 0;
    await container.inject('AdherenceController').start('more');
    expect(backend.operations).toEqual([]);
    await start({ username: '17320508052', password: 'davi1234' });
    await container.inject('AdherenceController').start('more');
    expect(opened()).toEqual([]);
  });
});

describe('the home', () => {
  it('has the phone ring at the doses, and leaves that as it is while they cannot be fetched', async () => {
    await start(benedita);
    const home = follow('HomeAdherenceController');
    await Promise.all([home.loadTratmentList(), home.loadTratmentList()]);
    const notices = () => Container.get(LocalNotifications).getScheduled('adherence');
    await waitFor(async () => expect((await notices()).length).toBeGreaterThan(30));
    const scheduled = await notices();
    expect(new Set(scheduled.map(({ id }) => id)).size).toBe(scheduled.length);
    expect(home.getState()).toMatchObject({ loading: false, treatment: { active_medications: 7 } });

    backend.misbehave({ operation: 'ListNotificationsDTO', kind: 'error' });
    await home.loadTratmentList();
    await home.loadPatientsList();
    expect(home.getState().errorMessage).not.toBe('');
    expect(await notices()).toEqual(scheduled);

    backend.state.treatments = [];
    await home.loadTratmentList();
    await waitFor(async () => expect(await notices()).toEqual([]));
  });

  it('has the phone hear of a change also when its customer has left the screen', async () => {
    await start(benedita);
    await follow('HomeAdherenceController').loadTratmentList();
    const rings = async () => {
      const notices = await Container.get(LocalNotifications).getScheduled('adherence');
      return notices.some(({ kind }) => kind.text.includes('Losartelva'));
    };
    await waitFor(async () => expect(await rings()).toBe(true));
    await container.inject('TreatmentDetailController').removeTreatment('5001');
    await waitFor(async () => expect(await rings()).toBe(false));
    expect(navigator.navigate).not.toHaveBeenCalled();
  });
});

describe('a treatment', () => {
  it('begins with a search and gets a reminder by the days that the customer sees', async () => {
    await start(caetano);
    const search = follow('RegisterTreatmentController');
    await search.onSearch('losartelva');
    const [medicine] = search.getState().results;
    if (!medicine) throw new Error('Nothing was found');
    const motives = follow('TreatmentMotiveController');
    await motives.loadInitialList();
    await motives.loadMore();
    expect(motives.getState().results).toHaveLength(20);
    await motives.createTreatment('301', medicine);
    const { medication } = motives.getState();
    if (!medication) throw new Error(motives.getState().errorMessage);
    await motives.createTreatment('301', medicine);
    expect(motives.getState().errorMessage).toBe('Tratamento já existe!');

    const lateEvening = new Date(2030, 4, 10, 22);
    const reminder = {
      startDate: lateEvening,
      endDate: null,
      schedules: [new Schedule('20:00', '1.5'), new Schedule('08:00')],
      frequencyType: 'RECURRENT',
      frequency: '',
      weekDays: [],
      isFixedInterval: false,
      runOutReminder: new RunOutReminder(true, lateEvening, 'MONTHLY'),
    };
    const saving = follow('RegisterReminderController');
    await Promise.all([
      saving.save('301', medication.id, reminder),
      saving.save('301', medication.id, reminder),
    ]);
    expect(saving.getState()).toEqual({ loading: false, success: true, errorMessage: '' });
    const sent = backend.operations.filter(({ name }) => name === 'ScheduleNotificationTreatment');
    expect(sent).toHaveLength(1);
    expect(sent[0]?.variables.data).toMatchObject({
      member_medication_info: { repurchase_date: '2030-05-10' },
      schedule_info: { start_date: '2030-05-10', schedule_times_info: [{ time: '08:00' }, { dose: 1.5 }] },
    });

    const detail = follow('TreatmentDetailController');
    await detail.getTreatment(medication.id);
    const loaded = detail.getState().treatment?.medications;
    expect(loaded?.reminder?.startDate).toEqual(new Date(2030, 4, 10));
    await detail.removeReminder(loaded?.reminder?.id, medication.id);
    expect(navigator.endFlow).toHaveBeenLastCalledWith('here', expect.anything(), 'adherence/home-adherence');
    await detail.getTreatment(medication.id);
    const { reminder: left } = detail.getState().treatment?.medications ?? {};
    expect([left?.id, left?.runOutReminder.isEnabled()]).toEqual([null, false]);
  });
});

describe('an invitation', () => {
  it('is accepted with its code, shows what comes next, and ends from either side', async () => {
    await start(caetano);
    const users = container.inject('UserRepository');
    const treatments = container.inject('TreatmentRepository');
    const [medicine] = await treatments.search('losartelva', await users.getCurrentUser());
    if (!medicine) throw new Error('Nothing was found');
    const { id } = await treatments.save(await users.getCurrentUser(), medicine);
    const people = follow('CaregiverAdherenceController');
    const repurchase_date = new Date(2030, 4, 10, 23);
    const rebuy = { member_medication_id: Number(id), repurchase_date, repurchase_frequency_type: 'MONTHLY' };
    expect(await people.createMultipleRepurchase([rebuy])).toBe(true);
    const caregiver_info = {
      name: 'João Silva',
      phone: '(11) 98764-8766',
      member_medication_ids: [Number(id)],
    };
    expect(await people.save({ caregiver_info })).toBe(true);
    expect(await people.save({ caregiver_info })).toBe(false);
    expect(people.getState().errorMessage).toBe('Você já convidou este cuidador.');

    await people.listAll();
    const invited = people.getState().caregivers?.[0];
    backend.misbehave({ operation: 'ResendCaregiverToken', kind: 'cut' });
    const invitation = { cpf: caetano.username, member_caregiver_id: invited?.member_caregiver_id ?? 0 };
    expect(await people.resendCaregiverToken(invitation)).toBe(true);
    expect(backend.state.caregivers.map(({ resends }) => resends)).toContain(1);

    await Container.get(UserProvider).logout();
    const { treatments: kept, caregivers } = backend.state;
    await start(benedita);
    Object.assign(backend.state, { treatments: kept, caregivers });
    const code = follow('OtpController');
    await code.verifyToken('11987648766', '54321');
    expect(code.getState()).toMatchObject({ result: null, loading: false });
    await code.verifyToken('11987648766', '12345');
    expect(code.getState().result?.member_name).toBe('Caetano Rocha');

    const home = follow('HomeAdherenceController');
    await home.loadPatientsList();
    const [patient] = home.getState().statePatients.patients?.supported_repurchases_info ?? [];
    expect(patient?.cares_info[0]?.member_medications_info[0]?.repurchase_date).toBe('2030-05-10');
    const link = { cpf: benedita.username, member_caregiver_id: patient?.member_caregiver_id ?? 0 };
    const supporting = follow('CaregiverAdherenceController');
    expect(await supporting.caregiverRemoveMember(link)).toBe(true);
    await supporting.listCaregiverMembers();
    expect(supporting.getState().members).toEqual([]);
  });
});
