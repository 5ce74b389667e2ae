/*
 * Reads and changes a customer's subscriptions, and holds the rules that the resolvers of both
 * subscription vocabularies share. Every lookup goes through subscriptionsOf, which places due
 * orders before it reads the state. Changes are checked against the tracking, the customer's own
 * data and the catalogue, and are then written into the stored object. Refused changes come back
 * as false instead of being thrown, while toRecord builds the answer for reads.
 */
import { sumOf } from '../cartPrices.ts';
import type { Customer } from '../data/customers.ts';
import { products as catalogue, findProduct } from '../data/products.ts';
import type { SubscribedProduct, Subscription } from '../data/subscriptions.ts';
import { toPrice } from '../money.ts';
import type {
  MutationSubscriptionCancelArgs,
  MutationSubscriptionUpdateProductsArgs,
  MutationUpdateSubscriptionDataArgs,
  QueryGetPbmAuthorizationsForSubscriptionArgs,
  QueryListSubscriptionsArgs,
  QuerySubscriptionDetailsArgs,
  SubscriptionDataInput,
  SubscriptionPbmAuthorization,
  SubscriptionProduct,
  SubscriptionProductInput,
  SubscriptionRecord,
  SubscriptionUpdate,
} from '../schema.generated.ts';
import { findNextOrder, today } from '../subscriptions/calendar.ts';
import { placeDueOrders } from '../subscriptions/placeDueOrders.ts';
import { priceSubscribed } from '../subscriptions/prices.ts';
import { errorOf, isUnderWay, trackingOf } from '../subscriptions/tracking.ts';
import { addressesOf } from '../subscriptions/usesOf.ts';
import type { Context } from './Context.ts';
import { customerOf, requireCustomer } from './customerOf.ts';
import { regionOf } from './regionOf.ts';
import { pictureOf } from './toProduct.ts';

const MOST_UNITS = 30;
const MOST_LETTERS = 100;
const frequencies = [30, 60, 90];
/** Subscriptions name a card's brand in full. */
const cardBrands: Record<string, string> = {
  AE: 'Amex',
  DI: 'Diners',
  EL: 'Elo',
  HI: 'Hipercard',
  Jcb: 'JCB',
  MC: 'Mastercard',
  VI: 'Visa',
};

/**
 * Reading isn't free of effects: due orders are placed first, so that the list shows the state
 * after them. The array is new, but its objects are the stored ones, and the functions that change
 * subscriptions rely on that.
 */
export function subscriptionsOf(customer: Customer, context: Context): Subscription[] {
  placeDueOrders(customer, context);
  return context.state.subscriptions.filter(({ customerId }) => customerId === customer.user.id);
}

const findSubscription = (customer: Customer, wanted: number, context: Context) =>
  subscriptionsOf(customer, context).find(({ id }) => id === wanted);

function toSubscribedProduct(subscribed: SubscribedProduct, context: Context): SubscriptionProduct {
  const { sku, quantity, cpfPbm, name = '' } = subscribed;
  // Only the first line is used, and there may be none. The product then keeps its stored name and
  // a price of 0, so the record can still be shown.
  const [line] = priceSubscribed(subscribed, regionOf(null, context));
  const common = { productId: sku, quantity, cpfPbm, status: 1 };
  if (!line) return { ...common, name, priceAt: 0 };
  // Prices are held in whole cents and divided only here, so 1990 becomes 19.9.
  const { product, cents, listCents } = line;
  return {
    ...common,
    name: product.name,
    brand: product.gap === 'brand' ? null : product.brand,
    image: product.gap === 'image' ? null : pictureOf(product, context),
    description: product.packageQty,
    priceAt: cents / 100,
    priceFrom: listCents / 100,
  };
}

/** A subscription as it stands today. */
export function toRecord(
  subscription: Subscription,
  customer: Customer,
  context: Context,
): SubscriptionRecord {
  const { id, name, products, period, frequency, addressId, walletId, createdAt } = subscription;
  // priceSubscribed gives a list for each product, and flatMap joins them. A product without a
  // line adds nothing to the total, though quantityProducts still counts it.
  const lines = products.flatMap(product => priceSubscribed(product, regionOf(null, context)));
  // A card that the customer no longer has isn't found, and creditCard becomes null.
  const card = customer.cards.find(({ idString }) => idString === walletId);
  return {
    subscriptionId: id,
    subscriptionName: name,
    quantityProducts: products.length,
    period,
    frequency,
    error: errorOf(subscription, customer),
    tracking: trackingOf(subscription, customer, context.state),
    products: products.map(product => toSubscribedProduct(product, context)),
    subscriptionTotalFormatted: toPrice(sumOf(lines)).label,
    deliveryFrequency: { period, frequency },
    address: addressesOf(customer, context.state).find(address => address.id === addressId) ?? null,
    creditCard: card
      ? {
          walletIdMSWallet: card.idString,
          type: cardBrands[card.type] ?? card.type,
          lastNumbers: card.lastNumbers,
        }
      : null,
    createdAt: new Date(createdAt).toISOString(),
  };
}

/** Gives the subscription with what was asked for, or nothing when it can't be so. */
function withData(
  subscription: Subscription,
  { subscriptionName, period, frequency, addressIdMSCustomers, walletIdMSWallet }: SubscriptionDataInput,
  customer: Customer,
  context: Context,
): Subscription | undefined {
  // While an order is under way the name, the rhythm and the products are fixed. The address and
  // the card can still be changed.
  const isBusy = isUnderWay(trackingOf(subscription, customer, context.state));
  // One call changes one thing: name first, then address, then card, then rhythm. Whatever else
  // the input holds is ignored once an earlier branch applies, so a name sent with a period
  // changes the name alone.
  if (typeof subscriptionName === 'string') {
    const name = subscriptionName.trim();
    // The subscription itself is left out by identity, so that saving its present name again isn't
    // taken for a duplicate.
    const others = subscriptionsOf(customer, context).filter(other => other !== subscription);
    const isFree = others.every(other => other.name !== name);
    // The trimmed name must have 1 to 100 letters and differ from the customer's other
    // subscriptions, counting upper and lower case as different.
    return !isBusy && name && name.length <= MOST_LETTERS && isFree ? { ...subscription, name } : undefined;
  }
  if (addressIdMSCustomers) {
    const isKnown = customer.addresses.some(({ id }) => id === addressIdMSCustomers);
    return isKnown ? { ...subscription, addressId: addressIdMSCustomers } : undefined;
  }
  if (walletIdMSWallet) {
    const isKnown = customer.cards.some(({ idString }) => idString === walletIdMSWallet);
    // A new card also clears the error. The undefined has to be written out, since Object.assign
    // copies it over the stored value; leaving the key away would keep the old error.
    return isKnown ? { ...subscription, walletId: walletIdMSWallet, error: undefined } : undefined;
  }
  // The rhythm needs both parts in the same call: a period without a frequency is refused, as is a
  // period of 5 or a frequency of 45.
  if (isBusy || !period || !frequency || period > 4 || !frequencies.includes(frequency)) return undefined;
  const changed = { ...subscription, period, frequency };
  // Counting starts at the last payment, or at the creation when there is no paid order yet. The
  // next order is found with the new rhythm, which is why changed is made first.
  const last = subscription.order?.paidAt ?? subscription.createdAt;
  return { ...changed, nextOrderAt: findNextOrder(last, changed, today(context.state)) };
}

/** Tells whether the change could be made. */
export function changeSubscription(
  id: number,
  data: SubscriptionDataInput,
  customer: Customer,
  context: Context,
): boolean {
  const subscription = findSubscription(customer, id, context);
  // withData works on a copy, so a refused change leaves the stored subscription as it was.
  const changed = subscription && withData(subscription, data, customer, context);
  // Written into the existing object instead of replacing it, so that the state's list and other
  // holders of it see the change.
  if (changed) Object.assign(subscription, changed);
  return changed !== undefined;
}

/** Tells whether the products could be changed. */
export function changeProducts(
  id: number,
  wanted: SubscriptionProductInput[],
  customer: Customer,
  context: Context,
): boolean {
  const subscription = findSubscription(customer, id, context);
  if (!subscription || isUnderWay(trackingOf(subscription, customer, context.state))) return false;
  const { products } = subscription;
  // A product already in the subscription may stay without being looked up in the catalogue. A new
  // one has to be signable.
  const isPossible = ({ productId, quantity }: SubscriptionProductInput) =>
    quantity > 0 &&
    quantity <= MOST_UNITS &&
    (products.some(({ sku }) => sku === productId) || findProduct(productId)?.isSignable);
  // One impossible product refuses the whole list. The empty list needs its own test, because
  // every is true for it; ending a subscription is left to cancelSubscription.
  if (wanted.length === 0 || !wanted.every(isPossible)) return false;
  // The wanted list replaces the old one, so products missing from it are dropped. Those that stay
  // keep their other stored fields, with sku, quantity and cpfPbm written over them.
  subscription.products = wanted.map(({ productId, quantity, cpfPbm }) => ({
    ...products.find(({ sku }) => sku === productId),
    sku: productId,
    quantity,
    cpfPbm,
  }));
  return true;
}

/** Tells whether there was such a subscription. */
export function cancelSubscription(id: number, customer: Customer, context: Context): boolean {
  const cancelled = findSubscription(customer, id, context);
  // When nothing was found, cancelled is undefined and equals no entry, so the filter keeps them
  // all.
  context.state.subscriptions = context.state.subscriptions.filter(other => other !== cancelled);
  return cancelled !== undefined;
}

/** Those of the laboratories whose programmes the customer is in. */
function getPbmAuthorizationsForSubscription(
  asked: QueryGetPbmAuthorizationsForSubscriptionArgs,
  context: Context,
): SubscriptionPbmAuthorization[] {
  const customer = customerOf(asked, context);
  // Without a customer this query gives an empty list, where the others go through
  // requireCustomer.
  if (!customer) return [];
  const { cpf } = customer.user;
  const { programmeMembers } = context.state;
  // Membership is looked up by a key of programme id, a space and cpf. Whoever adds members must
  // build it in the same way.
  return catalogue
    .filter(({ programme, isSignable }) => isSignable && programmeMembers.has(`${programme?.id} ${cpf}`))
    .map(({ sku }) => ({ sku: String(sku), cpf }));
}

export const subscriptionQueries = {
  listSubscriptions(asked: QueryListSubscriptionsArgs, context: Context): SubscriptionRecord[] {
    const customer = requireCustomer(asked, context);
    return subscriptionsOf(customer, context).map(subscription => toRecord(subscription, customer, context));
  },
  subscriptionDetails(
    { subscriptionId, ...asked }: QuerySubscriptionDetailsArgs,
    context: Context,
  ): SubscriptionRecord | null {
    const customer = requireCustomer(asked, context);
    const subscription = findSubscription(customer, subscriptionId, context);
    return subscription ? toRecord(subscription, customer, context) : null;
  },
  getPbmAuthorizationsForSubscription,
};

export const subscriptionMutations = {
  subscriptionCancel: ({ subscriptionId, ...asked }: MutationSubscriptionCancelArgs, context: Context) =>
    cancelSubscription(subscriptionId, requireCustomer(asked, context), context),
  updateSubscriptionData: (
    { id, data, ...asked }: MutationUpdateSubscriptionDataArgs,
    context: Context,
  ): SubscriptionUpdate => ({
    hasBeenUpdated: changeSubscription(id, data, requireCustomer(asked, context), context),
  }),
  subscriptionUpdateProducts: (
    { subscriptionId, products, ...asked }: MutationSubscriptionUpdateProductsArgs,
    context: Context,
  ): SubscriptionUpdate => ({
    hasBeenUpdated: changeProducts(subscriptionId, products, requireCustomer(asked, context), context),
  }),
};
