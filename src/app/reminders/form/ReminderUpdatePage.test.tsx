import { act, fireEvent, screen } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { PushNotificationService } from '~/app/core/push';
import { Localized } from '~/app/core/texts';
import { backend, logInAbove, renderApp } from '~/testing';
import { ReminderProvider } from '../state/ReminderProvider';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const CHANGED = 'Este lembrete mudou desde que você o abriu. Confira como ele está agora.';
const SAVED = 'Lembrete atualizado!';

const stored = () => backend.state.reminders[0];
const sent = () => backend.operations.filter(({ name }) => name === 'UpdateReminder');
const save = async () => fireEvent.press(await screen.findByRole('button', { name: 'Salvar alterações' }));
const switchOff = async () =>
  fireEvent(await screen.findByLabelText('Lembrar de comprar'), 'valueChange', false);

/** One tablet a day, for six days so far */
let reminders: ReminderProvider;
beforeEach(async () => {
  for (const channel of ['log', 'warn'] as const) jest.spyOn(console, channel).mockImplementation();
  jest.spyOn(PushNotificationService.prototype, 'checkPermission').mockResolvedValue(true);
  await renderApp({ customer: benedita });
  reminders = Container.get(ReminderProvider);
  await act(() => reminders.whenLoaded());
  const [reminder] = reminders.state.reminderList;
  if (reminder) await act(async () => Navigation.push('ReminderUpdatePage', { reminder }));
  await switchOff();
});

test('who has said "Já comprei" at the notice sees the new package before the form saves anything', async () => {
  await act(() => reminders.restart(801));
  const { startDate = '' } = stored() ?? {};
  await save();
  await screen.findByText(CHANGED);
  const [year, month, day] = startDate.slice(0, 10).split('-');
  const start = await screen.findByLabelText('Início do tratamento');
  expect(start).toHaveAccessibilityValue({ text: `${day}/${month}/${year}` });
  expect(sent()).toHaveLength(1);

  await switchOff();
  await save();
  await screen.findByText(SAVED);
  expect(stored()).toMatchObject({ startDate, isRebuyReminder: false });
});

test('"Já comprei" keeps what is being saved at that moment', async () => {
  const { startDate } = stored() ?? {};
  backend.misbehave({ operation: 'list-reminder', kind: 'late', delay: 100 });
  await save();
  await act(() => reminders.restart(801));
  await screen.findByText(SAVED);
  expect(stored()).toMatchObject({ isRebuyReminder: false });
  expect(stored()?.startDate).not.toBe(startDate);
});

test('nothing is saved while nobody can tell how the reminder is, nor after it was removed', async () => {
  backend.misbehave({ operation: 'list-reminder', kind: 'lost' });
  await save();
  await screen.findByText(Localized.strings.errors.genericErrorMessage);
  backend.state.reminders = [];
  await save();
  await screen.findByText('Este lembrete não existe mais.');
  expect(sent()).toEqual([]);
});

test("the customer's own changes are no news", async () => {
  backend.misbehave({ operation: 'update-reminder', kind: 'cut', times: 2 });
  await save();
  await screen.findByText(/^Não recebemos a resposta/);
  // The whole package at once: it is used up, and the form stays.
  await fireEvent.changeText(screen.getByLabelText('Quantidade'), '30');
  await save();
  await screen.findByText(Localized.strings.reminder.usedUp.doses);
  await fireEvent.changeText(screen.getByLabelText('Quantidade'), '1');
  for (const operation of ['list-reminder', 'Relogin'])
    backend.misbehave({ operation, kind: 'expired-token' });
  await save();
  await logInAbove(benedita);
  await save();
  await screen.findByText(SAVED);
  expect(stored()).toMatchObject({ dosage: 1, isRebuyReminder: false });
});
