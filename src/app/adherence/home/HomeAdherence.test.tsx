import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { clock } from '@zq-bc/ports';
import { noDoseLeft } from '@zq-bc-adherence/business-impl/rules';
import { AccessibilityInfo, AppState, type TextProps } from 'react-native';
import { Container } from '~/app/core/container';
import { getNavigationRef, Navigation } from '~/app/core/navigation';
import { PushNotificationService } from '~/app/core/push';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { backend, renderApp } from '~/testing';
import { AdherenceProvider } from '../state/AdherenceProvider';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };

const texts = { includeHiddenElements: true };

test('a changed reminder of a treatment that is over promises no notice', async () => {
  await renderApp({ customer: { username: 'benedita@exemplo.com', password: 'benedita1' } });
  const [treatment] = backend.state.treatments;
  Object.assign(treatment?.schedule ?? {}, { startDate: '2025-01-01', endDate: '2025-01-31' });
  const [item] = await Container.get(AdherenceProvider).memberMedication();
  if (!item?.schedule_info) throw new Error('Nothing to change');
  const {
    medication_info: medication,
    care_info: care,
    member_medication_id,
    schedule_info,
    ...rebuy
  } = item;
  const params = { ...rebuy, medication, care, member_medication_id: String(member_medication_id) };
  await act(async () => Navigation.push('ScheduleReminderEdit', { ...params, schedule_info }));
  const { continue: goOn, register } = Localized.strings.adherence.scheduleReminder;
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockClear();
  await fireEvent.press(await screen.findByRole('button', { name: goOn }));
  await waitFor(() => {
    const focused = focus.mock.lastCall?.[0] as unknown as { props: TextProps } | undefined;
    expect(focused?.props.accessibilityLabel).toBe('Lembrete, Passo 2 de 2');
  });
  // The phone's way back leads one step back, and the next one out of the flow.
  await act(async () => getNavigationRef(isOn('enable_boilerplate_micro4x')).navigationRef.goBack());
  await fireEvent.press(await screen.findByRole('button', { name: goOn }));
  await fireEvent.press(await screen.findByRole('button', { name: register }));
  expect(await screen.findByText('Lembrete atualizado!')).toBeOnTheScreen();
  expect(screen.getByText(noDoseLeft)).toBeOnTheScreen();
});

test('a treatment shows the hours that another phone has set meanwhile', async () => {
  await renderApp({ customer: { username: 'benedita@exemplo.com', password: 'benedita1' } });
  const medications = await Container.get(AdherenceProvider).memberMedication();
  const itemContent = medications.find(({ schedule_info }) => schedule_info);
  if (!itemContent) throw new Error('Nothing to change');
  const treatment = backend.state.treatments.find(({ id }) => id === itemContent.member_medication_id);
  for (const time of treatment?.schedule?.times ?? []) time.time = '10:45';
  await act(async () => Navigation.push('DetailsTreatment', { itemContent }));
  expect(await screen.findAllByText(/^10:45/)).not.toHaveLength(0);
});

test('a treatment that another phone has removed is shown no more', async () => {
  await renderApp({ customer: { username: 'benedita@exemplo.com', password: 'benedita1' } });
  const [itemContent] = await Container.get(AdherenceProvider).memberMedication();
  if (!itemContent) throw new Error('Nothing to remove');
  const isOther = ({ id }: { id: number }) => id !== itemContent.member_medication_id;
  backend.state.treatments = backend.state.treatments.filter(isOther);
  await act(async () => Navigation.push('DetailsTreatment', { itemContent }));
  const { gone, removeTreatment } = Localized.strings.adherence.detailsAdherenceTreatment;
  expect(await screen.findByText(gone)).toBeOnTheScreen();
  expect(screen.queryByText(removeTreatment)).toBeNull();
});

test('who has no notices allowed hears so with a changed reminder, until they are', async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener');
  await renderApp({ customer: marina });
  await act(async () => Navigation.showOverlay('UpdatedReminderNotificationBottomSheet', { payload: [] }));
  const { notificationsOff } = Localized.strings.adherence.homeAdherence;
  expect(await screen.findByText(notificationsOff)).toBeOnTheScreen();
  jest.spyOn(PushNotificationService.prototype, 'checkPermission').mockResolvedValue(true);
  await act(async () => {
    for (const [, listener] of listeners.mock.calls) listener('active');
  });
  expect(screen.queryByText(notificationsOff)).toBeNull();
});

test('who has not joined the programme is invited, but not when nobody could tell', async () => {
  backend.misbehave({ operation: 'adherence-customer', kind: 'error' });
  await renderApp({ customer: marina, page: 'HomeAdherence' });
  expect(await screen.findByText('Você ainda não cadastrou tratamentos.')).toBeVisible();

  await act(async () => Navigation.pop());
  await act(async () => Navigation.push('HomeAdherence'));
  await screen.findByText('Começar', texts);
  expect(screen.queryByText('Novo tratamento', texts)).toBeNull();
});

test('who comes back after days reads which doses are next by then, also without a connection', async () => {
  const at = (day: number, hour: number) => new Date(2031, 2, day, hour, 30);
  const now = jest.spyOn(clock, 'now').mockReturnValue(at(10, 6));
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
  await renderApp({ customer: benedita, page: 'HomeAdherence' });
  await screen.findByText('em uma hora', texts);

  backend.misbehave({ operation: 'member-medication', kind: 'lost' });
  now.mockReturnValue(at(20, 3));
  await act(async () => {
    for (const [, listener] of listen.mock.calls) listener('active');
  });
  expect(await screen.findByText('em 4 horas', texts)).toBeTruthy();
  expect(screen.queryByText('em uma hora', texts)).toBeNull();
  now.mockRestore();
});
