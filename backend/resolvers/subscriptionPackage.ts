/*
 * Offers the subscription operations under a second set of names and record shape. Reads go
 * through subscriptionsOf and toRecord and are then reshaped, while most changes are handed to the
 * shared functions with the customer found first. Two mutations do their own work here: clearing
 * an address or card, and beginning subscriptions from a placed order.
 */
import type { Customer } from '../data/customers.ts';
import type {
  MutationCreateSubscriptionCartArgs,
  MutationDisassociateFromSubscriptionMonorepoArgs,
  MutationSubscriptionCancelMonorepoArgs,
  MutationSubscriptionUpdateProductsMonorepoArgs,
  MutationUpdateSubscriptionMonorepoArgs,
  QueryListSubscriptionsMonorepoArgs,
  QuerySubscriptionDetailsMonorepoArgs,
  SubscriptionMonorepo,
  SubscriptionRecord,
} from '../schema.generated.ts';
import { beginSubscriptions } from '../subscriptions/beginSubscriptions.ts';
import type { Context } from './Context.ts';
import { requireCustomer } from './customerOf.ts';
import {
  cancelSubscription,
  changeProducts,
  changeSubscription,
  subscriptionQueries,
  subscriptionsOf,
  toRecord,
} from './subscriptions.ts';

/**
 * Renames subscriptionId to id and lifts the ids of the address and card to the top level. Either
 * is null when the record has no such address or card.
 */
const toMonorepo = ({ subscriptionId: id, ...record }: SubscriptionRecord): SubscriptionMonorepo => ({
  ...record,
  id,
  addressId: record.address?.id ?? null,
  walletId: record.creditCard?.walletIdMSWallet ?? null,
});

const listOf = (customer: Customer, context: Context) =>
  subscriptionsOf(customer, context).map(subscription =>
    toMonorepo(toRecord(subscription, customer, context)),
  );

/** The subscriptions once more, in the words of the subscription package. */
export const subscriptionPackageQueries = {
  listSubscriptionsMonorepo: (asked: QueryListSubscriptionsMonorepoArgs, context: Context) =>
    listOf(requireCustomer(asked, context), context),
  // Builds the customer's whole list and searches that, so the id of someone else's subscription
  // gives null, just as an unknown one does.
  subscriptionDetailsMonorepo: (
    { subscriptionId, ...asked }: QuerySubscriptionDetailsMonorepoArgs,
    context: Context,
  ) => listOf(requireCustomer(asked, context), context).find(({ id }) => id === subscriptionId) ?? null,
  getPbmAuthorizationsForSubscriptionMonorepo: subscriptionQueries.getPbmAuthorizationsForSubscription,
};

export const subscriptionPackageMutations = {
  updateSubscriptionMonorepo: (
    { subscriptionId, subscriptionUpdate, ...asked }: MutationUpdateSubscriptionMonorepoArgs,
    context: Context,
  ) => changeSubscription(subscriptionId, subscriptionUpdate, requireCustomer(asked, context), context),

  subscriptionCancelMonorepo: (
    { subscriptionId, ...asked }: MutationSubscriptionCancelMonorepoArgs,
    context: Context,
  ) => cancelSubscription(subscriptionId, requireCustomer(asked, context), context),

  subscriptionUpdateProductsMonorepo: (
    { subscriptionId, products, ...asked }: MutationSubscriptionUpdateProductsMonorepoArgs,
    context: Context,
  ) => changeProducts(subscriptionId, products, requireCustomer(asked, context), context),

  disassociateFromSubscriptionMonorepo(
    { subscriptionIds, subscriptionUpdate, ...asked }: MutationDisassociateFromSubscriptionMonorepoArgs,
    context: Context,
  ): boolean {
    // The filter behind subscriptionsOf makes a new array but keeps the same objects, so these
    // assignments reach the stored subscriptions.
    for (const subscription of subscriptionsOf(requireCustomer(asked, context), context)) {
      // Ids that aren't the customer's own are passed over without an error.
      if (!subscriptionIds.includes(subscription.id)) continue;
      if (subscriptionUpdate.addressIdMSCustomers === '') subscription.addressId = null;
      if (subscriptionUpdate.walletIdMSWallet === '') subscription.walletId = null;
    }
    return true;
  },

  createSubscriptionCart({ data, ...asked }: MutationCreateSubscriptionCartArgs, context: Context): boolean {
    const customer = requireCustomer(asked, context);
    const { orders } = context.state;
    // The order must match by id and by customer, so nobody can begin a subscription from another
    // customer's order. Its id is made a string because the input carries one.
    const placed = orders.find(
      ({ order, customerId }) => String(order.id) === data?.orderId && customerId === customer.user.id,
    );
    // Missing data, an empty item list and an order that wasn't found all end in false before
    // anything is begun.
    if (!placed || !data?.items.length) return false;
    beginSubscriptions({ ...data, order: placed }, customer, context.state);
    return true;
  },
};
