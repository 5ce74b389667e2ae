import { AppState } from 'react-native';
import { CartProvider } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { dataOf, mutate, query } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { PriceProvider } from '~/app/core/region';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { backend, startApp } from '~/testing';
import { products } from '../../../../backend/data/products';
import { BenviraProvider } from './BenviraProvider';

const benedita = { username: 'benedita@exemplo.com', password: 'benedita1' };
const joaquim = { username: 'joaquim@exemplo.com', password: 'joaquim1' };
/** A company's card, a care card, and one for stores only. */
const [AURORA, CARE, STORES] = [7001, 7002, 7003];

const benefits = () => Container.get(BenviraProvider);
const settle = () => new Promise(resolve => setTimeout(resolve, 30));

async function start(customer = benedita): Promise<void> {
  await startApp({ customer });
  benefits();
  await settle();
}

/** A generic that cards make cheaper, without another offer. */
const sku = String(
  products.find(
    ({ hasBenefit, name, stocked, gap, bulk }) =>
      hasBenefit && name.includes('Genérico') && stocked === 'everywhere' && !gap && !bulk,
  )?.sku,
);

async function priceOf(skuString: string): Promise<number | undefined> {
  const answer = await query('product', { sku: null, skuString }, { fetchPolicy: 'no-cache' });
  return dataOf(answer).product?.price?.value;
}

it('has prices follow the active card, in the cart too, and go back without one', async () => {
  await start();
  const ordinary = await priceOf(sku);
  const cart = Container.get(CartProvider);
  await cart.addItems([{ skuString: sku, qty: 1 }]);
  const stopReading = cart.read();
  // The cart is priced for the customer's address.
  const subtotal = (await cart.queryCart())?.subtotal.value;

  await benefits().activeBenviraCard({ clientId: CARE, showFlash: false });
  expect(await priceOf(sku)).toBeLessThan(ordinary ?? 0);
  await settle();
  expect(cart.state.cart?.subtotal.value).toBeLessThan(subtotal ?? 0);
  expect(benefits().state.cards?.filter(card => card.cardDefault)).toEqual([
    expect.objectContaining({ clientId: CARE }),
  ]);

  await benefits().disabledBenviraCard();
  expect(await priceOf(sku)).toBe(ordinary);
  await settle();
  expect(cart.state.cart?.subtotal.value).toBe(subtotal);
  stopReading();
});

it('gives the prices of an activated card as soon as there is a session for it', async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener').mockClear();
  await start();
  const prices = Container.get(PriceProvider);
  backend.misbehave({ operation: 'get-benvira-user-infos', kind: 'http' });
  await benefits().activeBenviraCard({ clientId: CARE, showFlash: false });
  expect(benefits().getActiveBenefitInfo()).toMatchObject({ clientId: CARE });
  expect(prices.state.benefitCard).toBeUndefined();
  for (const [, listener] of listeners.mock.calls) listener('active');
  await settle();
  expect(prices.state.benefitCard).toBe(benefits().getActiveBenefitInfo().cardNumber);
});

it('follows a card that was switched on another phone when the customer comes back', async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener').mockClear();
  await start();
  const ordinary = await priceOf(sku);
  await mutate('active-benvira-card', { clientId: CARE });
  for (const [, listener] of listeners.mock.calls) listener('active');
  await settle();
  expect(benefits().getActiveBenefitInfo()).toMatchObject({ clientId: CARE });
  expect(await priceOf(sku)).toBeLessThan(ordinary ?? 0);
});

it('asks again for the cards that it could not get at the start', async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener').mockClear();
  backend.misbehave({ operation: 'get-benvira-user-infos', kind: 'lost' });
  await start();
  expect(benefits().state.cards).toBeNull();
  for (const [, listener] of listeners.mock.calls) listener('active');
  await settle();
  expect(benefits().state.cards).toHaveLength(3);
});

it("asks again for a card's rules that it could not get", async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener').mockClear();
  await start();
  backend.misbehave({ operation: 'get-benvira-card-infos', kind: 'lost' });
  await benefits().getBenviraCardInfos({ clientId: AURORA, cardNumber: 6052810004417 });
  expect(benefits().state.selectedCardInfos).toBeNull();
  for (const [, listener] of listeners.mock.calls) listener('active');
  await settle();
  expect(benefits().state.selectedCardInfos).not.toBeNull();
});

it('gives the prices of a card that the package has activated', async () => {
  await start();
  const ordinary = await priceOf(sku);
  const answer = await query('get-benvira-user-infos', {}, { fetchPolicy: 'no-cache' });
  const { getBenviraUserInfos: list } = dataOf(answer);
  await benefits().getBenviraUserInfosUpdateState({
    activeCard: null,
    customerData: null,
    cards: null,
    ...list,
  });
  expect(benefits().getActiveBenefitInfo(CARE)).toMatchObject({ isBenviraCare: true, basketValue: 60 });

  await mutate('active-benvira-card', { clientId: CARE });
  await benefits().activeBenviraeUpdateState(CARE);
  expect(await priceOf(sku)).toBeLessThan(ordinary ?? 0);
});

it('keeps the cards when one cannot be activated, and says so', async () => {
  await start();
  const onError = jest.fn();
  const show = jest.spyOn(FlashMessageService, 'show');
  await benefits().activeBenviraCard({ clientId: STORES, onError });
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ type: FlashMessageType.Error }));
  expect(onError).toHaveBeenCalledTimes(1);
  expect(benefits().state).toMatchObject({ activeCard: null, error: true, loading: false });
  expect(benefits().state.cards).toHaveLength(3);
});

it('leaves nothing of a customer to the next one, neither here nor on the phone', async () => {
  await start();
  await benefits().activeBenviraCard({ clientId: AURORA, showFlash: false });
  benefits().setBenviraDebitValidated(true);
  const stored = await Container.get(LocalDataSource).get<string>('sessionStore-benviraData');
  expect(stored).toEqual(expect.not.stringContaining('Aurora'));

  await Container.get(UserProvider).logout();
  expect(benefits().state).toMatchObject({ cards: null, activeCard: null, benviraDebitValidated: false });
  expect(Container.get(PriceProvider).state.benefitCard).toBeUndefined();
  expect(await Container.get(LocalDataSource).get('sessionStore-benviraData')).toBeNull();
});

it('takes away what an earlier version left in the clear, when nobody is logged in', async () => {
  await startApp();
  const phone = Container.get(LocalDataSource);
  await phone.set('sessionStore-benviraData', { customerData: { tokenCart: 'secret' } });
  benefits();
  await settle();
  expect(await phone.get('sessionStore-benviraData')).toBeNull();
});

it('tells the rules of the card that was opened last, whichever answer comes first', async () => {
  await start();
  backend.misbehave({ operation: 'GetBenviraCardInfos', kind: 'late', delay: 50, times: 1 });
  const open = (clientId: number, cardNumber: number) =>
    benefits().getBenviraCardInfos({ clientId, cardNumber });
  await Promise.all([open(CARE, 6052810009920), open(AURORA, 6052810004417)]);
  expect(benefits().state.selectedCardInfos?.discounts.PD?.[0]?.TG).toBe(20);
});

it('offers only what the active card saves, the largest saving first', async () => {
  await start();
  const offers = async () => {
    const take = jest.fn();
    await benefits().getBenviraListDiscount([{ skuString: sku }], take);
    return take.mock.calls[0]?.[0].map(({ customerId }: { customerId: number }) => customerId);
  };
  expect(await offers()).toEqual([CARE, AURORA]);
  await benefits().activeBenviraCard({ clientId: AURORA, showFlash: false });
  expect(await offers()).toEqual([AURORA]);
});

it('offers nothing while the cards are switched off', async () => {
  backend.setRemoteConfig({ enable_benvira: false });
  await start();
  const take = jest.fn();
  await benefits().getBenviraListDiscount([{ skuString: sku }], take);
  expect(take).toHaveBeenCalledWith([]);
});

it.each([
  ['a subtotal above the limit', 170, 10, undefined, { isExceeding: true, valueExceeding: 30 }],
  ['only the freight', 80, 10, undefined, { isExceeding: false, valueExceeding: 10 }],
  ['a surplus above the freight', 80, 10, 15, { isExceeding: true, surplus: true, valueExceeding: 90 }],
])('leaves to another payment: %s', async (_case, subtotal, freight, surplus, expected) => {
  await start(joaquim);
  const debit = surplus ? { debit: { surplus, subtotalValue: subtotal, limitUsed: 0 } } : null;
  Container.get(CartProvider).setState({
    benviraDebit: debit,
    shippings: [{ price: { value: freight, label: '' } }] as never,
  });
  const info = benefits().getExceedingPaymentType({ subtotal: { value: subtotal } });
  expect(info).toMatchObject({ benviraDebitCreditLimit: 150, ...expected });
});

it.each([
  [{ freeShipping: true, savingPrice: { value: 0 } }, 80, { isExceeding: false, valueExceeding: 0 }],
  [{ freeShipping: false, savingPrice: { value: 20 } }, 160, { isExceeding: false, valueExceeding: 10 }],
])('leaves less with the coupon %j', async (coupon, subtotal, expected) => {
  await start(joaquim);
  Container.get(CartProvider).setState({ shippings: [{ price: { value: 10, label: '' } }] as never });
  const info = benefits().getExceedingPaymentType({
    subtotal: { value: subtotal },
    appliedCoupons: [coupon],
  });
  expect(info).toMatchObject(expected);
});

it('validates payroll debit with the token of the programme, and cancels it', async () => {
  await start(joaquim);
  const cart = Container.get(CartProvider);
  await cart.addItems([{ skuString: sku, qty: 1 }]);
  const onError = jest.fn();
  await benefits().benviraDebit('000000', { onError });
  expect(onError.mock.calls[0]?.[0].message).toBe('Token expirado ou incorreto. Por favor, tente novamente.');
  await cart.queryCart();
  await benefits().benviraDebit('123456');
  expect(benefits().getBenviraDebitValidated()).toBe(true);
  expect((await cart.queryCart())?.benviraDebit?.debit.limitUsed).toBeGreaterThan(0);
  expect(await benefits().endOutdatedDebit()).toBe(false);
  await cart.applyCoupon('BEMVINDO10');
  await cart.queryCart();
  expect(await benefits().endOutdatedDebit()).toBe(true);
  expect(benefits().state).toMatchObject({ canceledDebit: true, benviraDebitValidated: false });
  expect((await cart.queryCart())?.benviraDebit).toBeNull();
});

it('begins no new benefit session while a payroll debit stands for the last one', async () => {
  const listeners = jest.spyOn(AppState, 'addEventListener').mockClear();
  const comeBack = () => {
    for (const [, listener] of listeners.mock.calls) listener('active');
  };
  await start(joaquim);
  await Container.get(CartProvider).addItems([{ skuString: sku, qty: 1 }]);
  backend.misbehave({ operation: 'get-benvira-user-infos', kind: 'lost', times: 2 });
  comeBack();
  await settle();
  backend.misbehave({ operation: 'get-benvira-user-infos', kind: 'late', delay: 100 });
  comeBack();
  await benefits().benviraDebit('123456');
  const session = benefits().getTokenCart();
  const sent = backend.operations.find(({ name }) => name === 'BenviraDebit');
  expect(sent?.variables.benviraCartToken).toBe(session);
  comeBack();
  await settle();
  expect(benefits().getTokenCart()).toBe(session);
});

it('takes a debit that has ended already for cancelled', async () => {
  await start(joaquim);
  await Container.get(CartProvider).addItems([{ skuString: sku, qty: 1 }]);
  await benefits().benviraDebit('123456');
  await mutate('cancel-debit', { benviraCartToken: benefits().getTokenCart() });
  backend.misbehave({ operation: 'cancel-debit', kind: 'error' });
  await benefits().cancelDebit();
  expect(benefits().state.canceledDebit).toBe(true);
  expect(benefits().hasDebit()).toBe(false);
});
