import { apiClient } from '@zq-bc/loyalty-app/src/services';
import { Container } from '~/app/core/container';
import { EnvironmentService } from '~/app/core/environment';
import { UserProvider } from '~/app/core/session';
import { startApp } from '~/testing';
import { StatusCode } from '../codes';
import { ZoltProvider } from '../ZoltProvider';
import { BalanceService } from './BalanceService';
import { getStatusCode, getZoltBalance } from './memberStatus';
import { ValidMemberService } from './ValidMemberService';

async function start(username: string, password: string) {
  await startApp({ customer: { username, password } });
  return Container.get(ZoltProvider).getZoltToken();
}

test('a member has a status and points', async () => {
  const token = await start('caetano@exemplo.com', 'caetano123');
  expect(await getStatusCode(token, '271.828.182-05')).toBe(StatusCode.ACTIVE);
  expect(await getZoltBalance(token, '271.828.182-05')).toBe('12.480');

  await Container.get(UserProvider).logout();
  expect(apiClient.defaults.headers.Authorization).toBeUndefined();
});

test('who is no member has neither', async () => {
  const token = await start('lia@exemplo.com', 'lia12345');
  await expect(getStatusCode(token, '16180339805')).rejects.toBe(404);
  expect(await getZoltBalance(token, '16180339805')).toBe(0);
});

test('what is missing keeps a question from going out', async () => {
  const token = await start('caetano@exemplo.com', 'caetano123');
  const balance = (authorization: string, ...member: [string, string, string]) =>
    new BalanceService(authorization).getBalance(...member);
  await expect(balance(' ', '', '', '')).rejects.toThrow('Token jwt inválido');
  await expect(balance('Bearer x', ' ', '', '')).rejects.toThrow('CPF inválido');
  await expect(balance('Bearer x', '1', '', '')).rejects.toThrow('Ambiente inválido');
  await expect(balance('Bearer x', '1', 'staging', '')).rejects.toThrow('Parceiro inválido');
  await expect(new ValidMemberService('').getMemberStatusCode('', '', '')).rejects.toBeUndefined();

  // This environment has no programme.
  jest.spyOn(Container.get(EnvironmentService), 'getString').mockReturnValue('qa');
  await expect(getStatusCode(token, '27182818205')).rejects.toBeUndefined();
});
