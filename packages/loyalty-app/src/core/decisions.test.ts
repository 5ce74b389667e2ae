/*
 * Runs members' decisions through the voucher and points-transfer hooks against a test backend,
 * and compares what the member is told with the points that have really gone. Queued misbehaviours
 * are used up in order by the requests to a path: with "cut" the work is done but its answer never
 * arrives, with "lost" nothing is done either. A request without an answer goes out a second time
 * under the same id, so a test that wants silence queues two.
 */
import { act } from '@testing-library/react-native';
import { usePointsTransfer } from '../providers/PointsTransferProvider';
import { useVoucher } from '../providers/VoucherProvider';
import { backend, caetano, lendTestPlatform, renderProgrammeHook, teodoro } from '../testing/programme';
import { Decision } from './decisions';

const cinema = { repositoryId: 'sku1011000', salePrices: { zoltPriceGroup: 2200 } };
const skippingRope = { repositoryId: 'sku1123000', salePrices: { zoltPriceGroup: 1900 } };
const exchangePath = `/app/v3/zolt/members/${caetano}/voucher`;
/**
 * Counted from an opening balance of 12,480, over the whole test and not per exchange; a balance
 * that can't be found would count as all spent.
 */
const spent = () =>
  12_480 - (backend.state.customers.find(({ user }) => user.cpf === caetano)?.loyalty?.points ?? 0);

/** Exchanges single rewards, and tells how each try has ended. */
async function renderExchange() {
  const { result } = await renderProgrammeHook(useVoucher);
  return async (decision: Decision, reward = cinema) => {
    // Stays empty when the exchange ends without calling back.
    let end = '';
    await act(() =>
      result.current.exchangeSku(decision, reward, outcome => {
        end = outcome.kind === 'failed' ? outcome.why : outcome.kind;
      }),
    );
    return end;
  };
}

test('a decision is carried out once, whenever it is tried again, and wanting the same twice is two', async () => {
  const exchange = await renderExchange();
  const decision = new Decision();
  backend.misbehave({ operation: exchangePath, kind: 'cut', times: 2 });
  // Both tries reach the backend under one id, so 2200 is spent once although nobody hears of it.
  expect([await exchange(decision), spent()]).toEqual(['unknown', 2200]);
  // Also when another one was made in between.
  expect(await exchange(new Decision(), skippingRope)).toBe('done');
  // The decision still has its old id, so this only fetches the answer: 2200 and the 1900 of the
  // rope make 4100. The clear answer renews the id, and the next call buys again.
  expect([await exchange(decision), spent()]).toEqual(['done', 4100]);
  expect([await exchange(decision), spent()]).toEqual(['done', 6300]);
});

test('what was wanted before a restart and never answered is told before the same is done again', async () => {
  backend.misbehave({ operation: exchangePath, kind: 'cut', times: 2 });
  expect(await (await renderExchange())(new Decision())).toBe('unknown');

  // Rendering anew stands for the restart; the request noted before is found by its equal wish,
  // not by its id.
  const exchange = await renderExchange();
  const decision = new Decision();
  expect([await exchange(decision), spent()]).toEqual(['earlier', 2200]);
  // Hearing "earlier" has settled the old request without carrying out this decision, so now it
  // spends its own 2200.
  expect([await exchange(decision), spent()]).toEqual(['done', 4400]);
});

test('a session that ends before the second try leaves open what the first has done', async () => {
  const exchange = await renderExchange();
  backend.misbehave({ operation: exchangePath, kind: 'cut' });
  // Meets the second try. A 401 says nothing about the first, so the request stays noted and the
  // next decision finds it done.
  backend.misbehave({ operation: exchangePath, kind: 'http', status: 401 });
  expect([await exchange(new Decision()), spent()]).toEqual(['signedOut', 2200]);
  expect([await exchange(new Decision()), spent()]).toEqual(['earlier', 2200]);
});

const page = undefined;
/**
 * None of these counts as the programme's word: either the answer isn't JSON, or it is a success
 * that `isDone` doesn't accept. A 403 in plain text is therefore no refusal.
 */
const strangers = [
  { status: 403, says: 'a text', body: 'Forbidden', told: 'unknown' },
  { status: 403, says: 'nothing', body: '', told: 'unknown' },
  { status: 200, says: 'a page', body: page, told: 'unknown' },
  { status: 200, says: 'nothing', body: '', told: 'unknown' },
  { status: 200, says: 'something else', body: { ok: true }, told: 'unknown' },
  { status: 504, says: 'a text', body: 'Gateway Timeout', told: 'unknown' },
  { status: 401, says: 'a page', body: page, told: 'signedOut' },
];

test.each(
  strangers.flatMap(stranger => [
    { ...stranger, done: 0 },
    { ...stranger, done: 2200 },
  ]),
)('a stranger who answers $status and $says settles nothing, after $done points', async stranger => {
  const { told, status, body, done } = stranger;
  const exchange = await renderExchange();
  // The cut takes the first try, which spends the points, and leaves the stranger only the second.
  if (done) backend.misbehave({ operation: exchangePath, kind: 'cut' });
  backend.misbehave({ operation: exchangePath, kind: 'http', status, body, times: 2 });
  expect([await exchange(new Decision()), spent()]).toEqual([told, done]);
  // Strangers may be left in the queue, and would otherwise answer the next exchange as well.
  backend.state.misbehaviours.length = 0;
  // The same end for both amounts: the noted request is either done only now or recognised by its
  // id, and 2200 is spent once.
  expect([await exchange(new Decision()), spent()]).toEqual(['earlier', 2200]);
});

test('an exchange that is made alone is done when the programme names its voucher', async () => {
  const exchange = await renderExchange();
  backend.misbehave({
    operation: exchangePath,
    kind: 'http',
    status: 200,
    body: { voucherNumber: 'VCH1' },
    times: 2,
  });
  expect(await exchange(new Decision())).toBe('done');
});

test('who is asked for a code, or stopped, when it may have been done already spends nothing twice', async () => {
  const exchange = await renderExchange();
  const wantsCode = { Fraud: false, Authorized: false, Token: 'token', TransactionID: 'first' };
  const refuse = (body: object) =>
    backend.misbehave({ operation: exchangePath, kind: 'http', status: 403, body });
  // The first try has done nothing, so it isn't remembered.
  refuse(wantsCode);
  // A JSON 403 on the first try proves that nothing was done, so the note is removed and a later
  // wish won't be told "earlier".
  expect(await exchange(new Decision())).toBe('');
  expect([await exchange(new Decision(), skippingRope), spent()]).toEqual(['done', 1900]);

  backend.misbehave({ operation: exchangePath, kind: 'cut', times: 2 });
  const decision = new Decision();
  expect(await exchange(decision)).toBe('unknown');
  refuse({ ...wantsCode, Fraud: true });
  // Here an earlier try may have been done, so neither the fraud answer nor the request for a code
  // below closes the note. Spent stays at 1900 + 2200 until a clear answer gives "earlier".
  expect([await exchange(decision), spent()]).toEqual(['fraud', 4100]);
  refuse(wantsCode);
  expect([await exchange(new Decision()), spent()]).toEqual(['', 4100]);
  expect([await exchange(new Decision()), spent()]).toEqual(['earlier', 4100]);
});

test('who sends points to the same person from the same phone hears nothing of what another member has sent', async () => {
  const { result, changeMember } = await renderProgrammeHook(usePointsTransfer);
  const send = async (points: string) => {
    await act(async () => {
      result.current.setToMemberNumber('223.606.797-67');
      result.current.setPoints(points);
    });
    // Sent in an act of its own, so that `result.current` is read after the new number and points
    // have been rendered.
    return act(() => result.current.sendPointsTransfer());
  };
  backend.misbehave({ operation: '/app/v3/zolt/pointsTransfer', kind: 'lost', times: 2 });
  expect(await send('100')).toMatchObject({ why: 'unknown' });
  // Same receiver but another amount than the unanswered 100, so the member is asked first and
  // nothing goes out.
  expect(await send('200')).toMatchObject({ why: 'held' });
  await changeMember(teodoro);
  // "refused" instead of "held" shows that the first member's open request no longer stands in the
  // way.
  expect(await send('200')).toMatchObject({ why: 'refused' });
});

test('what turns out never to have been done gives way to what is wanted now', async () => {
  const exchange = await renderExchange();
  backend.misbehave({ operation: exchangePath, kind: 'lost', times: 2 });
  expect(await exchange(new Decision())).toBe('unknown');
  backend.state.settings.newLoyaltyPrices = { [cinema.repositoryId]: 2500 };
  const dearer = { ...cinema, salePrices: { zoltPriceGroup: 2500 } };
  // "done" and not "earlier", at the new price alone: the unanswered request for 2200 has left no
  // points spent.
  expect([await exchange(new Decision(), dearer), spent()]).toEqual(['done', 2500]);
});

test('who has no network knows that nothing was done, and a phone that is wrong about it asks all the same', async () => {
  const exchange = await renderExchange();
  lendTestPlatform({ isConnected: async () => false });
  backend.misbehave({ operation: exchangePath, kind: 'lost', times: 2 });
  // Offline before and after two lost tries counts as never asked, so nothing stays noted;
  // otherwise the next exchange would end as "earlier".
  expect([await exchange(new Decision()), spent()]).toEqual(['unreachable', 0]);
  backend.misbehave({ operation: exchangePath, kind: 'cut' });
  expect([await exchange(new Decision()), spent()]).toEqual(['done', 2200]);
});

test('a phone that can note nothing down asks all the same', async () => {
  const exchange = await renderExchange();
  // Reading finds nothing and writing fails, so only the id within the running decision guards
  // against doing it twice.
  const full = {
    get: async () => undefined,
    remove: async () => {},
    set: () => Promise.reject(new Error('full')),
  };
  lendTestPlatform({ secrets: full });
  expect([await exchange(new Decision()), spent()]).toEqual(['done', 2200]);
});
