import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { backend, startApp } from '~/testing';
import { ZoltOneClickType, ZoltProvider } from './ZoltProvider';

const asked = (name: string) => backend.operations.filter(operation => operation.name === name).length;

async function start(username: string, password: string) {
  await startApp({ customer: { username, password } });
  return Container.get(ZoltProvider);
}

test("a member's points are there until the member goes", async () => {
  const zolt = await start('caetano@exemplo.com', 'caetano123');
  await zolt.loadBanner();
  await zolt.loadBanner();
  expect([zolt.hasBalance(), zolt.state.balance, zolt.state.loadingBanner]).toEqual([true, '12.480', false]);
  // Who is known as a member is one still.
  expect([asked('NewCheckZoltFlag'), asked('GetZoltBalance')]).toEqual([1, 2]);

  await Container.get(UserProvider).logout();
  expect([zolt.hasBalance(), zolt.state.balance]).toEqual([false, '0']);
});

test.each(['GetZoltBalance', 'NewCheckZoltFlag'])(
  'without an answer to %s there is an error',
  async operation => {
    const zolt = await start('caetano@exemplo.com', 'caetano123');
    backend.misbehave({ operation, kind: 'error' });
    await zolt.loadBanner();
    expect(zolt.state).toMatchObject({ zoltError: true, loadingBanner: false });
    await zolt.loadBanner();
    expect(zolt.state).toMatchObject({ zoltError: false, balance: '12.480' });
  },
);

test('a request to join is received, or refused', async () => {
  const zolt = await start('lia@exemplo.com', 'lia12345');
  expect(await zolt.FlagZoltAppResponse()).toBeNull();
  backend.misbehave({ operation: 'UpdateZoltOneClick', kind: 'error' });
  await zolt.registerOneClick();
  expect(zolt.state.statusOneClick).toBe(ZoltOneClickType.ERROR);

  await zolt.registerOneClick();
  expect(await zolt.FlagZoltAppResponse()).toBe(ZoltOneClickType.RECEIVED);
});
