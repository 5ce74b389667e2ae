import { readBuildEnvironment } from '../../environment';

test('a production build takes no local value, and shows nothing to developers', () => {
  const local = readBuildEnvironment({});
  const build = (variables: object) => readBuildEnvironment({ ...variables, ENVIRONMENT: 'production' });
  const own = Object.fromEntries(Object.keys(local).map(key => [key, `own ${key}`]));

  expect(() => build({})).toThrow(/CRYPTO_KEY/);
  expect(() => build({ ...own, API_KEY: local.API_KEY })).toThrow(/Set API_KEY\.$/);
  expect(() => readBuildEnvironment({ ENVIRONMENT: '' })).toThrow(/BASE_URL/);
  expect(() => build(own)).toThrow(/ENABLE_DEVELOPER_TOOLS/);
  expect(build({ ...own, ENABLE_DEVELOPER_TOOLS: undefined })).toMatchObject({
    CRYPTO_KEY: 'own CRYPTO_KEY',
    ENABLE_DEVELOPER_TOOLS: '',
  });
});
