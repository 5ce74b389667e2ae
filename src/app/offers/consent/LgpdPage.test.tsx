import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import { backend, logInAbove, renderApp } from '~/testing';

const caetano = { username: 'caetano@exemplo.com', password: 'caetano123' };

it('shows given consents as given, and none while nobody can be asked', async () => {
  backend.misbehave({ operation: 'lgpd', kind: 'lost', times: 99 });
  await renderApp({ customer: caetano, page: 'LgpdPage' });
  const retry = await screen.findByRole('button', { name: 'Tentar novamente' });
  expect(screen.queryByRole('button', { name: /^Salvar/ })).toBeNull();

  backend.state.misbehaviours.length = 0;
  await fireEvent.press(retry);
  const given = await screen.findAllByRole('radio', { name: /: Aceito$/, checked: true });
  expect(given).toHaveLength(6);
});

// These come first: what a saved choice says a moment later would take the place of their messages.
it('says why choices can not be saved when the others are refused', async () => {
  await renderApp({ customer: caetano, page: 'LgpdPage' });
  await fireEvent.press(await screen.findByRole('radio', { name: /^SMS: Não/ }));
  const body = { data: { listLgpd: { success: null, error: { message: 'Cliente não encontrado' } } } };
  backend.misbehave({ operation: 'lgpd', kind: 'http', status: 200, body });
  await fireEvent.press(screen.getByRole('button', { name: /^Salvar/ }));
  expect(await screen.findByText('Cliente não encontrado')).toBeOnTheScreen();
});

it('ends an account with a word, and switches no notices off while it is there', async () => {
  await renderApp({ customer: caetano, page: 'LgpdInfoDetailPage', params: { title: 'Seus dados' } });
  const remove = async () => {
    await fireEvent.press(await screen.findByRole('link', { name: /acesse/ }));
    await fireEvent.press(await screen.findByRole('button', { name: 'OK' }));
  };
  const asked = () => backend.operations.map(({ name }) => name);
  backend.misbehave({ operation: 'RemoveAccount', kind: 'error' });
  await remove();
  expect(await screen.findByText('Erro ao remover Usuario')).toBeOnTheScreen();
  expect(asked()).not.toContain('DisassociateDevice');

  // The second one is refused, since the account is gone.
  backend.misbehave({ operation: 'RemoveAccount', kind: 'twice' });
  await remove();
  expect(await screen.findByText('Sua conta foi excluída.')).toBeOnTheScreen();
  expect(Container.get(UserProvider).isLogged()).toBe(false);
  await waitFor(() => expect(asked()).toContain('DisassociateDevice'));
});

it('gives what was taken back without an answer, and nothing that another phone has taken back since', async () => {
  await renderApp({ customer: caetano, page: 'LgpdPage' });
  const customer = backend.state.customers.find(({ user }) => user.email === caetano.username);
  const answer = async (label: string) => fireEvent.press(await screen.findByLabelText(label));
  const save = () => fireEvent.press(screen.getByRole('button', { name: /^Salvar/ }));
  const saved = () => screen.findByRole('button', { name: 'Entendi' });

  backend.misbehave({ operation: 'register-lgpd', kind: 'cut', times: 2 });
  await answer('SMS: Não aceito');
  await save();
  await waitFor(() => expect(customer?.consents?.sms).toBe('N'));
  await waitFor(() => expect(screen.getByRole('button', { name: /^Salvar/ })).toBeEnabled());
  await answer('SMS: Aceito');
  await save();
  await saved();
  expect(customer?.consents?.sms).toBe('S');

  Object.assign(customer?.consents ?? {}, { sms: 'N' });
  await act(() => Navigation.pop());
  await answer('E-mail: Não aceito');
  await save();
  await saved();
  expect(customer?.consents).toMatchObject({ sms: 'N', email: 'N', telefone: 'S' });
});

it('takes a consent back after the login when the session has ended, as the customer had chosen', async () => {
  await renderApp({ customer: caetano, page: 'LgpdPage' });
  await fireEvent.press(await screen.findByRole('radio', { name: /^SMS: Não/ }));
  for (const operation of ['lgpd', 'Relogin']) backend.misbehave({ operation, kind: 'expired-token' });
  await fireEvent.press(screen.getByRole('button', { name: 'Salvar minhas escolhas' }));
  await logInAbove(caetano);
  await fireEvent.press(screen.getByRole('button', { name: 'Salvar minhas escolhas' }));
  await waitFor(() => expect(Navigation.isOnTop('LgpdDonePage')).toBe(true));
  const sent = backend.operations.findLast(({ name }) => name === 'RegisterLgpd');
  expect(sent?.variables.consents).toMatchObject({ sms: 'N', email: 'S' });
});

it.each([
  ['LgpdPage', {}],
  ['account/lgpd/edit-privacy-screen', { enable_micro_account: true, enable_micro_4x_account_lgpd: true }],
])('leads from the consents to the removal of the account: %s', async (page, switches) => {
  backend.setRemoteConfig(switches);
  await renderApp({ customer: caetano });
  await fireEvent.press(await screen.findByRole('button', { name: 'Mais' }));
  await fireEvent.press(await screen.findByText('Privacidade dos meus dados'));
  await waitFor(() => expect(Navigation.isOnTop(page)).toBe(true));
  await fireEvent.press(await screen.findByText('Excluir minha conta'));
  expect(Navigation.ref?.getCurrentRoute()).toMatchObject({
    name: 'WebViewPage',
    params: { html: 'privacy_policy_v2.html', faqSection: 'account-removal' },
  });
});
