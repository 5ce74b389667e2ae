import { CustomerError, NoConnectionError, NotFoundError } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import business from '.';

const customer = {
  idWeb: '1',
  email: 'lia.andrade@exemplo.com.br',
  dateOfBirth: '1990-01-02',
  phone: '11987654321',
  zipcode: '01310100',
};

interface Start {
  user?: object;
  answers?: Record<string, unknown>;
}

/** Answers by the endpoint's key; an error is thrown. */
function start({ user, answers = {} }: Start = {}) {
  const current = { token: 'T', name: 'Lia Andrade', gender: 1, ...user };
  const navigateToZoltEmbedded = jest.fn();
  const cache = new Map<string, unknown>();
  const app = startPackages('Calmitov', business, container =>
    container
      .single('UserRepository', () => ({ getCurrentUser: async () => current }) as never)
      .single('EmbeddedNavigation', () => ({ navigateToZoltEmbedded }))
      .single('CacheStore', () => {
        const set = async (key: string, value: unknown) => void cache.set(key, value);
        return { get: async (key: string) => cache.get(key), set } as never;
      }),
  );
  app.getFlag.mockReturnValue({ asBoolean: true, asNumber: 0, asString: '' });
  app.ask.mockImplementation(async (key = '') => {
    const answer = { getZoltCustomerData: customer, ...(answers[key] as object) };
    if (answers[key] instanceof Error) throw answers[key];
    return answer;
  });
  return { ...app, cache, navigateToZoltEmbedded };
}

const member = { optInFlag: true, zoltFlag: true };

it.each([
  ['a member', { ...member }, {}, 'loyalty/home'],
  ['who has never asked', null, {}, 'loyalty/oneclick-feedback', { oneclickStatusCode: null }],
  [
    'who was refused',
    { oneclickStatusCode: 62 },
    {},
    'loyalty/oneclick-feedback',
    { oneclickStatusCode: 62 },
  ],
  ['without a mobile phone', null, { phone: '11387654321' }, 'loyalty/old-register'],
  ['with an address that is none', null, { email: 'lia@exemplo' }, 'loyalty/old-register'],
  ['who has opted in without one', { optInFlag: true }, { phone: null }, 'the programme'],
])('leads %s on', async (_who, flag, missing, ...destination) => {
  const answers = {
    'GetUserInfoRepository.getUserInfo': { getZoltCustomerData: { ...customer, ...missing } },
  };
  const { container, navigator, navigateToZoltEmbedded } = start({ answers });
  await container.inject('OneClickController').resolveNavigate(flag, 'here');
  const entry = ['loyalty/oneclick'];
  const isEmbedded = destination[0] === 'the programme';
  expect(navigateToZoltEmbedded.mock.calls).toEqual(isEmbedded ? [['here', entry]] : []);
  expect(navigator.endFlow.mock.calls).toEqual(isEmbedded ? [] : [['here', entry, ...destination]]);
});

it.each([
  [60, 1, 'FEMININE', 60],
  [61, 2, 'MASCULINE', 60],
  [62, 0, 'MASCULINE', 62],
  [new NoConnectionError(), 0, 'MASCULINE', 62],
])('a request answered with %p', async (answer, gender, sent, told) => {
  const answers = {
    'RegisterOneClickRepository.registerUserOneClick':
      answer instanceof Error ? answer : { updateZoltOneClick: { oneclickStatusCode: answer } },
    'GetStatusFlagRepository.getStatusFlag': { newCheckZoltFlag: null },
  };
  const { container, navigator, ask } = start({ answers, user: { gender } });
  const registration = container.inject('RegisterOneClickController');
  const observe = jest.fn();
  registration.subscribeOneClickRegisterReducer({
    onRegisterOneClickSuccess: observe,
    onRegisterOneClickError: observe,
  });
  await registration.registerUserOneClick();
  expect(observe.mock.calls).toEqual([[told]]);
  expect(navigator.endFlow).toHaveBeenCalledWith(
    undefined,
    ['loyalty/oneclick-feedback'],
    'loyalty/oneclick-feedback',
    {
      oneclickStatusCode: told,
    },
  );
  const { idWeb, ...known } = customer;
  expect(ask).toHaveBeenCalledWith('RegisterOneClickRepository.registerUserOneClick', {
    token: 'T',
    user: { ...known, firstName: 'Lia', lastName: 'Andrade', gender: sent },
  });
});

it('tells a customer whom the programme does not know from a failure', async () => {
  const answers: Record<string, unknown> = {
    'GetStatusFlagRepository.getStatusFlag': { newCheckZoltFlag: null },
  };
  const { container } = start({ answers });
  const controller = container.inject('GetStatusFlagController');
  const observer = { onStatusFlagSuccess: jest.fn(), onStatusFlagError: jest.fn() };
  controller.subscribeStatusFlagReducer(observer);
  expect(await controller.getStatusFlag()).toBeNull();
  expect(observer.onStatusFlagError).not.toHaveBeenCalled();
  answers['GetStatusFlagRepository.getStatusFlag'] = new NoConnectionError();
  expect(await controller.getStatusFlag()).toBeNull();
  expect(observer.onStatusFlagSuccess.mock.calls).toEqual([[null]]);
  expect(observer.onStatusFlagError.mock.calls).toEqual([[null]]);
});

it.each([
  [{ getZoltBalance: { score: 1_000_000 } }, '1.000.000'],
  [new CustomerError('Erro 400'), '0'],
  [new NotFoundError(), null],
  [new NoConnectionError(), null],
])('a balance answered with %p is told as %p', async (answer, told) => {
  const { container } = start({ answers: { 'BalanceRepository.getBalance': answer } });
  const controller = container.inject('BalanceController');
  const other = { onBalanceSuccess: jest.fn(), onBalanceError: jest.fn() };
  container.inject('HomeLoyaltyController').subscribeBalance(other);
  const observe = jest.fn();
  controller.subscribeBalance({ onBalanceSuccess: observe, onBalanceError: observe });
  await controller.getBalance();
  expect(observe.mock.calls).toEqual([[told]]);
  expect(other.onBalanceSuccess).not.toHaveBeenCalled();
});

const HOUR = 3_600_000;

it.each([
  ['for the first time', undefined, {}, true],
  ['after 7 days and 11 hours', 7 * 24 + 11, {}, false],
  ['after 7 days and 12 hours', 7 * 24 + 12, {}, true],
  ['while a request is under way', undefined, { oneclickStatusCode: 60 }, false],
  ['as a member', undefined, member, false],
  ['unknown to the programme', 1, null, true],
])('invites to join %s', async (_when, hours, newCheckZoltFlag, isInvited) => {
  const { container, cache } = start({
    answers: { 'GetStatusFlagRepository.getStatusFlag': { newCheckZoltFlag } },
  });
  const shown = hours && new Date(Date.now() - hours * HOUR).toString();
  if (shown) cache.set('zolt-pop-up-offer-9', shown);
  const popUps = container.inject('RegisterPopUpRepository');
  expect(await popUps.shouldLoyaltyUserRegister('offer-9')).toBe(isInvited);
  const isRenewed = cache.get('zolt-pop-up-offer-9') !== shown;
  expect(isRenewed).toBe(!hours || hours > 7 * 24 + 11);
});
