import { startPackages } from '@zq-bc/ports/testing';
import main from '.';

const member = { name: 'Marina Teles', legacyId: '6001' };

function start(brand: 'Calmitov' | 'Calmiquor', answers: Record<string, unknown> = {}) {
  const host = startPackages(brand, main);
  host.container.single('UserRepository', () => ({ getCurrentUser: async () => member }) as never);
  host.ask.mockImplementation(async key => answers[String(key)]);
  return host;
}

it.each([
  ['Calmitov', 'CALMITOV', 'CALMITOV', 'Clube Calmitov'],
  ['Calmiquor', 'QUOR', 'CALMIQUOR', 'Clube Quor'],
] as const)('%s goes by its names', async (brand, clubFlag, faqFlag, name) => {
  const { container, ask } = start(brand, { 'IsPrime.isPrime': { isPrime: null }, 'ListFaq.listFaq': {} });
  const controller = container.inject('OnboardingPrimeController');
  expect(await controller.isPrime()).toBe(false);
  expect(await container.inject('FAQPrimeController').getFAQs()).toEqual([]);
  expect(ask.mock.calls).toEqual([
    ['IsPrime.isPrime', { legacyId: '6001', flag: clubFlag }],
    ['ListFaq.listFaq', { flag: faqFlag }],
  ]);
  expect(controller.getProductName()).toBe(name);
});

it.each([
  [true, 'prime/my-prime'],
  [false, 'prime/onboarding-optin'],
])('opens the screen for who is a member: %s', async (isPrime, route) => {
  const { container, navigate } = start('Calmitov', { 'IsPrime.isPrime': { isPrime } });
  await container.inject('OnboardingPrimeController').onStart();
  expect(navigate).toHaveBeenCalledWith(route);
});

it.each([true, false])('counts as joined when only the answer got lost: %s', async showCancellation => {
  const { container, ask } = start('Calmitov');
  ask.mockImplementation(async key => {
    const data = { clientId: '1', planName: 'Mensal' };
    const getCustomerPlanInfo = { showCancellation, data };
    if (key === 'FindPrimeData.getCustomerPlanInfo') return { getCustomerPlanInfo };
    throw new Error('Sem conexão');
  });
  const joining = container.inject('OnboardingPrimeController').createUserPrimeOptin('a', '1');
  const outcome = await joining.catch(({ message }: Error) => message);
  const member = expect.objectContaining({ payment: { internalStatus: 'PAID' } });
  expect(outcome).toEqual(showCancellation ? member : 'Sem conexão');
});

it.each([true, false])('counts as left when a second sending is refused: %s', async showCancellation => {
  const { container } = start('Calmitov', {
    'CancelSubisribe.cancelSubisribe': { cancelSubisribe: { result: false } },
    'FindPrimeData.getCustomerPlanInfo': { getCustomerPlanInfo: { showCancellation, data: {} } },
  });
  const isCancelled = await container.inject('CancelPrimeController').cancelPrimeSubscribe();
  expect(isCancelled).toBe(!showCancellation);
});

it.each([
  ['SUCCESS', { plan: 'Mensal', creditCardToken: 'b' }],
  ['ERROR', 'O cartão não foi aceito. Confira os dados ou escolha outro.'],
])('joins once, and pays with the card that was chosen last: %s', async (status, outcome) => {
  const { container, ask } = start('Calmitov');
  const plan = { showCancellation: true, data: { clientId: '1', planName: 'Mensal', cartToken: 'a' } };
  let isOnline = false;
  ask.mockImplementation(async key => {
    if (isOnline && key === 'FindPrimeData.getCustomerPlanInfo') return { getCustomerPlanInfo: plan };
    if (isOnline && key === 'ChangeCardPrime.changeCardPrime') return { changeCardPrime: { status } };
    throw Object.assign(new Error('Sem conexão'), { isLost: true });
  });
  const controller = container.inject('OnboardingPrimeController');
  const join = (card: string) =>
    controller.createUserPrimeOptin(card, '1').catch(({ message }: Error) => message);
  await join('a');
  isOnline = true;
  expect(await join('b')).toEqual(typeof outcome === 'string' ? outcome : expect.objectContaining(outcome));
  const sent = ask.mock.calls.filter(([key]) => String(key).startsWith('CreateCustomerPrimeOptin'));
  expect(sent).toHaveLength(1);
  expect(ask).toHaveBeenLastCalledWith('ChangeCardPrime.changeCardPrime', {
    creditCardToken: 'b',
    legacyId: '6001',
  });
});

it('says so when the back end does not know the plan', async () => {
  const { container } = start('Calmiquor', {
    'FindPrimeData.getCustomerPlanInfo': { getCustomerPlanInfo: null },
  });
  await expect(container.inject('OnboardingPrimeController').getUserPlanInfo()).rejects.toThrow(
    'Ocorreu um erro ao validar usuario no programa clube QUOR',
  );
});

it('names the card that pays the plan, and the one of each charge, while they are saved', async () => {
  const cards = {
    listCreditCard: [
      { gatewayId: 'a', lastNumbers: '4242' },
      { gatewayId: null, lastNumbers: '9999' },
    ],
  };
  const plan = (cartToken: string | null) => ({ getCustomerPlanInfo: { access: true, data: { cartToken } } });
  const answers = {
    'ListCreditCard.listCreditCard': cards,
    'FindPrimeData.getCustomerPlanInfo': plan('a'),
    'PaymentHistoryRepository.getPaymentList': {
      listPrimePayments: { transactions: [{ cardId: 'a' }, { cardId: 'gone' }] },
    },
  };
  const { container } = start('Calmitov', answers);
  const controller = container.inject('MyPrimeController');
  expect((await controller.getPrimePlanInfo()).data?.lastCardNumber).toBe('4242');
  for (const token of ['gone', null]) {
    answers['FindPrimeData.getCustomerPlanInfo'] = plan(token);
    expect((await controller.getPrimePlanInfo()).data?.lastCardNumber).toBe('');
  }
  const payments = await container.inject('PaymentHistoryController').getPaymentList();
  expect(payments.map(({ lastCardNumber }) => lastCardNumber)).toEqual(['4242', undefined]);
});

it.each([
  [[], { used: 2, total: 2, expirationDate: '' }],
  [['c', undefined], { used: 1, total: 2, expirationDate: '2027-01-01' }],
  [['C', 'C', 'C'], { used: 0, total: 3, expirationDate: '2027-01-03' }],
])('counts the coupons %j of the club', async (kinds, summary) => {
  const { container } = start('Calmitov');
  const coupons = kinds.map((dsFator, index) => ({ dsFator, endDate: `2027-01-0${index + 1}` }));
  container.single('CouponRepositoryApi', () => ({ getCoupons: async () => ({ coupons }) }) as never);
  expect(await container.inject('MyPrimeController').getCouponInfo()).toEqual(summary);
});
