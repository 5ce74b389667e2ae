import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { allGiven, LgpdProvider } from './LgpdProvider';
import { setLastTime, shouldShowLgpd } from './lastInvitation';

const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const caetano = { username: 'caetano@exemplo.com', password: 'caetano123' };

async function read(customer: typeof marina) {
  await startApp({ customer });
  const consents = Container.get(LgpdProvider);
  await consents.getClientLgpd();
  return consents;
}

test('a consent counts once the back end has taken it', async () => {
  const consents = await read(marina);
  expect(consents.state).toMatchObject({ hasAcceptedLgpd: false, resultLGPD: { error: '' } });

  backend.misbehave({ operation: 'register-lgpd', kind: 'error' });
  await consents.updateLgpdZivo();
  expect(consents.state).toMatchObject({ hasAcceptedLgpd: false, loading: false, resultLGPD: { error: '' } });

  await consents.updateLgpdZivo();
  expect(consents.state).toMatchObject({ hasAcceptedLgpd: true, loading: false, pbm: 'S' });
});

test('accepting the offers gives what they ask for, and no consent that was refused', async () => {
  const consents = await read(caetano);
  const refused = { sms: 'N', email: 'S', telefone: 'N', notificacao_app: 'N' };
  await consents.setClientAgreements({ ...refused, pbm: 'N', site_app_farmacia: 'N' });
  const next = await read(caetano);
  await next.updateLgpdZivo();
  await next.getClientLgpd();
  expect(next.state).toMatchObject({ ...refused, pbm: 'S', site_app_farmacia: 'S' });
});

test('a consent that was taken back on another phone is not given again', async () => {
  const consents = await read(caetano);
  const shown = { ...allGiven };
  const customer = backend.state.customers.find(({ user }) => user.email === caetano.username);
  const takeBack = (name: 'email' | 'sms') => Object.assign(customer?.consents ?? {}, { [name]: 'N' });
  takeBack('email');
  await consents.updateLgpdZivo();
  takeBack('sms');
  await consents.setClientAgreements({ ...shown, telefone: 'N' }, [shown]);
  expect(customer?.consents).toEqual({ ...shown, email: 'N', sms: 'N', telefone: 'N' });
});

test("a refusal keeps the customer's last answers", async () => {
  const consents = await read(caetano);
  // The back end knows nobody by this number.
  Container.get(UserProvider).setState(({ user }) => ({ user: user && { ...user, cpf: '00000000000' } }));
  const answers = { ...consents.state.resultLGPD.success, sms: 'N' };
  await expect(consents.setClientAgreements(answers)).rejects.toThrow('Cliente não encontrado');
  expect(consents.state).toMatchObject({ sms: 'S', hasAcceptedLgpd: true, setAgreementsLoading: false });
});

test('nothing is registered for a customer whose session has ended', async () => {
  const consents = await read(caetano);
  const answers = { ...consents.state.resultLGPD.success };
  await Container.get(UserProvider).logout();
  await expect(consents.setClientAgreements(answers)).rejects.toThrow('Entre na sua conta');
  expect(consents.state).toMatchObject({ hasAcceptedLgpd: null, resultLGPD: {} });
});

test("the next customer doesn't find the last one's answers", async () => {
  const consents = await read(caetano);
  expect(consents.state.hasAcceptedLgpd).toBe(true);
  await Container.get(UserProvider).logout();
  expect(consents.state).toMatchObject({ sms: null, hasAcceptedLgpd: null, resultLGPD: {} });
});

test('customers are asked again once a week has passed since the day on which they were', async () => {
  jest.useFakeTimers({
    now: new Date(2026, 4, 4, 15),
    doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'],
  });
  expect(await shouldShowLgpd()).toBe(true);
  await setLastTime();
  jest.setSystemTime(new Date(2026, 4, 11, 0, 0, 0, 0));
  expect(await shouldShowLgpd()).toBe(false);
  jest.setSystemTime(new Date(2026, 4, 11, 0, 0, 0, 1));
  expect(await shouldShowLgpd()).toBe(true);
  jest.useRealTimers();
});
