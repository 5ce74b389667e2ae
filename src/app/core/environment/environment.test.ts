import { buildEnvironment } from '~/platform/buildEnvironment';
import { watchDocument } from '~/platform/remoteDocuments';
import { Container } from '../container';
import { SecureStorageService } from '../storage';
import { AppUpdateService } from './AppUpdateService';
import { EnvironmentService } from './EnvironmentService';

jest.mock('~/platform/remoteDocuments');

const built = { ...buildEnvironment };

/** A start of a build that was made for this environment and has these values from the remote one. */
function start(environment: string, remote: Record<string, unknown>): EnvironmentService {
  Object.assign(buildEnvironment, built, { ENVIRONMENT: environment });
  Container.clear();
  const store = Container.get(SecureStorageService);
  for (const key of store.getAllKeys()) store.remove(key);
  store.setObjectAsKeyValuePair(remote);
  return Container.get(EnvironmentService);
}

test.each(['staging', 'qa', 'production', ''])('in "%s" remote values lie over the build’s', environment => {
  const service = start(environment, { API_KEY: 'remote', TIME_VUCCODE: 12, SOMETHING_NEW: { a: 1 } });
  expect(service.getString('API_KEY')).toBe('remote');
  expect(service.getNumber('TIME_VUCCODE')).toBe(12);
  expect(service.getString('BASE_URL')).toBe(built.BASE_URL);
  expect(service.getString('DIST')).toBe('');
  expect(service.getAllVariables()).toEqual({
    ...built,
    ENVIRONMENT: environment,
    API_KEY: 'remote',
    TIME_VUCCODE: '12',
    SOMETHING_NEW: '{"a":1}',
  });
});

test('a development build knows only its own values, whatever a remote document says', () => {
  const service = start('development', { API_KEY: 'remote', ENVIRONMENT: 'production' });
  expect(service.getString('API_KEY')).toBe(built.API_KEY);
  expect(service.getAllVariables()).toEqual({ ...built, ENVIRONMENT: 'development' });
});

test('a version document gives null for what it lacks', () => {
  start('qa', {});
  const onChange = jest.fn();
  Container.get(AppUpdateService).onAppUpdateChange(onChange);
  const [collection, document, listener] = jest.mocked(watchDocument).mock.lastCall ?? [];
  expect([collection, document]).toEqual(['app-update', 'staging']);
  listener?.({ latestVersion: '4.21.0', minVersion: '' });
  listener?.(undefined);
  const nothing = { latestVersion: null, minVersion: null, androidStoreLink: null, iosStoreLink: null };
  expect(onChange.mock.calls).toEqual([[{ ...nothing, latestVersion: '4.21.0' }], [nothing]]);
});
