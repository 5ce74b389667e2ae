/*
 * Plays the reminder screens as a customer would, by labels and roles, and compares what they show
 * with the requests that go out. The clock stands late on 10 May 2025, which brings out any mix-up
 * of local and universal days. Some tests start from a plain medicine without a reminder, others
 * from a stored answer that the repository has turned into a treatment. Changing that stored
 * answer after the screen is open plays the part of another phone.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { noDoseLeft } from '@zq-bc-adherence/business-impl/rules';
import { press, start } from '../testing';

// Months count from 0, so 4 is May. Three hours behind universal time, 22:00 on the 10th is 01:00
// on the 11th there. The two functions left real let pending promises go on without moving the
// clock.
beforeEach(() => {
  // 22:00 in Brasília, when it is the next day already by universal time.
  jest.useFakeTimers({ now: new Date(2025, 4, 10, 22), doNotFake: ['setImmediate', 'queueMicrotask'] });
});
// Keeps the faked clock from reaching beyond the test that set it.
afterEach(() => jest.useRealTimers());

/**
 * Moves a picker's wheel on by one, by the action that a screen reader would send.
 */
const turn = (wheel: string) =>
  fireEvent(screen.getByRole('adjustable', { name: wheel }), 'accessibilityAction', {
    nativeEvent: { actionName: 'increment' },
  });

/** A medicine with its reminders as they are stored. */
const stored = (rebuy: object, schedule_info: object | null = null) => ({
  member_medication_id: 7,
  medication_info: { code: '109000', medication_name: 'Losartelva', dosage: '50 mg', active_ingredients: [] },
  care_info: { id: '3', name: 'Pressão alta' },
  schedule_info,
  ...rebuy,
});

/**
 * Every 3 days from 2 April: 11 May is 39 days later, so it is a dose day, while 10 May, after 38,
 * is not. Hence the next dose falls on the day after the faked today.
 */
const schedule = {
  id: 41,
  schedule_type: 'ALTERNATED',
  is_fixed_time: true,
  start_date: '2025-04-02',
  end_date: null,
  days_interval: 3,
  schedule_times_info: [
    { time: '08:00', dose: 0.5 },
    { time: '20:00', dose: 2 },
  ],
  schedule_week_days_info: [],
};

async function openStored(
  route: 'adherence/edit-reminder' | 'adherence/register-reminder',
  member_medication_info: object,
) {
  // The answer keeps the very object it is given, so a test can change that object later and the
  // next read finds the change.
  const host = start({
    'TreatmentRepository.getTreatmentDetails': { treatmentAdherenceId: { member_medication_info } },
  });
  // Goes through the repository because the form reads a reminder only from a
  // "MedicationTreatment"; a plain object would open as a medicine without one.
  const { id, medications } = await host.container.inject('TreatmentRepository').getTreatment('7', '');
  await host.open(route, { medication: medications, treatmentId: id });
  // Leaves the reads out, so an empty list means that nothing was written. It is worked out at
  // each call, not when the screen opens.
  const changes = () => host.sent.filter(([key]) => !key.includes('.get'));
  return { changes };
}

/**
 * Not a "MedicationTreatment", so the steps begin with an empty form, as for a medicine added just
 * now.
 */
const medicine = {
  id: '7',
  name: 'Losartelva',
  dosage: '50 mg',
  code: '109000',
  activeIngredientIds: [],
};

it('moves the doses of a day and leaves their amounts and their days as they are', async () => {
  const rebuy = { repurchase_date: '2025-06-01', repurchase_frequency_type: 'MONTHLY' };
  const { changes } = await openStored('adherence/edit-reminder', stored(rebuy, schedule));
  await press('Horário 1: 08:00');
  // One notch takes the first dose from 08:00 to 09:00, and the second has to follow from 20:00 to
  // 21:00.
  await turn('selecione intervalo horas');
  await press('selecionar');
  await press('Continuar');
  // The text names the next dose, 11 May, and not the stored start of 2 April.
  expect(screen.getByText(/cada 3 dias começando em 11\/05\/2025/)).toBeOnTheScreen();
  // The stored purchase date had this switch on, so the press turns it off and a removal is due.
  await fireEvent.press(await screen.findByRole('switch'));
  await press('Salvar');
  expect(await screen.findByText('Lembrete atualizado!')).toBeOnTheScreen();
  // The order counts as well: the removal goes out before the update.
  expect(changes().map(([key]) => key)).toEqual([
    'TreatmentRepository.removeRepurchase',
    'ReminderRepository.update',
  ]);
  // The start stays 2 April although the treatment has no end, because neither new hours nor the
  // purchase switch begins it anew.
  expect(changes()[1]?.[1]).toMatchObject({
    scheduleId: 41,
    data: {
      schedule_info: {
        start_date: '2025-04-02',
        days_interval: 3,
        schedule_times_info: [
          { time: '09:00', dose: '0.5' },
          { time: '21:00', dose: '2' },
        ],
      },
    },
  });
});

it('says of the next dose that it is today once the day has come', async () => {
  await openStored('adherence/edit-reminder', stored({}, schedule));
  await press('Continuar');
  expect(screen.getByText(/cada 3 dias começando em 11\/05\/2025/)).toBeOnTheScreen();
  // Three hours on from 22:00 it is 01:00 on 11 May, so the same dose day is now called today
  // without any press.
  await act(async () => jest.advanceTimersByTime(3 * 3_600_000));
  expect(screen.getByText(/cada 3 dias começando hoje/)).toBeOnTheScreen();
});

it('promises no notice for a treatment that is over', async () => {
  // The end lies one day before the faked today, so no next day is found and "rings" is false.
  await openStored('adherence/edit-reminder', stored({}, { ...schedule, end_date: '2025-05-09' }));
  await press('Continuar');
  await press('Salvar');
  expect(await screen.findByText('Lembrete atualizado!')).toBeOnTheScreen();
  expect(screen.getByText(noDoseLeft)).toBeOnTheScreen();
  expect(screen.queryByText(/Avisamos você/)).toBeNull();
});

it('sends the days that the screen shows, also late in the evening', async () => {
  const { open, sent } = start();
  await open('adherence/register-reminder', { medication: medicine, treatmentId: '3' });
  await press('De tantas em tantas horas');
  await press('Intervalo');
  // Two notches come to three doses a day, which is one every 8 hours from 08:00 on.
  await turn('Intervalo');
  await turn('Intervalo');
  await press('selecionar');
  // The third hour follows from the first and can't be set by itself.
  expect(screen.getByLabelText('Horário 3: 00:00')).toBeDisabled();
  await press('Continuar');
  await press('Dias da semana');
  await press('SEX');
  await press('Início e fim definidos');
  // The suggested start is the local 10 May; a day taken from universal time would read
  // 11/05/2025.
  await press('Data do início do tratamento: 10/05/2025');
  await press('Próximo mês');
  await press('Sexta, 20 de junho de 2025');
  await press('Confirmar');
  // This start is given up again: choosing a treatment without an end sets it back to today, so
  // 2025-05-10 has to go out below and not 2025-06-20.
  expect(screen.getByLabelText('Data do início do tratamento: 20/06/2025')).toBeOnTheScreen();
  // Its start isn't asked for any more.
  await press('Sem data de término (uso contínuo)');
  await fireEvent.press(screen.getByRole('switch'));
  await press('Data do aviso');
  await press('Confirmar');
  // Confirming without picking a day gives 11 May, the day after the faked today.
  expect(screen.getByLabelText('Data do aviso: 11/05/2025')).toBeOnTheScreen();
  // The purchase reminder has its date but no repetition yet, which is enough to hold the whole
  // form back.
  expect(screen.getByLabelText('Cadastrar')).toBeDisabled();
  await press('Repetição');
  await press('selecionar');
  await press('Cadastrar');
  await screen.findByText('Lembrete cadastrado!');
  // Here "SEX" has become "friday", the three hours keep their order from the first dose on, and
  // the missing end is sent as null.
  expect(sent[0]).toMatchObject([
    'ReminderRepository.create',
    {
      data: {
        member_medication_info: {
          care_id: '3',
          repurchase_date: '2025-05-11',
          repurchase_frequency_type: 'WEEKLY',
        },
        schedule_info: {
          type: 'CUSTOM',
          start_date: '2025-05-10',
          end_date: null,
          is_fixed_time: true,
          schedule_week_days_info: ['friday'],
          schedule_times_info: [
            { time: '08:00', dose: 1 },
            { time: '16:00', dose: 1 },
            { time: '00:00', dose: 1 },
          ],
        },
      },
    },
  ]);
});

/**
 * Goes from an empty step 1 to the press that saves. It needs a form without a type or doses,
 * since it looks for the label of an hour not yet chosen.
 */
async function fill() {
  await press('Em horários que eu escolho');
  await press('inserir horário 1');
  await press('selecionar');
  await press('Continuar');
  await press('Todos os dias');
  await press('Sem data de término (uso contínuo)');
  await press('Cadastrar');
}

it("leaves another phone's day to buy again as it is when the doses are new", async () => {
  const medication = stored({ repurchase_date: '2025-06-01', repurchase_frequency_type: 'MONTHLY' });
  const { changes } = await openStored('adherence/register-reminder', medication);
  // Another phone moves the purchase date after this screen has read the old one.
  Object.assign(medication, { repurchase_date: '2025-06-15' });
  await fill();
  expect(await screen.findByText(/^Este lembrete mudou/)).toBeOnTheScreen();
  // The first try may write nothing, or it would put 1 June back over the other phone's 15 June.
  expect(changes()).toEqual([]);
  // Everything has to be filled in again: the stored reminder has no id, so only its purchase part
  // comes back into the form.
  await fill();
  expect(await screen.findByText('Lembrete cadastrado!')).toBeOnTheScreen();
  expect(changes()).toMatchObject([
    ['ReminderRepository.create', { data: { member_medication_info: { repurchase_date: '2025-06-15' } } }],
  ]);
});

it('shows the doses that another phone has set while the first ones were chosen here, and changes those', async () => {
  const medication = stored({});
  const { changes } = await openStored('adherence/register-reminder', medication);
  // Now the other phone adds doses where this screen knew of none.
  Object.assign(medication, { schedule_info: schedule });
  await fill();
  expect(await screen.findByText(/^Este lembrete mudou/)).toBeOnTheScreen();
  // The form shows the other phone's 08:00 and no longer the hour that was picked here.
  expect(screen.getByRole('button', { name: 'Horário 1: 08:00' })).toBeOnTheScreen();
  expect(changes()).toEqual([]);
  // Nothing is filled in this time, because the stored doses and days already make both steps
  // complete.
  await press('Continuar');
  await press('Cadastrar');
  expect(await screen.findByText('Lembrete cadastrado!')).toBeOnTheScreen();
  // An update of 41 and not a second creation, since the medicine now has a reminder with an id.
  expect(changes()).toMatchObject([['ReminderRepository.update', { scheduleId: 41 }]]);
});

it('takes no hour twice', async () => {
  const { open } = start();
  await open('adherence/register-reminder', { medication: medicine, treatmentId: '3' });
  await press('Em horários que eu escolho');
  await press('inserir horário 1');
  // Confirming the wheel untouched picks 00:00.
  await press('selecionar');
  expect(screen.getByLabelText('Continuar')).toBeEnabled();
  await press('Adicionar horário');
  await press('inserir horário 2');
  await press('selecionar');
  // Both doses are at 00:00 now, and the later one gets the message.
  expect(screen.getByText('Você já escolheu este horário.')).toBeOnTheScreen();
  expect(screen.getByLabelText('Continuar')).toBeDisabled();
  await press('Horário 2: 00:00');
  // From 00:00 to 01:00, which sets the two doses apart again.
  await turn('selecione intervalo horas');
  await press('selecionar');
  expect(screen.getByLabelText('Continuar')).toBeEnabled();
});

it('speaks of days alone while the hours are unknown', async () => {
  const { open } = start();
  // Opened directly, so no earlier screen has given the controller any doses to speak of.
  await open('adherence/reminder-register-details', { treatmentId: '3', typeOfInterval: 'free-hours' });
  await press('Dias alternados');
  await press('15');
  // The form starts on the faked today, so the first of the days 15 apart is today itself, and the
  // sentence names no hour.
  expect(screen.getByText('O medicamento será tomado à cada 15 dias começando hoje.')).toBeOnTheScreen();
});
