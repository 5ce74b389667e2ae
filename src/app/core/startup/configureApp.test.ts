import { buildEnvironment } from '~/platform/buildEnvironment';
import * as crashReporting from '~/platform/crashReporting';
import * as keychain from '~/platform/keychain';
import { Container } from '../container';
import { EnvironmentService } from '../environment';
import { RemoteConfigService } from '../remote-config';
import { SecureStorageService } from '../storage';
import { APP_THEME, ThemeFlavor } from '../theme';
import { configureApp } from './configureApp';

const answers: Record<string, unknown> = {
  'remote-documents/envs/staging': { exists: true, data: { API_KEY: 'remote-key', APP_NAME: 'CALMIQUOR' } },
  'remote-config?app=CALMITOV': { enable_chatbot: false },
};

function backEnd(isUp: boolean) {
  globalThis.fetch = jest.fn(async address => {
    const path = String(address).replace(buildEnvironment.BASE_URL, '');
    if (!isUp) throw new TypeError('Network request failed');
    if (path === 'remote-documents/watch') return new Promise<Response>(() => {});
    return new Response(JSON.stringify(answers[path] ?? {}), { status: path in answers ? 200 : 404 });
  });
}

const environment = () => Container.get(EnvironmentService);
const config = () => Container.get(RemoteConfigService);

test('the app starts without a network, and later from what it last heard', async () => {
  backEnd(false);
  await configureApp();
  expect(environment().getString('API_KEY')).toBe(buildEnvironment.API_KEY);
  expect(config().getBoolean('enable_chatbot')).toBe(true);
  expect(Container.get(APP_THEME).theme).toBe(ThemeFlavor.CALMITOV);

  backEnd(true);
  await configureApp();
  backEnd(false);
  Container.clear();
  await configureApp();
  expect(environment().getString('API_KEY')).toBe('remote-key');
  expect(environment().getAllVariables()).toMatchObject({ API_KEY: 'remote-key', ENV: buildEnvironment.ENV });
  expect(config().getBoolean('enable_chatbot')).toBe(false);
  expect(Container.get(APP_THEME).theme).toBe(ThemeFlavor.CALMIQUOR);
  backEnd(true);

  // Somebody has deleted the document. Nothing changes while the app runs, so the next start goes by that.
  answers['remote-documents/envs/staging'] = { exists: false, data: null };
  await configureApp();
  expect(environment().getString('API_KEY')).toBe('remote-key');
  await configureApp();
  expect(environment().getString('API_KEY')).toBe(buildEnvironment.API_KEY);
});

test('a start that knows the last one’s settings doesn’t wait for who never answers', async () => {
  backEnd(true);
  await configureApp();
  globalThis.fetch = () => new Promise(() => {});
  const begun = Date.now();
  await configureApp();
  expect(Date.now() - begun).toBeLessThan(2000);
  expect(config().getBoolean('enable_chatbot')).toBe(false);
});

test('the app starts without the cipher on a phone whose key store refuses to write', async () => {
  backEnd(true);
  const write = jest.spyOn(keychain, 'writeSecret').mockImplementation(() => {
    throw new Error('Could not encrypt the value');
  });
  const encrypt = jest.spyOn(SecureStorageService.prototype, 'encrypt');
  const report = jest.spyOn(crashReporting, 'recordError');
  await configureApp();
  expect(write).toHaveBeenCalled();
  expect(encrypt).not.toHaveBeenCalled();
  expect(report).toHaveBeenCalledWith(expect.objectContaining({ message: 'Could not encrypt the value' }));
});

test('a key that the phone can’t read for a moment is not written over', async () => {
  backEnd(false);
  jest.spyOn(keychain, 'readSecret').mockImplementation(() => {
    throw new Error('Could not decrypt the value');
  });
  const write = jest.spyOn(keychain, 'writeSecret').mockReset();
  Container.clear();
  await configureApp();
  expect(write).not.toHaveBeenCalled();
  expect(environment().getString('API_KEY')).toBe(buildEnvironment.API_KEY);
});
