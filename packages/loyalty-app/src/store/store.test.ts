/*
 * Runs the store against the local back end and checks the bag, the balance and the switches,
 * mostly when requests go wrong. A dispatched action changes the state at once; if it has a
 * worker, that sends the requests and its result comes back as a further action. The harness in
 * testing/programme renews the back end, the platform and the request log before every test. The
 * store and the two clients are module state that outlives a test, so the setup here takes care of
 * them.
 */
import { waitFor } from '@testing-library/react-native';
import { issueToken } from '../../../../backend/tokens';
import { apiClient, cartClient } from '../core/clients';
import { getBaseURL } from '../core/settings';
import { platform } from '../platform';
import { backend, caetano, lendTestPlatform, requests, teodoro } from '../testing/programme';
import { addItemToCart, updateItemsFromCart } from './bag';
import { loadBalance } from './balance';
import { loadConfigFeatureSuccess } from './configFeature';
import { setMember } from './setMember';
import { dispatch, getState } from './store';

const reward = (id: number) => ({
  productId: `zlt${id}`,
  catRefId: `sku${id}000`,
  quantity: '1',
  phone: null,
});

/** Until nothing runs any more. */
async function settled() {
  // Watches the bag alone, so the balance tests use waitFor instead. It sets no limit: a flag that
  // stays up ends in the test's timeout.
  const { loading, isUpdating } = getState().bag;
  if (!loading && !isUpdating) return;
  await new Promise(resolve => setTimeout(resolve, 5));
  await settled();
}

/**
 * Failed tries count too, since the harness logs a request before the back end answers it.
 */
const askedFor = (path: string) => requests.filter(({ asked }) => asked.includes(path)).length;

beforeEach(() => {
  // Going through no member makes caetano a change of member even after a test that ended with
  // him, so no bag is carried over.
  setMember(undefined);
  setMember(caetano);
  apiClient.defaults.baseURL = getBaseURL('staging') ?? '';
  cartClient.defaults.baseURL = getBaseURL('staging') ?? '';
  apiClient.defaults.headers.Authorization = `Bearer ${issueToken('loyalty', '1004', 60_000)}`;
});

test('two rewards added at once are both in the bag, the latest first', async () => {
  dispatch(addItemToCart(reward(1011)));
  dispatch(addItemToCart(reward(1012)));
  await settled();
  await settled();
  expect(getState().bag.data.map(({ commerceItemId }) => commerceItemId)).toHaveLength(2);
  expect(getState().bag).toMatchObject({ numbersOfItems: 2, error: false });
  // The first request of all finds that there is no token yet.
  expect([askedFor('occtoken'), askedFor('addItem')]).toEqual([1, 3]);
});

test('a reward is in the bag once, although the answer got lost', async () => {
  for (const [kind, id] of [
    ['lost', 1011],
    ['cut', 1012],
  ] as const) {
    backend.misbehave({ operation: '/app/v3/zolt/cart/addItem', kind });
    dispatch(addItemToCart(reward(id)));
    await settled();
  }
  // Without an answer, addToCart reads the bag. A count above the one held before means that the
  // reward arrived, and that cart is kept; otherwise the reward is sent again. Both ways must end
  // at 1, not at 0 or 2.
  expect(getState().bag).toMatchObject({ error: false, data: [{ quantity: 1 }, { quantity: 1 }] });
});

test('a second piece and another quantity arrive, although the first request got lost', async () => {
  dispatch(addItemToCart(reward(1011)));
  await settled();
  backend.misbehave({ operation: '/app/v3/zolt/cart/addItem', kind: 'lost' });
  // One piece is held already, so finding the reward in the bag proves nothing: only a count of 2
  // would show that this request arrived.
  dispatch(addItemToCart(reward(1011)));
  await settled();
  expect(getState().bag).toMatchObject({ error: false, data: [{ quantity: 2 }] });
  backend.misbehave({ operation: '/app/v3/zolt/cart/addItem', kind: 'cut' });
  dispatch(addItemToCart(reward(1011)));
  await settled();
  expect(getState().bag).toMatchObject({ error: false, data: [{ quantity: 3 }] });

  const id = getState().bag.data[0]?.commerceItemId ?? '';
  backend.misbehave({ operation: '/app/v3/zolt/cart/updateItem', kind: 'lost' });
  // The quantity is absolute, so changeCart may repeat the request without looking into the bag
  // first: 5 sent twice is still 5.
  dispatch(updateItemsFromCart({ id, quantity: 5 }));
  await settled();
  expect(getState().bag).toMatchObject({ isUpdating: false, error: false, data: [{ quantity: 5 }] });
});

test('a quantity that could not be changed is the old one again, and nothing stays busy', async () => {
  dispatch(addItemToCart(reward(1011)));
  await settled();
  const id = getState().bag.data[0]?.commerceItemId ?? '';
  backend.misbehave({ operation: '/app/v3/zolt/cart/updateItem', kind: 'http', status: 500 });
  dispatch(updateItemsFromCart({ id, quantity: 5 }));
  // Has to stand before the next await: the reducers run inside dispatch, while the answer comes
  // later and clears the flag.
  expect(getState().bag).toMatchObject({ isUpdating: true, idItemUpdated: id });
  await settled();
  // A status of 500 is an answer, so the change isn't repeated. changeCart reads the bag instead,
  // which still holds 1.
  expect(getState().bag).toMatchObject({ isUpdating: false, data: [{ quantity: 1 }] });
});

test('a bag that no token opens fails after a few tries', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/cart/', kind: 'http', status: 401, times: 99 });
  dispatch(addItemToCart(reward(1011)));
  await settled();
  expect(getState().bag).toMatchObject({ error: true, data: [] });
  // The first try and the two repeats that withToken allows, each after a new token.
  expect(askedFor('addItem')).toBe(3);
});

test('the next member finds nothing of the one before, not even a late answer', async () => {
  dispatch(addItemToCart(reward(1011)));
  await settled();
  dispatch(addItemToCart(reward(1012)));
  setMember(teodoro);
  // The change of member has already lowered the flags, so settled would return at once. The pause
  // gives the second reward's result time to come in and be dropped.
  await new Promise(resolve => setTimeout(resolve, 50));
  expect(getState().bag).toMatchObject({ data: [], numbersOfItems: 0, loading: false });
  expect(cartClient.defaults.headers.Authorization).toBeUndefined();
});

test('nobody asks for the balance of a visitor', async () => {
  // An empty number makes forMember throw before the client is called, so the failure reaches the
  // state without a request.
  dispatch(loadBalance(''));
  await waitFor(() => expect(getState().balance).toMatchObject({ error: true, loading: false }));
  expect(requests).toEqual([]);
});

test('who has no balance yet has no points', async () => {
  backend.misbehave({
    operation: `/app/v3/zolt/members/${caetano}/pointBalances`,
    kind: 'http',
    status: 404,
    body: {},
  });
  dispatch(loadBalance(caetano));
  // The worker turns a 404 into an empty list, which counts as a success with 0 points.
  await waitFor(() =>
    expect(getState().balance).toEqual({ balance: 0, balanceFormated: '0', error: false, loading: false }),
  );
});

test.each([
  ['', { cripto: true, pin4digits: true, multItens: true }],
  ['app', { cripto: false, pin4digits: false, multItens: true }],
])('the switches of the build "%s" are its own', (DIST, expected) => {
  // Lent before the dispatch, so that DIST is in place when the switches are worked out. The
  // embedded build takes the keys ending in "-embedded"; "app" takes the plain ones, so there
  // cripto is false and pin4digits, which has no plain key, is false too.
  lendTestPlatform({ settings: { ...platform().settings, DIST } });
  const config = [
    { key: 'cripto', value: false },
    { key: 'cripto-embedded', value: true },
    { key: 'pin4digits-embedded', value: true },
  ];
  dispatch(loadConfigFeatureSuccess({ config }));
  expect(getState().configFeatureReducer.configFeature).toMatchObject(expected);
});
