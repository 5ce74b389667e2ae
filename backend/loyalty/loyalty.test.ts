import { createBackend } from '../createBackend';
import { issueToken } from '../tokens';

const backend = createBackend();
const caetano = '27182818205';
const teodoro = '31622776631';

/** Asks as the customer with this id: 1004 is Caetano, 1010 Teodoro. */
async function ask(id: number, path: string, body?: object, headers: Record<string, string> = {}) {
  const answer = await backend.fetch(`/app/v3/zolt/${path}`, {
    method: body ? 'POST' : 'GET',
    headers: { authorization: `Bearer ${issueToken('loyalty', String(id), 60_000)}`, ...headers },
    body: body && JSON.stringify(body),
  });
  return { status: answer.status, data: await answer.json() };
}

const pointsOf = async (id: number, number: string) =>
  (await ask(id, `members/${number}/pointBalances`)).data.items[0].Balance;

beforeEach(() => backend.reset());

test('a bag is exchanged once, with the code that the programme asked for', async () => {
  backend.state.settings.loyaltyCheck = 'code';
  const { data } = await ask(1004, 'occtoken');
  const authorization = `Bearer ${data.access_token}`;
  const item = { productId: 'zlt1011', catRefId: 'sku1011000', quantity: '2' };
  const bag = await ask(1004, 'cart/addItem', { items: [item] }, { authorization });
  const [{ commerceItemId }] = bag.data.items;

  const exchange = (body: object) => {
    const seen = { Points: 4400, Items: [{ commerceItemId, quantity: 2 }] };
    return ask(1004, `member/${caetano}/orders`, { ...seen, ...body }, { requestId: 'one' });
  };
  expect(await exchange({ Items: [{ commerceItemId, quantity: 1 }] })).toMatchObject({ status: 409 });
  const refused = await exchange({ Dna: 'phone' });
  expect(refused).toMatchObject({ status: 403, data: { Fraud: false, Authorized: false } });

  const proof = { MFA_Token: refused.data.Token, MFA_TransactionID: refused.data.TransactionID };
  const wrong = await exchange({ ...proof, MFA_Code: '000000' });
  expect(wrong).toMatchObject({ status: 403, data: { passcode_attempts_left: 2 } });

  const done = await exchange({ ...proof, MFA_Code: '123456' });
  expect(done).toMatchObject({ status: 200, data: { totalItems: 2 } });
  expect(await exchange({})).toEqual(done);
  expect(await pointsOf(1004, caetano)).toBe(12_480 - 4400);
});

test('nothing is spent on what costs more than it was seen at, or more than there is', async () => {
  const path = `members/${caetano}/voucher`;
  backend.state.settings.newLoyaltyPrices = { sku1011000: 2500 };
  expect(await ask(1004, path, { SkuId: 'sku1011000', Points: 2200 })).toMatchObject({ status: 409 });
  expect(await ask(1004, path, { SkuId: 'sku1128000' })).toMatchObject({ status: 400 });
  expect(await pointsOf(1004, caetano)).toBe(12_480);
});

test("points end this year until September's last evening is over", async () => {
  jest.useFakeTimers({
    now: new Date('2027-09-30T22:00:00-03:00'),
    doNotFake: ['nextTick', 'queueMicrotask'],
  });
  const { data } = await ask(1004, `members/${caetano}/getPointsToExpire`);
  jest.useRealTimers();
  expect(data[0].ExpirationDt).toBe('2027-09-30');
});

test('points that are sent arrive, and a member has only their own record', async () => {
  const transfer = { MemberNumber: caetano, ToMemberNumber: teodoro, Points: '500' };
  expect(await ask(1004, 'pointsTransfer', transfer)).toMatchObject({ status: 200 });
  expect([await pointsOf(1004, caetano), await pointsOf(1010, teodoro)]).toEqual([11_980, 1450]);

  expect(await ask(1004, `members/${teodoro}`)).toMatchObject({ status: 403 });
  expect(await ask(1010, 'pointsTransfer', transfer)).toMatchObject({ status: 403 });
  const stranger = await backend.fetch(`/app/v3/zolt/members/${caetano}`);
  expect(stranger.status).toBe(401);
});

test('coins have the price that the programme gives them, and nobody ends the membership of another', async () => {
  const convert = async (change: object) => {
    const { price, datePrice } = await (await backend.fetch('/prices', { headers })).json();
    const order = { conversionType: 'PTSKEP', amountZoltPoints: 1000, kepCoinAmount: null, ...change };
    const body = { cryptoCurrencyValueMoment: price, cryptoCurrencyDateMoment: datePrice, ...order };
    const answer = await backend.fetch('/crypto/v1/api/v1/orders', {
      method: 'POST',
      headers,
      body: JSON.stringify(body),
    });
    return answer.status;
  };
  const headers = { authorization: `Bearer ${issueToken('loyalty', '1004', 60_000)}` };
  expect(await convert({ cryptoCurrencyValueMoment: 0.01 })).toBe(409);
  expect(await convert({})).toBe(201);
  expect(await ask(1004, 'incident', { MemberNumber: teodoro })).toMatchObject({ status: 403 });
  expect(await ask(1004, 'incident', { MemberNumber: caetano })).toMatchObject({ status: 200 });
});

test('refinements narrow a search, and taking them back widens it again', async () => {
  const all = await ask(1004, 'search?offset=0&limit=12');
  const [categories] = all.data.Navigations;
  const { link, label } = categories.refinements[2];
  const some = await ask(1004, `search${link}&orderBy=sku.activePrice|0`);
  expect(some.data.totalNumRecs).toBeLessThan(all.data.totalNumRecs);
  expect(some.data.Breadcrumbs.refinementCrumbs).toMatchObject([{ label }]);

  const prices = some.data.Products.map((product: { minActivePrice: number }) => product.minActivePrice);
  expect(prices).toEqual([...prices].sort((one, other) => one - other));
  const back = await ask(1004, `search${some.data.Breadcrumbs.refinementCrumbs[0].removeActionLink}`);
  expect(back.data.totalNumRecs).toBe(all.data.totalNumRecs);
});
