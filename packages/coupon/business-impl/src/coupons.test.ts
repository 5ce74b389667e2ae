import { NoConnectionError, type PackageMain } from '@zq-bc/ports';
import { startPackages } from '@zq-bc/ports/testing';
import { type Coupon, CouponType, ECouponVariants } from '../contracts';
import business from '.';

const { CUPOM_FORNECEDOR_PORCENTAGEM_PRODUTO, CUPOM_FORNECEDOR_VALOR_PRODUTO } = CouponType;
const { CUPOM_TOTAL_PORCENTAGEM, CUPOM_TOTAL_VALOR } = CouponType;

const coupon: Coupon = {
  cds: 'APP15',
  type: CUPOM_TOTAL_PORCENTAGEM,
  savingPercentage: { label: '10%' },
  savingPrice: { priceValue: { label: 'R$ 30,00' }, minPrice: { label: 'R$ 150,00' } },
  endDate: '31/12/2025',
};

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());

function start(brand: 'Calmitov' | 'Calmiquor' = 'Calmitov', address: object | null = null) {
  const removeFromStack = jest.fn();
  const host: PackageMain = container => {
    container
      .single('UserRepository', () => ({ getCurrentUser: async () => ({ vucCode: 'V1' }) }) as never)
      .single('AddressRepository', () => ({ getDefaultAddress: async () => address }) as never)
      .single('CarrinhoRepository', () => ({ getToken: () => ({ token: 'cart' }) }) as never)
      .single('Navigator', () => ({ removeFromStack }) as never);
  };
  const app = startPackages(brand, host, business);
  const answers: Record<string, object | Error> = {
    'CouponRepository.getCoupons': { listCoupons: { coupons: [coupon], isEnableCouponProvider: true } },
    'CouponRepository.ActivateCoupons': {
      newActivateCoupon: { coupons: [{ ...coupon, isActivated: true }] },
    },
    'CouponRepository.associateCouponCalmitov': { associateCoupon: { error: null } },
    'CouponRepository.associateCouponCalmiQuor': { associateCoupon: { error: null } },
    'CouponMageRepository.addCoupon': { addCartCoupon: true },
  };
  app.ask.mockImplementation(async (key = '') => {
    const answer = answers[key];
    if (answer instanceof Error) throw answer;
    return answer;
  });
  return { ...app, answers, removeFromStack };
}

it.each<[string, Partial<Coupon>, string, string]>([
  ['a percentage', {}, '10% de desconto OFF em todo o app', ''],
  ['an amount', { type: CUPOM_TOTAL_VALOR }, 'R$ 30,00 de desconto em compras acima de R$ 150,00', ''],
  [
    "a product's amount",
    { type: CUPOM_FORNECEDOR_VALOR_PRODUTO, isOnlyApp: true },
    'Ganhe R$ 30,00 de desconto',
    'Exclusivo no APP',
  ],
  ["a product's percentage", { type: CUPOM_FORNECEDOR_PORCENTAGEM_PRODUTO }, 'Ganhe 10% de desconto', ''],
  ['the club', { dsFator: 'c' }, 'Ganhe R$ 30,00 de desconto', 'Só tem no Clube Calmitov'],
  [
    'the club, without an amount',
    { dsFator: 'C', savingPrice: null },
    'Ganhe 10% de desconto',
    'Só tem no Clube Calmitov',
  ],
])('names a coupon of %s', (_, change, title, exclusiveLabel) => {
  const mapped = start()
    .container.inject('CouponMapper')
    .mapCoupon({ ...coupon, ...change });
  expect(mapped).toMatchObject({ title, exclusiveLabel, validity: 'Vence no dia 31/12/2025' });
});

it('shows what an added code and an activation bring, and only the last outcome', async () => {
  const { container, answers } = start();
  const home = container.inject('CouponHomeController');
  const items = container.inject('CouponItemController');
  const told: object[] = [];
  home.subscribeState(state => told.push(state));
  items.subscribeState(state => told.push(state));

  await home.onAssociateInput(' VITAMINA20 ');
  expect(told).toMatchObject([
    { coupons: [{ cds: 'APP15' }], enableCouponInput: true, success: '' },
    { coupons: [{ cds: 'APP15' }], error: '', success: 'Cupom adicionado!' },
  ]);

  // An empty list of reasons is a refusal as well.
  answers['CouponRepository.associateCouponCalmitov'] = { associateCoupon: { error: [] } };
  await home.onAssociateInput('NADA');
  const refused = { error: 'Cupom inválido, digite novamente.', success: '', coupons: [{ cds: 'APP15' }] };
  expect(told.at(-1)).toMatchObject(refused);

  await items.activateCoupon('APP15', ECouponVariants.exclusiveApp);
  expect(told.at(-1)).toMatchObject({
    coupons: [{ isActivated: true }],
    enableCouponInput: true,
    error: '',
    success: 'Cupom ativado! \nAproveite o desconto exclusivo \nno seu app Calmitov.',
  });
});

it('knows no coupons after a failed load, rather than that there are none', async () => {
  const { container, answers } = start();
  const home = container.inject('CouponHomeController');
  const told = jest.fn();
  home.subscribeState(told);
  answers['CouponRepository.getCoupons'] = new Error('lost');
  await home.get();
  expect(told.mock.lastCall?.[0]).toEqual({
    enableCouponInput: false,
    error: 'Erro ao buscar cupons',
    success: '',
  });
  await home.onAssociateInput('VITAMINA20');
  expect(told.mock.lastCall?.[0]).toEqual({
    enableCouponInput: false,
    error: '',
    success: 'Cupom adicionado!',
  });
});

describe('a code typed at the checkout', () => {
  const refusal = { associateCoupon: { error: [{ message: 'Cupom inválido.' }] } };

  it("stays on the screen when it becomes one of the customer's own", async () => {
    const { container, ask, removeFromStack } = start();
    const checkout = container.inject('CouponCheckoutController');
    const told = jest.fn();
    checkout.subscribeState(told);
    await checkout.onAssociateInput('VITAMINA20');
    expect(told).toHaveBeenCalledTimes(1);
    expect(removeFromStack).not.toHaveBeenCalled();
    expect(ask.mock.calls.map(([key]) => key)).not.toContain('CouponMageRepository.addCoupon');
  });

  it.each([
    ['Calmitov', { coupon: 'BEMVINDO10', zipCode: '01310-100', uf: 'SP' }],
    ['Calmiquor', { coupon: 'BEMVINDO10', zipCode: '01310-100' }],
  ] as const)('goes into the cart otherwise, and back to the checkout: %s', async (brand, cartCoupon) => {
    const { container, ask, answers, removeFromStack } = start(brand, { zipCode: '01310-100', uf: 'SP' });
    answers['CouponRepository.associateCouponCalmitov'] = refusal;
    answers['CouponRepository.associateCouponCalmiQuor'] = refusal;
    const checkout = container.inject('CouponCheckoutController');
    const told = jest.fn();
    checkout.subscribeState(told);
    await checkout.onAssociateInput('BEMVINDO10');
    expect(ask).toHaveBeenLastCalledWith('CouponMageRepository.addCoupon', {
      cartCoupon,
      cartToken: 'cart',
      vucCode: 'V1',
    });
    expect(removeFromStack.mock.calls).toEqual([[['coupon/coupon-checkout']]]);
    expect(told).not.toHaveBeenCalled();
  });

  it.each([
    ['never arrived', refusal, new NoConnectionError()],
    ["may be one of the customer's own", new NoConnectionError(), new Error('refused')],
  ])('is not called invalid when it %s', async (_, ofCustomer, ofCart) => {
    const { container, answers } = start();
    const checkout = container.inject('CouponCheckoutController');
    const told = jest.fn();
    checkout.subscribeState(told);
    answers['CouponRepository.associateCouponCalmitov'] = ofCustomer;
    answers['CouponMageRepository.addCoupon'] = ofCart;
    await checkout.onAssociateInput('MENOS20');
    expect(told).toHaveBeenLastCalledWith(expect.objectContaining({ error: 'Sem conexão com a internet' }));
  });

  it('is refused with the coupons kept', async () => {
    const { container, answers, removeFromStack } = start();
    const checkout = container.inject('CouponCheckoutController');
    answers['CouponRepository.getCoupons'] = { listCoupons: { coupons: [{ ...coupon, isActivated: true }] } };
    const told = jest.fn();
    checkout.subscribeState(told);
    await checkout.get();
    answers['CouponRepository.associateCouponCalmitov'] = refusal;
    answers['CouponMageRepository.addCoupon'] = new Error('lost');
    await checkout.onAssociateInput('NADA');
    const state = { cuponActivated: [{ cds: 'APP15' }], error: 'Cupom inválido, digite novamente.' };
    expect(told).toHaveBeenLastCalledWith(expect.objectContaining({ error: state.error }));
    expect(told.mock.lastCall?.[0]).toMatchObject(state);
    expect(removeFromStack).not.toHaveBeenCalled();
  });
});

it.each([
  ['123', ['ProductDetailPage', { skuString: '123' }]],
  ['0', ['NewHomePage']],
  [undefined, ['NewHomePage']],
])('opens the product %s of a coupon, or else the home page', (sku, way) => {
  const { container } = start();
  const navigate = jest.fn();
  container.inject('CouponNavigationController').navigationCallback(navigate);
  container.inject('CouponRepositoryApi').findProduct(sku);
  expect(navigate.mock.calls).toEqual([way]);
});
