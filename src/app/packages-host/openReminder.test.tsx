import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { packageService } from '@zq-bc/ports';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { backend, logInAbove, renderApp } from '~/testing';
import { AdherenceProvider } from '../adherence/shared';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const CHANGED = 'Este lembrete mudou desde que você o abriu. Confira como ele está agora.';
const SAVED = 'Lembrete atualizado!';

/** Losartelva at 08:00 and 20:00, with a reminder to buy it again. */
const stored = () => {
  const [treatment] = backend.state.treatments;
  if (!treatment?.schedule) throw new Error('There is no reminder');
  return { treatment, schedule: treatment.schedule };
};

const openPage = async () => {
  const [itemContent] = await Container.get(AdherenceProvider).memberMedication();
  if (itemContent) await act(async () => Navigation.push('DetailsTreatment', { itemContent }));
};

const openScreen = async () => {
  await waitFor(() => expect(packageService('Navigator')).toBeTruthy());
  const user = Container.get(UserProvider).state.user;
  const [treatment] = (await packageService('TreatmentRepository')?.getTreatments(user?.cpf ?? '')) ?? [];
  const [medication] = treatment?.medications ?? [];
  if (!treatment || !medication) throw new Error('There is no reminder');
  const params = { treatment, medication };
  await act(async () => packageService('Navigator')?.navigate('adherence/treatment-detail', params));
};

const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));

describe.each([
  ["the app's page", false, openPage, 'valueChange', 'Salvar lembrete', 'MemberMedication'],
  ["the package's screen", true, openScreen, 'press', 'Salvar', 'treatmentAdherenceId'],
])('a reminder that is open on %s', (...row) => {
  const [, enable_micro_adherence, open, toggle, saveLabel, question] = row;
  const sent = () =>
    backend.operations.filter(({ name }) => /^(UpdateSchedule|RemoveRepurchase)$/i.test(name));
  const save = () => press(saveLabel);
  /** No more reminders to buy the medicine */
  const switchOff = async () => {
    await press('Continuar');
    await fireEvent(await screen.findByRole('switch'), toggle, false);
  };

  beforeEach(async () => {
    for (const channel of ['log', 'warn'] as const) jest.spyOn(console, channel).mockImplementation();
    backend.setRemoteConfig({ enable_boilerplate_micro4x: enable_micro_adherence, enable_micro_adherence });
    await renderApp({ customer: benedita });
    await open();
    await press('Editar lembrete');
    await switchOff();
  });

  it('is shown as another phone has set it before anything is saved', async () => {
    const { treatment, schedule } = stored();
    for (const time of schedule.times) time.dose = 2.5;
    treatment.careId = '305';
    await save();
    await screen.findByText(CHANGED);
    expect(await screen.findAllByLabelText('Quantidade: 2,5')).toHaveLength(2);
    expect(sent()).toEqual([]);

    await switchOff();
    await save();
    await screen.findByText(SAVED);
    const { treatment: saved } = stored();
    expect(saved).toMatchObject({
      careId: '305',
      rebuy: undefined,
      schedule: { times: [{ dose: 2.5 }, {}] },
    });
  });

  it('is saved neither while nobody can tell how it is, nor after it was removed', async () => {
    backend.misbehave({ operation: question, kind: 'lost' });
    await save();
    await screen.findByText(/^(Algo deu errado|Sem conexão)/);
    stored().treatment.schedule = undefined;
    await save();
    await screen.findByText('Este lembrete não existe mais.');
    expect(sent()).toEqual([]);
  });

  it('has not changed when half of it was saved, or its answer got lost', async () => {
    backend.misbehave({ operation: 'UpdateSchedule', kind: 'error' });
    await save();
    await screen.findByText(/^Algo deu errado|Erro/);
    backend.misbehave({ operation: 'UpdateSchedule', kind: 'cut', times: 2 });
    await save();
    await screen.findByText(/^Não recebemos a resposta/);
    await save();
    await screen.findByText(SAVED);
  });

  it('is saved once its customer has logged in again', async () => {
    for (const operation of [question, 'Relogin']) backend.misbehave({ operation, kind: 'expired-token' });
    await save();
    await logInAbove(benedita);
    await save();
    await screen.findByText(SAVED);
    expect(stored().treatment.rebuy).toBeUndefined();
  });
});
