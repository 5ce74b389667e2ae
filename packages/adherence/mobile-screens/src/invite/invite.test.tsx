import { act, fireEvent, screen } from '@testing-library/react-native';
import { press, start } from '../testing';

const medication = (id: number, repurchase_date?: string) => ({
  member_medication_id: id,
  repurchase_date,
  medication_info: { medication_name: `Remédio ${id}`, dosage: '50 mg' },
});
const caregiver = {
  member_caregiver_id: 71,
  caregiver_name: 'Caetano',
  caregiver_status: 'ACCEPTED',
  phone: '11987650988',
  cares_info: [{ id: 3, name: 'Diabetes', member_medications_info: [medication(7, '2030-05-10')] }],
};
const selected = (value: string, treatmentName: string, repurchase_date?: Date) => ({
  value,
  medication: `Remédio ${value}`,
  treatment: treatmentName,
  treatmentName,
  repurchase_date,
});
const treatments = {
  memberCaresPaginated: {
    member_cares_info: [],
    total_member_medication: 0,
    metadata: { limit: 15, offset: 0, totalCount: 0, pages: 0 },
  },
};

it('invites somebody once, by a mobile number and with the accents of their name', async () => {
  const { open, sent } = start({
    'adherence.caregiver.createCaregiver': { registerCaregiver: { message: 'OK' } },
  });
  const day = new Date(2030, 4, 10);
  const selectedMedications = [selected('9', 'Dor', day), selected('7', 'Diabetes', day)];
  await open('adherence/caregiver-register-adherence', { selectedMedications, step: 2 });
  const [name, phone] = screen.getAllByTestId('rot_name');
  if (!name || !phone) throw new Error('No fields');
  await fireEvent.changeText(name, 'João 2 Silva!');
  await fireEvent.changeText(phone, '1133334444');
  await press('Continuar');
  expect(screen.queryByText('Está tudo certo?')).toBeNull();
  await fireEvent.changeText(phone, '11987654321');
  await press('Continuar');
  expect(screen.getByText('Dor, Diabetes')).toBeOnTheScreen();

  const button = screen.getByLabelText('Enviar convite');
  await act(async () => {
    void fireEvent.press(button);
    void fireEvent.press(button);
  });
  expect(await screen.findByText('Convite enviado!')).toBeOnTheScreen();
  const invitations = sent.filter(([key]) => key === 'adherence.caregiver.createCaregiver');
  expect(invitations.map(([, variables]) => variables)).toEqual([
    {
      data: {
        cpf: '52998224725',
        name: 'MARINA TELES',
        caregiver_info: {
          name: 'João Silva',
          phone: '11987654321',
          email: null,
          member_medication_ids: [9, 7],
        },
      },
    },
  ]);
});

it('asks first for the day on which a shared medicine is to be bought again', async () => {
  const { open, navigate, logEvent } = start({ 'TreatmentRepository.getTreatmentPaginated': treatments });
  const care = { id: 3, name: 'Diabetes', member_medications_info: [medication(7)] };
  await open('adherence/caregiver-edit-adherence', { caregiver: { ...caregiver, cares_info: [care] } });
  await press('Continuar');
  expect(screen.getByText('Falta a data de recompra')).toBeOnTheScreen();
  expect(logEvent).not.toHaveBeenCalled();
  await press('Configurar recompra');
  expect(navigate).toHaveBeenCalledWith(
    'adherence/schedule-rebuy-register-adherence',
    expect.objectContaining({ selectedMedications: [expect.objectContaining({ value: '7' })] }),
  );
});

it('keeps the name and the phone of a caregiver who has accepted', async () => {
  const { open, sent } = start({
    'TreatmentRepository.getTreatmentPaginated': treatments,
    'adherence.caregiver.updateCaregiver': { updateCaregiver: {} },
  });
  await open('adherence/caregiver-edit-adherence', { caregiver });
  expect(screen.getByText('Passo 1 de 2')).toBeOnTheScreen();
  await press('Continuar');
  await press('Salvar alterações');
  expect(await screen.findByText('Alterações salvas!')).toBeOnTheScreen();
  expect(sent.at(-1)?.[1]).toMatchObject({
    data: {
      member_caregiver_id: 71,
      caregiver_info: { name: 'Caetano', phone: '11987650988', member_medication_ids: [7] },
    },
  });
});

it('saves the missing days and goes on with all that was chosen', async () => {
  const { open, navigate, sent } = start({
    'adherence.caregiver.createMultipleRepurchase': { registerMultipleRepurchase: { message: 'OK' } },
  });
  // 22:00 in Brasília, when it is the next day already by universal time.
  jest.useFakeTimers({ now: new Date(2025, 4, 10, 22), doNotFake: ['setImmediate', 'queueMicrotask'] });
  const selectedMedications = [selected('9', 'Dor', new Date(2030, 4, 10)), selected('7', 'Diabetes')];
  await open('adherence/schedule-rebuy-register-adherence', { selectedMedications });
  expect(screen.getByLabelText('Salvar')).toBeDisabled();
  await press('Data de envio do lembrete');
  await press('Confirmar data de envio');
  await press('Salvar');
  await act(async () => {});
  jest.useRealTimers();
  expect(sent.at(-1)?.[1]).toMatchObject({
    data: {
      repurchases_info: [
        { member_medication_id: 7, repurchase_date: '2025-05-11', repurchase_frequency_type: 'MONTHLY' },
      ],
    },
  });
  expect(navigate).toHaveBeenCalledWith('adherence/caregiver-register-adherence', {
    step: 2,
    selectedMedications: [
      selectedMedications[0],
      { ...selectedMedications[1], repurchase_date: new Date(2025, 4, 11) },
    ],
  });
});
