import type { Product } from '~/app/catalogue';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query, RequestCancelled, RequestFailure } from '~/app/core/graphql';
import { FlashMessageService } from '~/app/core/messages';
import { UserProvider } from '~/app/core/session';
import { PbmProvider, type ProgrammeAnswer } from '~/app/laboratory';
import { SubscriptionCartProvider } from '~/app/subscriptions';
import { backend, startApp } from '~/testing';
import { AddToCart } from './AddToCart';
import type { AddCartCompleteProps } from './addToCartTypes';

/** Its brand takes part in a laboratory's programme. */
const SKU = 107100;
const marina = { username: 'marina@exemplo.com', password: 'marina123' };
const item = { sku: SKU, skuString: String(SKU), qty: 2 };

/** A programme that answers at once. */
function playProgramme(data: ProgrammeAnswer | { error: object }, rules = {}) {
  const step = () => jest.fn(async () => ('error' in data ? data : { data }));
  const programme = {
    authorize: step(),
    activate: step(),
    deactivate: step(),
    isBuyPbmFromProductListEnable: () => true,
    isValidPbmRules: () => true,
    ...rules,
  };
  Container.set(PbmProvider, programme as never);
  return programme;
}

async function createControl(props: Partial<AddCartCompleteProps> = {}, isApplied = false) {
  const answer = dataOf(await query('product', { sku: SKU }));
  const product = answer.product as Product;
  const pbm = product.pbm && { ...product.pbm, isApplied };
  return new AddToCart({
    product: { ...product, pbm },
    isShowPbmPrice: true,
    screenName: '/busca',
    ...props,
  });
}

const inCart = () => Container.get(CartProvider).state.productQuantity;
const isBusy = (control: AddToCart) => control.state.loading;

beforeEach(() => startApp({ customer: marina }));

test('a price of a programme is activated before the product joins the cart', async () => {
  playProgramme({ activatePbm: { status: 'sucesso' } });
  const control = await createControl();
  await control.handleAddProducts([item]);
  expect(inCart()).toBe(2);
  const { variables } = backend.operations.find(({ name }) => name === 'AddCartProducts') ?? {};
  expect(variables).toMatchObject({ products: [{ sku: SKU, isPbmApplied: true }] });
});

test('an add after a change that was refused is an add', async () => {
  const answer: ProgrammeAnswer = { preAuth: { status: 'error' } };
  playProgramme(answer);
  const handleUpdateProduct = jest.fn();
  const control = await createControl({ handleUpdateProduct }, true);
  await control.handleUpdateCart({ previousQty: 0, currentQty: 2, update: [item] });
  expect([inCart(), isBusy(control)]).toEqual([0, false]);
  answer.preAuth = { status: 'sucesso' };
  await control.handleAddProducts([item]);
  expect(handleUpdateProduct).toHaveBeenCalledWith({ status: 'sucesso' });
  expect(backend.operations.at(-1)?.name).toBe('AddCartProducts');
  expect(inCart()).toBe(2);
});

test.each<[string, ProgrammeAnswer | { error: object }, object, boolean]>([
  ['the programme refuses', { activatePbm: { status: 'cadastro' } }, {}, true],
  ['the programme fails', { error: { message: 'Fora do ar', graphQLErrors: [] } }, {}, true],
  [
    'the programme takes fewer units',
    {
      error: {
        message: 'Só 1 unidade',
        graphQLErrors: [{ extensions: { exception: { internal_code: 'QTY_REQUESTED_UNAUTHORIZED' } } }],
      },
    },
    {},
    false,
  ],
  ['lists may not sell at this price', {}, { isBuyPbmFromProductListEnable: () => false }, true],
])('when %s, nothing is added', async (_case, answer, rules, opensProduct) => {
  const show = jest.spyOn(FlashMessageService, 'show');
  show.mockClear();
  playProgramme(answer, rules);
  const open = jest.fn();
  const control = await createControl({ redirectToPdp: open, handleTapProductShowingPbmPrice: open });
  await control.handleAddProducts([item]);
  expect(open).toHaveBeenCalledTimes(opensProduct ? 1 : 0);
  expect(show).toHaveBeenCalledTimes(opensProduct ? 0 : 1);
  expect([inCart(), isBusy(control)]).toEqual([0, false]);
});

test('whoever comes after the customer is neither told of a failure nor led to the product', async () => {
  const show = jest.spyOn(FlashMessageService, 'show');
  show.mockClear();
  playProgramme({ error: new RequestFailure(new RequestCancelled('The customer has logged out')) });
  const redirectToPdp = jest.fn();
  for (const props of [{ redirectToPdp }, {}]) {
    const control = await createControl(props);
    await control.handleAddProducts([item]);
    expect([inCart(), isBusy(control)]).toEqual([0, false]);
  }
  expect([redirectToPdp.mock.calls, show.mock.calls]).toEqual([[], []]);
});

test.each([
  ['once what another phone has taken out of the cart', 0, []],
  ['more of what comes each month', 1, [{ quantity: 1 }]],
])('a customer buys %s', async (_, kept, subscribed) => {
  const { sku, skuString } = item;
  const cart = Container.get(CartProvider);
  await cart.addItems([{ sku, skuString, qty: 1 }]);
  const subscription = { sku: skuString, quantity: 1, period: 1, frequency: 30 };
  await Container.get(SubscriptionCartProvider).saveItem(subscription);
  if (!kept) await mutate('update-cart-products', { products: [{ sku, skuString, qty: 0 }] });
  const control = await createControl({ isShowPbmPrice: false });
  await control.handleAddProducts([{ sku, skuString, qty: 1 }]);
  expect(inCart()).toBe(kept + 1);
  await Container.get(SubscriptionCartProvider).settle();
  expect(Container.get(SubscriptionCartProvider).state.items).toMatchObject(subscribed);
});

test('a customer who is not logged in sees the product first', async () => {
  await Container.get(UserProvider).logout();
  playProgramme({});
  const handleTapProductShowingPbmPrice = jest.fn();
  const control = await createControl({ handleTapProductShowingPbmPrice });
  await control.handleAddProducts([item]);
  expect(handleTapProductShowingPbmPrice).toHaveBeenCalledTimes(1);
  expect([inCart(), isBusy(control)]).toEqual([0, false]);
});

test.each([
  ['without the discount', [], 0],
  ['once its own discount is off', [String(SKU)], 1],
])("another programme's cart takes the product %s", async (_how, listActivatePbmSkus, deactivations) => {
  const programme = playProgramme(
    { deactivatePbm: { status: 'sucesso' } },
    {
      isValidPbmRules: () => false,
      findDiscountedSkus: async () => ({ data: { listActivatePbmSkus } }),
    },
  );
  const control = await createControl();
  await control.handleAddProducts([item]);
  expect(control.state).toEqual({ loading: false, isModalVisible: true });
  expect(inCart()).toBe(0);
  await control.onPbmConflict();
  expect(programme.deactivate).toHaveBeenCalledTimes(deactivations);
  expect(control.state).toEqual({ loading: false, isModalVisible: false });
  expect(inCart()).toBe(2);
});
