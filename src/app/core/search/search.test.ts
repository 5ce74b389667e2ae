/*
 * Runs the search's shared state, its event sender and its sort lookup in an app started before
 * each test with a customer logged in. The tests fetch the providers from the container, so a
 * field that one call fills is what the next call sees. Events are checked where the test back end
 * receives them, error reports at the platform's crash log.
 */
import * as crashReporting from '~/platform/crashReporting';
import { backend, startApp } from '~/testing';
import { Container } from '../container';
import { FlashMessageService } from '../messages';
import { RemoteConfigService } from '../remote-config';
import { LinxImpulseService, SearchProvider, sortParamStrategy } from '.';

const events = () => backend.state.events.get('search') ?? [];
const post = () => Container.get(LinxImpulseService).postLinx('search', { query: 'gaze', items: [] });

beforeEach(async () => {
  jest.restoreAllMocks();
  jest.spyOn(console, 'log').mockImplementation();
  await startApp({ customer: { username: '52998224725', password: 'marina123' } });
});

test('a switch is read once, and its default holds when it can’t be read', async () => {
  const read = jest.spyOn(Container.get(RemoteConfigService), 'getBoolean');
  const search = Container.get(SearchProvider);
  read.mockReturnValue(false);
  expect(await search.getEnableSearchVoice()).toBe(false);
  // The first read left `false` in the state, and a field that isn't null is returned as it is, so
  // this new answer is never asked for.
  read.mockReturnValue(true);
  expect(await search.getEnableSearchVoice()).toBe(false);
  read.mockImplementation(() => {
    throw new Error('No remote config');
  });
  // Needs a switch that wasn't read before: only then is the failing read reached, caught and
  // replaced by the default, `true`.
  expect(await search.getEnableSearchRedirect()).toBe(true);
});

test('events carry who sends them, and none is sent while the data switch is off', async () => {
  await post();
  expect(events()).toEqual([
    expect.objectContaining({
      event: 'search',
      query: 'gaze',
      source: 'mobile',
      user: { id: expect.any(String) },
    }),
  ]);
  // Fills the field as a read would, so `postLinx` returns before it sends anything and the count
  // stays at 1.
  Container.get(SearchProvider).setState({ enableData: false });
  await post();
  expect(events()).toHaveLength(1);
});

test('an answer without a result is told to the customer and recorded', () => {
  const show = jest.spyOn(FlashMessageService, 'show').mockImplementation();
  const log = jest.spyOn(crashReporting, 'log');
  Container.get(SearchProvider).notifyInvalidSuccessfulSearchResult({ other: 1 }, undefined);
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' }));
  expect(log).toHaveBeenCalledWith(
    expect.stringContaining('"data":{"searchTerm":"","data":{"other":"***"}}'),
  );
});

// The fallback also sets the wanted direction: `lowestPrice` asks for ascending. The id counts for
// more than the direction, so `sales` gives `bestSellers` with either fallback, while an id
// without an option gives the fallback itself.
test.each([
  ['price', 'lowestPrice', 'lowestPrice'],
  ['price', 'biggestPrice', 'biggestPrice'],
  ['sales', 'biggestPrice', 'bestSellers'],
  ['sales', 'lowestPrice', 'bestSellers'],
  ['unknown', 'lowestPrice', 'lowestPrice'],
] as const)('a link’s sort %s is the option of %s or %s', async (id, fallback, expected) => {
  const search = Container.get(SearchProvider);
  await search.getSortId(id, fallback);
  expect(search.state.sortKey).toBe(expected);
  expect(sortParamStrategy(expected)).toMatchObject({ key: expected, applied: true });
  expect(sortParamStrategy('unknown')).toBeUndefined();
});
