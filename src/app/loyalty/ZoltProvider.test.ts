import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { ZoltOneClickType } from './codes';
import { ZoltProvider } from './ZoltProvider';

const asked = (name: string) => backend.operations.filter(operation => operation.name === name);

async function start(username: string, password: string) {
  await startApp({ customer: { username, password } });
  return Container.get(ZoltProvider);
}

const asLia = () => start('lia@exemplo.com', 'lia12345');
const asCaetano = () => start('caetano@exemplo.com', 'caetano123');

test("a member's points are there until the member goes", async () => {
  const zolt = await asCaetano();
  await zolt.loadBanner();
  await zolt.loadBanner();
  expect([zolt.isMember(), zolt.state.balance, zolt.state.loadingBanner]).toEqual([true, '12.480', false]);
  // Who is known as a member is one still.
  expect([asked('NewCheckZoltFlag').length, asked('GetZoltBalance').length]).toEqual([1, 2]);

  await Promise.all([zolt.getZoltUser(), zolt.getPinCode(), zolt.checkCpfWhitelistZolt('27182818205')]);
  expect([zolt.state.zoltUser?.idWeb, zolt.state.pinCode]).toEqual(['1004', '2580']);
  const late = [zolt.getZoltUser(), zolt.getPinCode(), zolt.loadBanner()];
  await Container.get(UserProvider).logout();
  await Promise.all(late);
  expect(zolt.state).toMatchObject({
    balance: '...',
    loadingBanner: true,
    pinCode: null,
    statusCode: null,
    zoltAppFlag: null,
  });
  expect([zolt.state.zoltUser, zolt.isMember(), await zolt.getZoltToken()]).toEqual([null, false, '']);
});

test.each(['GetZoltBalance', 'NewCheckZoltFlag'])(
  'without an answer to %s there is an error',
  async operation => {
    const zolt = await asCaetano();
    backend.misbehave({ operation, kind: 'error' });
    await zolt.loadBanner();
    expect(zolt.state).toMatchObject({ zoltError: true, loadingBanner: false });
    await zolt.loadBanner();
    expect(zolt.state).toMatchObject({ zoltError: false, balance: '12.480' });
  },
);

test('a request to join fails, is under way, and is granted', async () => {
  const zolt = await asLia();
  expect(await zolt.FlagZoltAppResponse()).toBeNull();
  backend.misbehave({ operation: 'UpdateZoltOneClick', kind: 'error' });
  await zolt.registerOneClick();
  expect(zolt.state.statusOneClick).toBe(ZoltOneClickType.ERROR);

  await zolt.registerOneClick();
  expect(zolt.state.statusOneClick).toBe(ZoltOneClickType.RECEIVED);
  expect(asked('UpdateZoltOneClick').at(-1)?.variables.user).toMatchObject({
    firstName: 'Lia',
    lastName: 'Andrade',
    gender: 'FEMININE',
    dateOfBirth: '1998-09-09',
  });
  expect(await zolt.FlagZoltAppResponse()).toBe(ZoltOneClickType.RECEIVED);
  await zolt.loadBanner();
  expect([zolt.isMember(), zolt.state.balance]).toEqual([true, '250']);
});

test('a refusal that is answered is a refusal', async () => {
  const zolt = await start('benedita@exemplo.com', 'benedita1');
  await zolt.registerOneClick();
  expect(zolt.state.statusOneClick).toBe(ZoltOneClickType.ERROR);
});

test('who asks while the programme is being asked gets the same answer', async () => {
  const zolt = await start('joaquim@exemplo.com', 'joaquim1');
  const answers = await Promise.all([zolt.FlagZoltAppResponse(), zolt.FlagZoltAppResponse()]);
  expect(answers).toEqual([ZoltOneClickType.RECEIVED, ZoltOneClickType.RECEIVED]);
  expect(asked('NewCheckZoltFlag')).toHaveLength(1);
});

test('a session that has expired, or a refused token, is renewed first', async () => {
  const zolt = await asCaetano();
  const session = Container.get(UserProvider);
  const first = await zolt.getZoltToken();
  expect(first).toBe(session.getZoltToken());
  expect(asked('Relogin')).toHaveLength(0);

  session.setState({ expirationTimestamp: Date.now() - 1 });
  expect(await zolt.getZoltToken()).toBe(session.getZoltToken());
  expect([asked('Relogin').length, session.isExpiredSession()]).toEqual([1, false]);

  zolt.refuseZoltToken();
  backend.misbehave({ operation: 'Relogin', kind: 'lost' });
  expect([await zolt.getZoltToken(), zolt.state.zoltError]).toEqual([session.getZoltToken(), true]);
  await zolt.getZoltToken();
  expect(asked('Relogin')).toHaveLength(3);
});
