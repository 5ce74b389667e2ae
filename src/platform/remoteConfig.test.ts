import { fetchAndActivate, getRemoteValue } from './remoteConfig';

test('an answer without values leaves those that are there', async () => {
  const answers = [{ isOpen: true }, null];
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(answers.shift())));
  await fetchAndActivate();
  await expect(fetchAndActivate()).rejects.toThrow('no values');
  expect(getRemoteValue('isOpen')).toBe(true);
});
