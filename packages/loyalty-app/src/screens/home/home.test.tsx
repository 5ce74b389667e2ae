import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { readBuildEnvironment } from '../../../../../environment';
import { navigate, navigationRef } from '../../core/navigation';
import { storage } from '../../core/storage';
import { useParams } from '../../providers/ParamsProvider';
import { useUser } from '../../providers/UserProvider';
import {
  arriveAt,
  backend,
  caetano,
  host,
  lendTestPlatform,
  openProgramme,
  renderProgrammeHook,
  requests,
  teodoro,
} from '../../testing/programme';
import { service } from './service';
import { hasPointsToExpire } from './useExpiredPoints';
import { useFacebookPolicy } from './useFacebookPolicy';
import { isVisible } from './useIsVisible';

/** Only the date is another one; all clocks run. */
const setToday = (now: Date) =>
  jest.useFakeTimers({
    now,
    doNotFake: [
      'hrtime',
      'nextTick',
      'performance',
      'queueMicrotask',
      'requestAnimationFrame',
      'cancelAnimationFrame',
      'requestIdleCallback',
      'cancelIdleCallback',
      'setImmediate',
      'clearImmediate',
      'setInterval',
      'clearInterval',
      'setTimeout',
      'clearTimeout',
    ],
  });

afterEach(() => void jest.useRealTimers());

const rule = (name: string, value: unknown) => ({ name, value: value as string });
const all = service.map(({ name }) => rule(name, true));
const others = (...hidden: string[]) =>
  service.map(({ name }) => name).filter(name => !hidden.includes(name));

test.each([
  ['inside a shop', '', [], false, others()],
  ['inside a shop', '', all, false, others('MGMEnabled')],
  [
    'inside a shop',
    '',
    [
      rule('MenuRedempZoltEnabled', true),
      rule('MenuRedempZoltEnabled', false),
      rule('MenuP2PEnabled', 'false'),
    ],
    true,
    ['MenuRedempZoltEnabled'],
  ],
  ['in its own app', 'app', [], true, others('MenuKepCoinWelcomeEnabled')],
  ['in its own app', 'app', all, false, others('MenuKepCoinWelcomeEnabled', 'MenuMyVouchersEnabled')],
  [
    'in its own app',
    'app',
    [rule('MenuKepCoinWelcomeEnabled', false), rule('MenuMyVouchersEnabled', true)],
    true,
    ['MenuKepCoinWelcomeEnabled'],
  ],
])('%s the rules open services (%#)', (_, DIST, businessRules, cripto, expected) => {
  lendTestPlatform({ settings: { ...readBuildEnvironment({}), DIST } });
  const open = service.filter(({ name }) => isVisible(name, { businessRules, cripto }));
  expect(open.map(({ name }) => name)).toEqual(expected);
});

test('a card opens its own service, and the shop hears which', async () => {
  await openProgramme();
  await fireEvent.press(await screen.findByTestId('Trocar Zolt'));
  await arriveAt('Catalog');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    contentEventCategory: 'home',
    contentEventAction: 'clique:cards',
  });
  expect(host.analyticsZQFunction).toHaveBeenCalledWith('interaction', {
    eventCategory: 'pontos_zolt',
    eventAction: 'clicou',
    eventLabel: 'Trocar\n zolt',
  });
});

test('banners come late, and not from a page that stands in for their file', async () => {
  backend.misbehave({ operation: '/app/v3/zolt/config', kind: 'late', delay: 100 });
  backend.misbehave({ operation: '/loyalty/files/ct-vitrine.json', kind: 'http', status: 200 });
  const view = await openProgramme(caetano, 'Catalog');
  await waitFor(() => expect(requests.filter(({ asked }) => asked.includes('ct-vitrine'))).toHaveLength(1));
  await act(async () => navigate('Home'));
  expect(await screen.findByText('12.480 zolt')).toBeOnTheScreen();
  expect(await screen.findByText('Ver mais prêmios')).toBeOnTheScreen();
  await view.unmount();
});

test('a balance that could not be loaded says so, and comes with another try', async () => {
  backend.misbehave({
    operation: `/app/v3/zolt/members/${teodoro}/pointBalances`,
    kind: 'http',
    status: 500,
    times: 2,
  });
  await openProgramme(teodoro);
  await fireEvent.press(await screen.findByText(/Não foi possível carregar seu saldo/));
  expect(await screen.findByText('950 zolt')).toBeOnTheScreen();
});

describe('points that end this month', () => {
  const until = (ExpirationDt: string) => [{ AccrualedTotal: 1500, ExpirationDt }];

  test.each([
    ['2027-09-30', new Date(2027, 8, 1), true],
    ['2028-09-30', new Date(2027, 8, 1), false],
    ['2027-09-30', new Date(2027, 7, 31), false],
    // The alert names the last day of September.
    ['2027-01-12', new Date(2027, 0, 10), false],
  ])('those of %s on %s: %s', (end, today, expected) => {
    expect(Boolean(hasPointsToExpire(until(end), today))).toBe(expected);
  });

  test('are announced until the member wants to hear no more', async () => {
    setToday(new Date(2027, 8, 10));
    const { unmount } = await openProgramme();
    expect(await screen.findByText('1.497 zolt')).toBeOnTheScreen();
    await fireEvent.press(screen.getByText('Não visualizar novamente'));
    expect(screen.queryByText('1.497 zolt')).toBeNull();
    await unmount();

    await openProgramme();
    await waitFor(() => expect(requests.filter(({ asked }) => asked.endsWith('ToExpire'))).toHaveLength(2));
    await arriveAt('Home');
    expect(screen.queryByText('1.497 zolt')).toBeNull();
  });
});

test('the answer about social data is kept where a kit would use them', async () => {
  const { result } = await renderProgrammeHook(() => ({
    policy: useFacebookPolicy(),
    storeParams: useParams().storeParams,
    getUser: useUser().getUser,
  }));
  await act(() => result.current.getUser());
  expect(result.current.policy.isAsking).toBe(false);

  const initializeSDK = jest.fn();
  await act(async () => result.current.storeParams({ FBSettings: { initializeSDK } }));
  expect(result.current.policy.isAsking).toBe(true);
  await act(() => result.current.policy.handleFacebookPolicyAccept(true));
  expect(result.current.policy.isAsking).toBe(false);
  expect(initializeSDK).toHaveBeenCalledTimes(1);
  const sent = requests.find(({ asked }) => asked.startsWith(`POST members/${caetano}/`));
  expect(JSON.parse(String(sent?.body))).toMatchObject({ AcceptFacebookPolicy_c: true });
});

test('a "no" to social data is kept once the code that the programme wants for it has come', async () => {
  const { result } = await renderProgrammeHook(() => ({
    policy: useFacebookPolicy(),
    storeParams: useParams().storeParams,
    user: useUser(),
  }));
  await act(() => result.current.user.getUser());
  const initializeSDK = jest.fn();
  await act(async () => result.current.storeParams({ FBSettings: { initializeSDK } }));
  backend.state.settings.loyaltyCheck = 'code';
  await act(() => result.current.policy.handleFacebookPolicyAccept(false));
  const stored = storage('@facebookPolicy');
  expect(await stored.getItem()).toBeUndefined();
  backend.state.settings.loyaltyCheck = 'none';
  await act(() => result.current.user.updateUser(null, null, null, null, false));
  expect([await stored.getItem(), initializeSDK.mock.calls.length]).toEqual(['false', 0]);
});
