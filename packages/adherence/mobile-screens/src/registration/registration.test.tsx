import { fireEvent, screen } from '@testing-library/react-native';
import { press, start } from '../testing';

const medication = {
  id: '',
  code: '109000',
  name: 'Losartelva',
  dosage: '50 mg',
  activeIngredientIds: [],
  activeIngredient: '',
  brand: '',
};

it.each([
  ['the chosen reason', 'Diabetes', 'Adicionar', '8'],
  ['no reason', undefined, 'Continuar sem informar o motivo', undefined],
])('adds a medicine with %s, and goes on to its reminder with the same', async (_, reason, add, care) => {
  const { open, navigator, sent } = start({
    'TreatmentRepository.getReasonsByQuery': { listCare: { cares_info: [{ id: '8', name: 'Diabetes' }] } },
    'TreatmentRepository.saveTreatment': {
      registerMedicationTreatment: { member_medication_info: { id: 77, care_info: { id: '8', name: '' } } },
    },
  });
  await open('adherence/treatment-register-motive', { medication });
  await screen.findByText('Diabetes');
  if (reason) await fireEvent.press(screen.getByRole('radio', { name: reason }));
  await fireEvent.press(screen.getByRole('button', { name: add }));
  await press('cadastrar lembrete botão');
  expect(sent.at(-1)).toMatchObject([
    'TreatmentRepository.saveTreatment',
    { data: { member_medication_info: { care_id: care } } },
  ]);
  expect(navigator.endFlow).toHaveBeenCalledWith(
    expect.anything(),
    expect.anything(),
    'adherence/register-reminder',
    expect.objectContaining({ treatmentId: care, medication: expect.objectContaining({ id: '77' }) }),
  );
});
