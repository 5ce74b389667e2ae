/*
 * Keeps a member's bag of rewards and prices it in points. The account stores little more than
 * sku, quantity and phone; names, prices and availability are worked out anew from the catalogue
 * and the current settings whenever the bag is read. Routes that change something alter the stored
 * bag and answer with the whole bag again. The member is found by the subject of a commerce token
 * before a handler runs. The pricing helpers serve the exchange too, so both reckon with the same
 * points.
 */
import type { Customer } from '../data/customers.ts';
import type { BagItem } from '../data/loyalty/accounts.ts';
import { findRewardSku, pointsFor, type Reward, type RewardSku } from '../data/loyalty/rewards.ts';
import type { Route } from '../http/Route.ts';
import type { State } from '../state.ts';
import { tokenSubject } from '../tokens.ts';
import { accountOf } from './accounts.ts';
import { json, MEMBERS, type MemberCall, refuse, toRoutes } from './services.ts';
import { rewardPicture } from './toProduct.ts';

/** A variant with what it costs now, and whether it can still be had */
export function toCurrent({ settings }: State, sku: RewardSku): RewardSku {
  const newPrice = settings.newLoyaltyPrices[sku.id];
  // The copy leaves the catalogue's own sku untouched. A new price, even one of 0, also clears
  // salePrice, or the old sale price would stand beside it.
  return {
    ...sku,
    ...(newPrice !== undefined && { listPrice: newPrice, salePrice: undefined }),
    isAvailable: sku.isAvailable && !settings.goneRewards.includes(sku.id),
  };
}

/** What is to be had for points, unless it has no price */
export function offerOf(state: State, skuId: string) {
  // An unknown sku and one without points both give undefined, but a reward that is gone still
  // comes back, with isAvailable false, so that the bag can show it.
  const found = findRewardSku(skuId);
  if (!found) return undefined;
  const sku = toCurrent(state, found.sku);
  const points = pointsFor(sku);
  return points === undefined ? undefined : { ...found, sku, points, isAvailable: sku.isAvailable };
}

export const toVariant = ({ options }: Reward, { values }: RewardSku) =>
  options.map(({ name }, index) => ({ optionName: name, optionValue: values[index] }));

export function toBag(state: State, customer: Customer) {
  const { bag } = accountOf(state, customer);
  // A line without an offer is left out of the answer and its total, though it stays in the stored
  // bag.
  const items = bag.flatMap(({ id, sku: skuId, quantity, phone }) => {
    const offer = offerOf(state, skuId);
    if (!offer) return [];
    const { reward, sku, points, isAvailable } = offer;
    const variant = toVariant(reward, sku);
    return {
      commerceItemId: id,
      productId: reward.id,
      catRefId: skuId,
      displayName: reward.name,
      partnerName: sku.partner,
      primaryThumbImageURL: rewardPicture(reward),
      quantity,
      unitPrice: points,
      amount: points * quantity,
      available: isAvailable,
      variant: [{ optionName: 'Navegue por parceiros', optionValue: sku.partner }, ...variant],
      variantText: variant
        .filter(({ optionName }) => optionName !== 'Bônus Celular')
        .map(({ optionName, optionValue }) => `${optionName}: ${optionValue}`)
        .join(', '),
      additionalInfo: phone ? { phone } : null,
    };
  });
  // numberOfItems counts lines, not pieces: one line with quantity 3 adds 1 here, but three times
  // its points to the sum.
  return {
    items,
    zoltSaleAmount: items.reduce((sum, { amount }) => sum + amount, 0),
    numberOfItems: items.length,
  };
}

/** What a card may pay where the points don't suffice: 100 of them are a real. */
export const inReais = (points: number): number => Math.max(0, Math.ceil(points / 100));

interface NewItem {
  productId: string;
  catRefId: string;
  quantity: string | number;
  phone?: string | null;
}

function add(
  { state, customer }: MemberCall,
  { productId, catRefId, quantity, phone }: NewItem,
): Response | undefined {
  const offer = offerOf(state, catRefId);
  // A sku that belongs to another product is told apart from one that is unknown, unpriced or
  // gone, which the next check refuses.
  if (offer && offer.reward.id !== productId) return refuse(400, 'ZL0036', 'Este item não é deste prêmio');
  if (!offer?.isAvailable) return refuse(409, 'ZL0033', 'Este prêmio não está mais disponível');
  if (offer.reward.marks.has('celular') && !phone)
    return refuse(400, 'ZL0034', 'Informe o número do celular');
  const { bag } = accountOf(state, customer);
  // A line holds one phone number, so an item with a phone isn't merged into a line that is
  // already there.
  const known = phone ? undefined : bag.find(({ sku }) => sku === catRefId);
  // The quantity may arrive as text, and without Number 2 and '3' would become '23'. Merging stops
  // at 15: with 14 in the bag, 3 more give 15.
  if (known) known.quantity = Math.min(15, known.quantity + Number(quantity));
  else {
    const item: BagItem = { id: `ci${state.nextId()}`, sku: catRefId, quantity: Number(quantity) };
    bag.push(phone ? { ...item, phone } : item);
  }
  return undefined;
}

/** The bag is the shop system's matter and knows its own token alone, which "occtoken" gives. */
export const bagRoutes: Route[] = toRoutes<MemberCall>(
  MEMBERS,
  {
    'GET cart/getCart': ({ state, customer }) => toBag(state, customer),

    'POST cart/addItem': async call => {
      const { items }: { items: NewItem[] } = await call.request.json();
      for (const item of items) {
        const refusal = add(call, item);
        if (refusal) return refusal;
      }
      return toBag(call.state, call.customer);
    },

    'POST cart/updateItem': async ({ state, customer, request }) => {
      const { item }: { item: { quantity: number; commerceItemId: string } } = await request.json();
      const found = accountOf(state, customer).bag.find(({ id }) => id === item.commerceItemId);
      if (!found) return refuse(404, 'ZL0404', 'Este item não está na sacola');
      // Whole pieces from 1 to 15: 2.7 becomes 2, 0 becomes 1 and 20 becomes 15. Taking a line out
      // is left to the DELETE route.
      found.quantity = Math.min(15, Math.max(1, Math.floor(item.quantity)));
      return toBag(state, customer);
    },

    'DELETE cart/:id': ({ state, customer, parameters }) => {
      const account = accountOf(state, customer);
      if (!account.bag.some(({ id }) => id === parameters.id))
        return refuse(404, 'ZL0404', 'Este item não está na sacola');
      account.bag = account.bag.filter(({ id }) => id !== parameters.id);
      return toBag(state, customer);
    },

    'GET cart/payment/options': ({ state, customer }) => {
      const { zoltSaleAmount } = toBag(state, customer);
      // Enough points give zero or a negative difference, which inReais turns into 0, and then no
      // instalments are offered. Lacking 1,250 points gives 13 reais.
      const total = inReais(zoltSaleAmount - (customer.loyalty?.points ?? 0));
      // Rounded to cents: 13 reais in three instalments are 4.33 each.
      const options = [1, 2, 3].map(installments => ({
        installments,
        value: Math.round((total * 100) / installments) / 100,
        total,
      }));
      return { options: total > 0 ? options : [], minimumPurchaseValue: 50, difference: total };
    },
  },
  (call, answer) => {
    const [, token = ''] = (call.request.headers.get('authorization') ?? '').split('Bearer ');
    const id = Number(tokenSubject('commerce', token));
    const customer = call.state.customers.find(({ user }) => user.id === id);
    return customer ? answer({ ...call, customer }) : json({ message: 'Token expirado' }, 401);
  },
);
