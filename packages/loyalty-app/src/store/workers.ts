import { apiClient, cartClient } from '../core/clients';
import { refreshCommerceToken } from '../core/commerceToken';
import { answerOf, isNo, statusOf } from '../core/failures';
import type { Answer } from '../core/RestClient';
import * as bag from './bag';
import * as balance from './balance';
import * as feature from './configFeature';
import type { ActionOf } from './slice';

export type Payloads = bag.BagPayloads & balance.BalancePayloads & feature.ConfigFeaturePayloads;
export type Action = ActionOf<Payloads>;

/** Asks for what an action wants, and ends in the action that tells of the result. `held` is in the bag so far. */
type Worker<Type extends keyof Payloads> = (
  payload: Payloads[Type],
  held: readonly bag.CartItem[],
) => Promise<Action>;

/** What the answer holds; one that lacks this field is a failure. */
async function ask<Data>(field: keyof Data, send: () => Promise<Answer<Data>>): Promise<Data> {
  const { data } = await send();
  if (!data?.[field]) throw new Error(`The answer has no ${String(field)}`);
  return data;
}

/** For requests to the bag, whose token runs out, or isn't there yet. */
async function withToken<Data>(send: () => Promise<Data>, repeats = 2): Promise<Data> {
  try {
    return await send();
  } catch (error) {
    if (statusOf(error) !== 401 || repeats === 0) throw error;
    await refreshCommerceToken();
    return withToken(send, repeats - 1);
  }
}

const getCart = () => withToken(() => ask('items', () => cartClient.get<bag.Cart>('cart/getCart')));

/** Without a clear answer it may be in the bag. When nobody has answered it goes out once more. */
async function addToCart(item: bag.NewCartItem, held: readonly bag.CartItem[]): Promise<bag.Cart> {
  const add = () =>
    withToken(() => ask('items', () => cartClient.post<bag.Cart>('cart/addItem', { items: [item] })));
  try {
    return await add();
  } catch (failure) {
    const answer = answerOf(failure);
    if (isNo(answer)) throw failure;
    const cart = await getCart();
    if (bag.countInBag(cart.items, item) > bag.countInBag(held, item)) return cart;
    if (answer) throw failure;
    return add();
  }
}

/** A change that got lost goes out once more. After one that failed, the bag is as the programme says. */
const changeCart = (send: () => Promise<Answer<bag.Cart>>) =>
  ask('items', send)
    .catch(failure => {
      if (answerOf(failure)) throw failure;
      return ask('items', send);
    })
    .catch(failure => {
      if (statusOf(failure) === 401) throw failure;
      return getCart();
    });

/** Somebody who has never had points isn't known there yet. */
const noPointsYet = (failure: unknown): balance.Balances => {
  if (statusOf(failure) === 404) return { items: [] };
  throw failure;
};

const forMember = (memberNumber: string | undefined) => {
  if (memberNumber === undefined) throw new Error('There is no member number');
  return memberNumber;
};

export const workers: { [Type in keyof Payloads]?: Worker<Type> } = {
  '@bag/LOAD_CART': () => getCart().then(bag.loadItemsBagSuccess, bag.loadItemsBagFailure),
  '@bag/ADD_ITEM_TO_CART': ({ data }, held) =>
    addToCart(data, held).then(bag.addItemToCartSuccess, bag.addItemToCartFailure),
  '@bag/UPDATE_ITEM_FROM_CART': ({ id, quantity }) =>
    changeCart(() => cartClient.post('cart/updateItem', { item: { quantity, commerceItemId: id } })).then(
      bag.updateItemsFromCartSuccess,
      bag.updateItemsFromCartFailure,
    ),
  '@bag/REMOVE_ITEM_FROM_CART': ({ id }) =>
    changeCart(() => cartClient.delete(`cart/${id}`)).then(
      bag.removeItemFromCartSuccess,
      bag.removeItemFromCartFailure,
    ),
  '@bag/LOAD_PAYMENT_OPTIONS': () =>
    withToken(() =>
      ask('options', () =>
        cartClient.get<bag.CardPaymentOptions>('cart/payment/options', { headers: { requestId: '22' } }),
      ),
    ).then(bag.loadCardPaymentOptionsSuccess, bag.loadCardPaymentOptionsFailure),
  '@balance/LOAD_BALANCE': async ({ memberNumber }) =>
    ask('items', async () => {
      // A visitor has switches, but no balance.
      const member = forMember(memberNumber || undefined);
      return apiClient.get<balance.Balances>(`members/${member}/pointBalances`);
    })
      .catch(noPointsYet)
      .then(balance.loadBalanceSuccess, balance.loadBalanceFailure),
  '@configFeature/LOAD_CONFIG_FEATURE': async ({ memberNumber }) =>
    ask('config', () =>
      apiClient.get<feature.Features>(`config/features?memberNumber=${forMember(memberNumber)}`),
    ).then(feature.loadConfigFeatureSuccess, feature.loadConfigFeatureFailure),
};
