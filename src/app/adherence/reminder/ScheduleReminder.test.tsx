import { act, fireEvent, screen } from '@testing-library/react-native';
import { Navigation } from '~/app/core/navigation';
import { backend, renderApp } from '~/testing';

const press = async (role: 'button' | 'radio', name: string | RegExp) =>
  fireEvent.press(await screen.findByRole(role, { name }));

test('who chooses the first doses of a medicine sees those that another phone has set meanwhile', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await renderApp({ customer: { username: 'benedita@exemplo.com', password: 'benedita1' } });
  const treatments = backend.state.treatments;
  const treatment = treatments.find(({ schedule, rebuy }) => !schedule && !rebuy);
  if (!treatment) throw new Error('Each has a reminder');
  const data = { member_medication_id: treatment.id, medication: { medication_name: treatment.name } };
  await act(async () => Navigation.push('ScheduleReminder', { data }));
  await press('radio', 'De tantas em tantas horas');
  await press('button', 'Intervalo');
  await press('button', 'Confirmar');
  await press('button', 'Horário 1');
  await press('button', 'Selecionar');
  await press('button', 'Continuar');
  await press('radio', 'Todos os dias');
  await press('radio', /uso contínuo/);

  backend.misbehave({ operation: 'member-medication', kind: 'lost' });
  await press('button', 'Salvar lembrete');
  await screen.findByText(/^Algo deu errado/);
  expect(treatment.schedule).toBeUndefined();

  const others = treatments.find(({ schedule }) => schedule?.times[0]?.time === '07:30')?.schedule;
  treatment.schedule = others;
  await press('button', 'Salvar lembrete');
  await screen.findByText(/^Este lembrete mudou/);
  expect(await screen.findByRole('button', { name: 'Horário 1: 07:30' })).toBeOnTheScreen();
  expect(treatment.schedule).toBe(others);
});
