import { watchDocument } from './remoteDocuments';

type Answer = { documents: object } | 'lost';

const answers: Answer[] = [];
const asked: object[] = [];

/** Answers with what was prepared, then waits for ever as a server without news does. */
globalThis.fetch = jest.fn(async (_, init) => {
  asked.push(JSON.parse(String(init?.body)).documents);
  const answer = answers.shift();
  if (answer === 'lost') throw new TypeError('Network request failed');
  return answer ? new Response(JSON.stringify(answer)) : new Promise<Response>(() => {});
});

beforeEach(() => {
  jest.useFakeTimers();
  asked.length = 0;
});

test('a document is delivered as it is, after each change, and after a lost connection', async () => {
  answers.push({ documents: { 'oauth/qa': { version: 4, data: { on: false } } } }, 'lost', {
    documents: { 'oauth/qa': { version: 5, data: { on: true } } },
  });
  const listener = jest.fn();
  const end = watchDocument('oauth', 'qa', listener);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(listener.mock.calls).toEqual([[{ on: false }], [{ on: true }]]);
  expect(asked).toEqual([{ 'oauth/qa': -1 }, { 'oauth/qa': 4 }, { 'oauth/qa': 4 }, { 'oauth/qa': 5 }]);

  const late = jest.fn();
  watchDocument('oauth', 'qa', late)();
  const later = jest.fn();
  const endLater = watchDocument('oauth', 'qa', later);
  await jest.advanceTimersByTimeAsync(0);
  expect(late).not.toHaveBeenCalled();
  expect(later.mock.calls).toEqual([[{ on: true }]]);
  end();
  endLater();
});

test('documents asked for together share one request', async () => {
  const ends = ['a', 'b', 'c'].map(id => watchDocument('settings', id, () => {}));
  await jest.advanceTimersByTimeAsync(0);
  expect(asked).toEqual([{ 'settings/a': -1, 'settings/b': -1, 'settings/c': -1 }]);
  for (const end of ends) end();
});
