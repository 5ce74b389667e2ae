import { act, screen } from '@testing-library/react-native';
import { MedicationTreatment, RunOutReminder } from '@zq-bc-adherence/business-impl/contracts';
import { press, start } from '../testing';

const reminder = {
  id: '41',
  startDate: new Date(2025, 3, 2),
  endDate: null,
  schedules: [{ time: '08:00', quantity: '1' }],
  frequencyType: 'RECURRENT',
  frequency: null,
  weekDays: [],
  isFixedInterval: false,
  runOutReminder: new RunOutReminder(),
};
const medication = new MedicationTreatment('7', 'Losartelva', '50 mg', '109000', [], reminder);

it('shows what was changed meanwhile, and keeps the new reason when the reminder is edited', async () => {
  const record = {
    member_medication_id: 7,
    care_info: { id: '9', name: 'Diabetes' },
    medication_info: { code: '109000', medication_name: 'Losartelva', active_ingredients: [] },
    schedule_info: {
      id: 41,
      schedule_type: 'RECURRENT',
      start_date: '2025-04-02',
      schedule_times_info: [{ time: '21:00', dose: 1 }],
    },
  };
  const { container, navigate, open } = start({
    'TreatmentRepository.getTreatmentDetails': {
      treatmentAdherenceId: { member_medication_info: record },
    },
  });
  let comeToFront = () => {};
  container.single('ScreenNavHook', () => ({
    useLeaveQuestion() {},
    useClosePage: () => () => true,
    useVisitEffect() {},
    useFocusEffect(effect) {
      comeToFront = effect;
    },
  }));
  await open('adherence/treatment-detail', {
    medication,
    treatment: { id: '3', name: 'Pressão alta', medications: [medication] },
  });
  await act(async () => comeToFront());
  expect(screen.getByText('08:00 · 1 dose')).toBeOnTheScreen();
  await act(async () => comeToFront());
  expect(screen.getByText('21:00 · 1 dose')).toBeOnTheScreen();
  expect(screen.getByText('Diabetes')).toBeOnTheScreen();
  await press('Editar lembrete');
  expect(navigate).toHaveBeenLastCalledWith(
    'adherence/edit-reminder',
    expect.objectContaining({ treatmentId: '9' }),
  );
});
