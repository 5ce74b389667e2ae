import { waitFor } from '@testing-library/react-native';
import { buildEnvironment } from '~/platform/buildEnvironment';
import { startApp } from '~/testing';
import { Container } from '../container';
import { UserProvider } from '../session';

const services = ['analytics', 'attribution', 'crash', 'monitoring'];

async function reported(): Promise<string> {
  const read = (service: string) =>
    fetch(`${buildEnvironment.BASE_URL}events/${service}`).then(a => a.text());
  return (await Promise.all(services.map(read))).join('\n');
}

test('no outside service hears a password or a token when a customer logs in', async () => {
  const password = 'marina123';
  await startApp({ customer: { username: '52998224725', password } });
  await waitFor(async () => expect(await reported()).toMatch(/"name":"login".*"resource-stop"/s), {
    timeout: 4000,
  });
  const { token, retoken, zoltToken } = Container.get(UserProvider).getTokenData() ?? {};
  const text = await reported();
  for (const secret of [password, token, retoken, zoltToken]) {
    expect(secret).toBeTruthy();
    expect(text).not.toContain(secret);
  }
});
