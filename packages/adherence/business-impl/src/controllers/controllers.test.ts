import { NoConnectionError, NotFoundError } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '..';
import { MedicationTreatment, RunOutReminder, Schedule } from '../model';

const user = { cpf: '52998224725', name: 'Marina Teles' };

function start() {
  const host = startPackages('Calmitov', business);
  host.container
    .single('CacheStore', () => ({ set: async () => {} }) as never)
    .single('DosesToRing', () => ({
      ask: () => async () => {},
      change: async () => {},
      renew: async () => {},
      silence: async () => {},
    }))
    .single('UserRepository', () => {
      return { isUserLoggedIn: async () => true, getCurrentUser: async () => user } as never;
    });
  const answers: Record<string, (variables: never) => unknown> = {
    'OptinRepository.getAdherenceUserStatus': () => ({ adherenceCustomer: { status: 'OPTIN' } }),
    'TreatmentRepository.getNextTreatmentsList': () => ({ listNotifications: { schedules_info: [] } }),
  };
  host.ask.mockImplementation(async (key = '', variables) => answers[key]?.(variables as never));
  return { ...host, answers };
}

const cares = (from: number, length: number) => ({
  listCare: { cares_info: Array.from({ length }, (_, index) => ({ id: `${from + index}`, name: 'a' })) },
});

const noTreatments = () => ({ memberCares: { member_cares_info: [] } });

/** An answer that comes when the test says so. */
function awaited() {
  let resolve: (answer: unknown) => void = () => {};
  const promise = new Promise(done => {
    resolve = done;
  });
  return { promise, resolve };
}

describe('the motives', () => {
  it('ask for a page again that failed, and drop answers to an earlier text', async () => {
    const { container, answers } = start();
    const offsets: string[] = [];
    let isOffline = false;
    answers['TreatmentRepository.getReasonsByQuery'] = ({ filters }: { filters: { offset: string } }) => {
      offsets.push(filters.offset);
      if (isOffline) throw new NoConnectionError();
      return cares(Number(filters.offset), 11);
    };
    const controller = container.inject('TreatmentMotiveController');
    controller.subscribe(() => {});
    await controller.loadInitialList();
    isOffline = true;
    await controller.loadMore();
    expect(controller.getState()).toMatchObject({
      loading: 'idle',
      hasNextPage: true,
      errorMessage: 'Sem conexão com a internet',
    });
    isOffline = false;
    await controller.loadMore();
    expect(offsets).toEqual(['0', '10', '10']);
    expect(new Set(controller.getState().results.map(({ id }) => id)).size).toBe(20);

    const slow = awaited();
    answers['TreatmentRepository.getReasonsByQuery'] = ({ filters }: { filters: { term: string } }) =>
      filters.term === 'dor' ? slow.promise : cares(900, 1);
    const earlier = controller.search('dor');
    await controller.search('dor de');
    slow.resolve(cares(0, 5));
    await earlier;
    expect(controller.getState().results).toEqual([{ id: '900', name: 'a' }]);
  });
});

it('tells what came of a choice, whatever was typed just before', async () => {
  const { container, answers } = start();
  const saved = awaited();
  answers['TreatmentRepository.getTreatment'] = noTreatments;
  answers['TreatmentRepository.saveTreatment'] = () => saved.promise;
  answers['TreatmentRepository.getReasonsByQuery'] = () => cares(0, 1);
  answers['TreatmentRepository.searchMedication'] = () => ({ search: { products: [] } });
  const medicine = {
    id: '',
    code: '109000',
    name: 'Losartelva',
    dosage: '',
    activeIngredientIds: [],
    activeIngredient: '',
    brand: '',
  };
  const motives = container.inject('TreatmentMotiveController');
  const medicines = container.inject('RegisterMedicationController');
  motives.subscribe(() => {});
  medicines.subscribe(() => {});
  const saving = [motives.createTreatment('301', medicine), medicines.onMedicationSelected('301', medicine)];
  await Promise.all([motives.search('dor'), medicines.onSearch('dor')]);
  saved.resolve({ registerMedicationTreatment: { member_medication_info: { id: 7 } } });
  await Promise.all(saving);
  expect(motives.getState().medication?.id).toBe('7');
  expect(medicines.getState().medication?.id).toBe('7');
});

it('shows the last purchases at once when the search is emptied, and asks for them again', async () => {
  const { container, answers } = start();
  const bought = (name: string) => ({ listOrder: { orders: [{ products: [{ name, adherence: true }] }] } });
  answers['TreatmentRepository.lastPurchases'] = () => bought('Losartelva');
  answers['TreatmentRepository.searchMedication'] = () => ({ search: { products: [] } });
  const controller = container.inject('RegisterTreatmentController');
  controller.subscribe(() => {});
  const shown = () => [controller.getState().loading, controller.getState().results.map(({ name }) => name)];
  await controller.onLoadLastPurchases();
  await controller.onSearch('dor');
  expect(shown()).toEqual([false, []]);
  answers['TreatmentRepository.lastPurchases'] = () => bought('Glicomel');
  const asked = controller.onCancelSearch();
  expect(shown()).toEqual([false, ['Losartelva']]);
  await asked;
  expect(shown()).toEqual([false, ['Glicomel']]);
});

describe('the list of treatments', () => {
  const page = (offset: number) => ({
    memberCaresPaginated: {
      member_cares_info: [{ id: `${offset}`, name: 'a', member_medications_info: [] }],
      metadata: { limit: 1, offset, totalCount: 3, pages: 3 },
      total_member_medication: 3,
    },
  });

  it('shows no treatment twice, and stays when a further page fails', async () => {
    const { container, answers } = start();
    const key = 'TreatmentRepository.getTreatmentPaginated';
    answers[key] = ({ offset }: { offset: number }) => page(offset);
    const controller = container.inject('TreatmentListAdherenceController');
    controller.subscribe(() => {});
    const shown = () => controller.getState().treatments.treatments.map(({ id }) => id);
    await controller.loadTratmentList();
    await controller.loadTratmentListMore(1);
    await controller.loadTratmentListMore(1);
    expect(shown()).toEqual(['0', '1']);
    answers[key] = () => Promise.reject(new NoConnectionError());
    await controller.loadTratmentListMore(2);
    expect(shown()).toEqual(['0', '1']);
    expect(controller.getState()).toMatchObject({
      loading: 'loaded',
      treatments: { metadata: { pages: 3 } },
      errorMessage: 'Sem conexão com a internet',
    });
  });
});

it('removes what is left of the reminders when the customer tries again', async () => {
  const { container, ask, answers } = start();
  const controller = container.inject('TreatmentDetailController');
  controller.subscribe(() => {});
  answers['TreatmentRepository.removeReminder'] = () => ({});
  answers['TreatmentRepository.removeRepurchase'] = () => Promise.reject(new NoConnectionError());
  await controller.removeReminder('41', '7');
  expect(controller.getState().errorMessage).toBe('Sem conexão com a internet');
  answers['TreatmentRepository.removeRepurchase'] = () => ({});
  await controller.removeReminder('41', '7');
  expect(controller.getState().successMessage).toBe('Lembrete removido com sucesso');
  const removed = ask.mock.calls.map(([key]) => key).filter(key => key?.includes('.removeRe'));
  expect(removed).toEqual([
    'TreatmentRepository.removeReminder',
    'TreatmentRepository.removeRepurchase',
    'TreatmentRepository.removeRepurchase',
  ]);
});

it('tells the end of a change only to the screen that asked', async () => {
  const { container, navigator, answers } = start();
  const removal = awaited();
  answers['TreatmentRepository.removeTreatment'] = () => removal.promise;
  answers['TreatmentRepository.getTreatment'] = noTreatments;
  answers['TreatmentRepository.saveTreatment'] = () => removal.promise;
  const detail = container.inject('TreatmentDetailController');
  const search = container.inject('RegisterMedicationController');
  const leave = [detail.subscribe(() => {}), search.subscribe(() => {})];
  const medicine = { id: '', code: '1', name: 'Losartelva', dosage: '', activeIngredientIds: [] };
  const changes = [
    detail.removeTreatment('7'),
    search.onMedicationSelected('301', { ...medicine, activeIngredient: '', brand: '' }),
  ];
  for (const close of leave) close();
  const ofNext = jest.fn();
  detail.subscribe(ofNext);
  search.subscribe(ofNext);
  removal.resolve({ registerMedicationTreatment: { member_medication_info: { id: 7 } } });
  await Promise.all(changes);
  expect(ofNext).not.toHaveBeenCalled();
  expect(navigator.endFlow).not.toHaveBeenCalled();
});

it('sends doses by the hour unless they are spread evenly, and no repurchase that is switched off', async () => {
  const { container, ask, answers } = start();
  answers['ReminderRepository.update'] = () => ({ updateSchedule: { id: 1 } });
  const controller = container.inject('EditReminderController');
  controller.subscribe(() => {});
  const reminder = {
    id: '7',
    startDate: new Date(2030, 4, 10, 23),
    endDate: null,
    schedules: ['20:00', '08:00', '14:00'].map(time => new Schedule(time)),
    frequencyType: 'ALTERNATED',
    frequency: '2',
    weekDays: [],
    isFixedInterval: false,
    runOutReminder: new RunOutReminder(false, new Date(), 'WEEKLY'),
  };
  await controller.onSave('301', reminder);
  await controller.onSave('301', { ...reminder, isFixedInterval: true });
  const sent = ask.mock.calls.flatMap(([key, variables]) =>
    key === 'ReminderRepository.update' ? [variables] : [],
  );
  const times = (...all: string[]) => ({ schedule_times_info: all.map(time => ({ time, dose: '1' })) });
  expect(sent[0]).toHaveProperty('data.member_medication_info', { cpf: user.cpf, care_id: '301' });
  expect(sent).toMatchObject([
    { data: { schedule_info: { start_date: '2030-05-10', ...times('08:00', '14:00', '20:00') } } },
    { data: { schedule_info: { days_interval: 2, ...times('20:00', '08:00', '14:00') } } },
  ]);
});

it.each([
  ['every day when no day is named', [], 10, 20],
  ['on its days of the week, in either spelling', ['seg', 'wednesday'], 13, 8],
])('finds the next dose %s', (_, weekDays, day, hour) => {
  const medicine = new MedicationTreatment('1', 'Losartelva', '', '109000', [], {
    startDate: null,
    endDate: null,
    schedules: [new Schedule('08:00'), new Schedule('20:00')],
    frequencyType: 'CUSTOM',
    frequency: null,
    weekDays,
    isFixedInterval: false,
    runOutReminder: new RunOutReminder(),
  });
  // A Friday.
  expect(medicine.findNextDose(new Date(2030, 4, 10, 12))?.at).toEqual(new Date(2030, 4, day, hour));
});

it('has no caregivers where the back end knows of none, but no change that it knows nothing of', async () => {
  const { container, answers } = start();
  const controller = container.inject('CaregiverAdherenceController');
  controller.subscribe(() => {});
  const listed = { member_caregiver_id: 7, caregiver_name: 'João', phone: '11987648766' };
  answers['adherence.caregiver.getCaregiverList'] = () => ({ listCaregivers: { caregivers: [listed] } });
  await controller.listAll();
  const refuse = () => {
    throw new NotFoundError('Cuidador não encontrado');
  };
  answers['adherence.caregiver.updateCaregiver'] = refuse;
  const info = { name: 'João', phone: '11987648766', member_medication_ids: [1], member_caregiver_id: 7 };
  expect(await controller.update({ caregiver_info: info })).toBe(false);
  expect(controller.getState()).toMatchObject({ loading: 'idle', errorMessage: 'Cuidador não encontrado' });
  answers['adherence.caregiver.getCaregiverList'] = refuse;
  expect(await controller.listAll()).toBe(true);
  expect(controller.getState()).toMatchObject({ loading: 'success', caregivers: [] });
});

it('names the screen of an event as the reports know it', async () => {
  const { container, logEvent } = start();
  const analytics = container.inject('AnalyticsAdherenceController');
  await analytics.getEvent('UpdateCaregiver', 'Resume')();
  await analytics.getEvent('RegisterTreatment', 'BackStep')();
  await analytics.getEvent('Onboarding', 'OptIn')(5);
  await analytics.getEvent('Home', 'TabBarClick')('cuidadores');
  const common = { eventCategory: 'adesao', eventAction: 'clicou' };
  expect(logEvent.mock.calls).toEqual([
    [
      'rot_btn_resume',
      {
        screenName: 'rot_scr_cui_active_inv_edit_2',
        eventCategory: 'naRotina',
        eventAction: 'clicou',
        eventLabel: 'rot_btn_resume',
      },
    ],
    [
      'voltar_etapa_anterior',
      { ...common, screeName: 'adicionar_med_2', eventLabel: 'voltar_etapa_anterior' },
    ],
    [
      'concluir_onboarding_adesao',
      { ...common, screenName: 'onboarding_adesao', eventLabel: 'concluir_onboarding' },
    ],
    [
      'rot_btn_cuidadores',
      {
        screenName: 'rot_scr_hom_pac',
        eventCategory: 'naRotina',
        eventAction: 'click',
        eventLabel: 'rot_btn_cuidadores',
      },
    ],
  ]);
});
