import { act, screen } from '@testing-library/react-native';
import { NoConnectionError, NotFoundError } from '@zq-bc/ports';
import { press, start } from '../testing';

const medicine = (id: number, repurchase_date: string | null) => ({
  member_medication_id: id,
  repurchase_date,
  medication_info: { medication_name: `Remédio ${id}`, dosage: null },
});

it('shows what is to be bought first for those whom the customer supports', async () => {
  const { open, navigate } = start({
    'adherence.caregiver.listPatientsNextRepurchases': {
      listPatientsNextRepurchases: {
        total_member_supported: 1,
        supported_repurchases_info: [
          {
            member_caregiver_id: 1,
            member_name: 'Benedita',
            cares_info: [
              {
                id: 3,
                name: 'Diabetes',
                member_medications_info: [medicine(1, null), medicine(2, '2030-05-10')],
              },
              { id: 4, name: 'Outros', member_medications_info: [medicine(3, '2030-03-02')] },
            ],
          },
        ],
      },
    },
  });
  await open('adherence/home-adherence');
  expect(await screen.findByText('Próxima data: 02/03/2030')).toBeOnTheScreen();
  expect(screen.getByText('Olá, Marina!')).toBeOnTheScreen();
  await press('Adicionar tratamento');
  expect(navigate).toHaveBeenLastCalledWith('adherence/oneclick-zolt');
});

it('claims nothing about the supported people while the treatments are still on their way', async () => {
  let answer = (_: object) => {};
  const late = new Promise<object>(resolve => {
    answer = resolve;
  });
  const { open } = start({
    'TreatmentRepository.getNextTreatmentsList': late,
    'adherence.caregiver.listPatientsNextRepurchases': new NotFoundError('Nada'),
  });
  await open('adherence/home-adherence');
  expect(await screen.findByText('Olá, Marina!')).toBeOnTheScreen();
  expect(screen.queryByText('Não há apoio cadastrado.')).toBeNull();
  await act(async () => answer({}));
  expect(await screen.findByText('Não há apoio cadastrado.')).toBeOnTheScreen();
});

it('says when only the supported people could not be loaded', async () => {
  const { open } = start({ 'adherence.caregiver.listPatientsNextRepurchases': new NoConnectionError() });
  await open('adherence/home-adherence');
  expect(await screen.findByText('Sem conexão com a internet')).toBeOnTheScreen();
  expect(screen.queryByText('Não há apoio cadastrado.')).toBeNull();
});

it('says that something could not be loaded, and never that there is nothing', async () => {
  const offline = new NoConnectionError();
  const answers: Record<string, unknown> = {
    'TreatmentRepository.getNextTreatmentsList': offline,
    'adherence.caregiver.getCaregiverList': offline,
    'adherence.caregiver.listPatientsNextRepurchases': offline,
  };
  const { open } = start(answers);
  await open('adherence/home-adherence');
  expect(await screen.findByText('Sem conexão com a internet')).toBeOnTheScreen();
  await act(async () => {});
  expect(screen.queryByText('Não há apoio cadastrado.')).toBeNull();
  expect(screen.queryByText(/^Cadastre seus medicamentos/)).toBeNull();
  await press('Cuidadores');
  expect(await screen.findByLabelText('Convidar cuidador.')).toBeOnTheScreen();
  expect(await screen.findByText('Sem conexão com a internet')).toBeOnTheScreen();
  expect(screen.queryByText('Convide um novo cuidador!')).toBeNull();

  answers['adherence.caregiver.getCaregiverList'] = new NotFoundError('Nada');
  answers['adherence.caregiver.listPatientsNextRepurchases'] = {};
  await press('Tentar novamente');
  expect(await screen.findByText('Convide um novo cuidador!')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Tentar novamente')).toBeNull();
  expect(screen.queryByText('Sem conexão com a internet')).toBeNull();
});
