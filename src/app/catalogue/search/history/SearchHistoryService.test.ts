import { Container } from '~/app/core/container';
import { SearchHistoryService } from './SearchHistoryService';

const history = () => Container.get(SearchHistoryService);

beforeEach(async () => {
  for (const term of await history().listTerms()) await history().deleteTerm(0, term);
});

test('it keeps the last five terms, each once, whatever its case', async () => {
  for (const term of ['um', 'dois', 'três', 'quatro', 'cinco', 'seis']) await history().termUsed(term);
  expect(await history().listTerms()).toEqual(['seis', 'cinco', 'quatro', 'três', 'dois']);
  expect(await history().termUsed('Quatro')).toEqual(['quatro', 'seis', 'cinco', 'três', 'dois']);
  expect(await history().termUsed('')).toEqual([]);
  expect(await history().termUsed(undefined)).toEqual([]);
  expect(await history().listTerms()).toHaveLength(5);
});

test('changes at the same time all count, and a delete finds its term when the order has changed', async () => {
  await Promise.all([history().termUsed('gaze'), history().termUsed('soro')]);
  expect(await history().listTerms()).toEqual(['soro', 'gaze']);
  await Promise.all([history().termUsed('luva'), history().deleteTerm(0, 'soro')]);
  expect(await history().listTerms()).toEqual(['luva', 'gaze']);
  expect(await history().deleteTerm(7)).toEqual(['luva', 'gaze']);
});
