import { act, screen } from '@testing-library/react-native';
import { NoConnectionError } from '@zq-bc/ports';
import { press, start } from '../testing';
import { daysUntil, sinceText } from './wholeDays';

const person = { member_caregiver_id: 71, phone: '11987654321', cares_info: [], accepted_at: null };
const member = { ...person, member_name: 'Benedita' };
const members = { listCaregiverMembers: { caregivers: [member] } };

it.each([
  ['2025-05-10', 0],
  ['2025-05-11', 0],
  ['2025-05-13', 2],
  ['2025-05-07', -3],
])('counts whole days until local midnight of %s', (day, days) => {
  jest.useFakeTimers({ now: new Date(2025, 4, 10, 22) });
  expect(`${daysUntil(day)}`).toBe(`${days}`);
  jest.useRealTimers();
});

it('says since when somebody is looked after', () => {
  jest.useFakeTimers({ now: new Date(2025, 4, 10, 8) });
  const days = [10, 9, 2].map(day => sinceText(new Date(2025, 4, day, 23).toISOString()));
  expect(days).toEqual(['desde hoje', 'há 1 dia', 'há 8 dias']);
  jest.useRealTimers();
});

it('leaves somebody whom the customer supports for a removal alone, and not for a late list', async () => {
  const { open, container, navigator, sent } = start({
    'adherence.caregiver.listCaregiverMembers': members,
    'adherence.caregiver.caregiverRemoveMember': { caregiverRemoveMember: { message: 'OK' } },
  });
  await open('adherence/patient-details-adherence', { patient: member });
  await act(() => container.inject('CaregiverAdherenceController').listCaregiverMembers());
  expect(navigator.endFlow).not.toHaveBeenCalled();

  await press('Descadastrar');
  await press('descadastrar botão');
  expect(sent.at(-1)).toEqual([
    'adherence.caregiver.caregiverRemoveMember',
    { data: { cpf: '52998224725', member_caregiver_id: 71 } },
  ]);
  expect(navigator.endFlow).toHaveBeenCalledWith(
    expect.anything(),
    expect.anything(),
    'adherence/home-adherence',
    {
      canShowCaregiverTab: true,
    },
  );
});

it('says why the people could not be loaded, and asks again', async () => {
  const { open, ask } = start({ 'adherence.caregiver.listCaregiverMembers': new NoConnectionError() });
  await open('adherence/patient-list-adherence');
  expect(await screen.findByText('Sem conexão com a internet')).toBeOnTheScreen();
  expect(screen.queryByLabelText('Carregando')).toBeNull();
  ask.mockResolvedValue(members);
  await press('Tentar novamente');
  expect(await screen.findByText('Pessoas que apoio (1)')).toBeOnTheScreen();
});

it('says until when a code holds by the calendar here, and when it no longer does', async () => {
  // The next day already by universal time
  jest.useFakeTimers({ now: new Date(2025, 4, 10, 22), doNotFake: ['setImmediate', 'queueMicrotask'] });
  const expiration_date = new Date(2025, 4, 10, 23).toISOString();
  const caregiver = { ...person, caregiver_name: 'Caetano', caregiver_status: 'PENDING', expiration_date };
  const { open } = start();
  await open('adherence/caregiver-details-adherence', { caregiver });
  expect(screen.getByText(/O código vale até 10\/05\/2025\.$/)).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(2 * 3_600_000));
  expect(screen.getByText(/^Caetano não aceitou o convite a tempo\./)).toBeOnTheScreen();
  jest.useRealTimers();
});

it('offers a new code only until the invitation was accepted', async () => {
  const caregiver = { ...person, caregiver_name: 'Caetano', caregiver_status: 'PENDING' };
  const accepted = { ...caregiver, caregiver_status: 'ACTIVE' };
  const { open, sent } = start({
    'adherence.caregiver.getCaregiverList': { listCaregivers: { caregivers: [accepted] } },
  });
  await open('adherence/caregiver-details-adherence', { caregiver });
  expect(await screen.findByText('Caetano cuida de você.')).toBeOnTheScreen();
  expect(screen.queryByText('Reenviar código')).toBeNull();
  await press('Descadastrar cuidador');
  expect(screen.getByText('Descadastrar cuidador?')).toBeOnTheScreen();
  expect(sent).toHaveLength(1);
});
