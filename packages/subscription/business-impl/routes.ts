export const SubscriptionRouteEnum = {
  LIST_SUBSCRIPTION: 'subscription/home',
  SUBSCRIPTION_DETAILS: 'subscription/details',
  SUBSCRIPTION_PERSONALIZATION: 'subscription/personalization',
  DELIVERY_FREQUENCY: 'subscription/delivery-frequency',
  SUBSCRIPTION_NEED_HELP: 'subscription/need-help',
  SUBSCRIPTION_ADD_PRODUCTS: 'subscription/add-products',
  SUBSCRIPTION_EDIT_PRODUCTS: 'subscription/edit-products',
  SUBSCRIPTION_CANCEL: 'subscription/cancel',
  SUBSCRIPTION_ONBOARDING: 'subscription/onboarding',
  SUBSCRIPTION_ONBOARDING_PBM: 'subscription/onboarding-pbm',
  SUBSCRIPTION_ONBOARDING_BENVIRA: 'subscription/onboarding-benvira',
  SUBSCRIPTION_CUSTOMIZE: 'subscription/customize',
} as const;
