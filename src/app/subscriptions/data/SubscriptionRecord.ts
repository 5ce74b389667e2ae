import type { QueryData } from '~/app/core/graphql';

export type { SubscriptionTracking } from '~/app/data/graphql/operations.generated';

/** A subscription as it stands in the list. */
export type SubscriptionEntry = QueryData<'list-subscription'>['listSubscriptions'][number];

/** A subscription with all that there is of it. */
export type SubscriptionRecord = NonNullable<QueryData<'subscription-details'>['subscriptionDetails']>;

export type SubscriptionProduct = SubscriptionRecord['products'][number];
export type SubscriptionDeliveryFrequency = SubscriptionRecord['deliveryFrequency'];
