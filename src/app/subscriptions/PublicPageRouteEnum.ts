/** The subscription package's screens that others open. */
export const PublicPageRouteEnum = { LIST_SUBSCRIPTION: 'subscription/home' } as const;
