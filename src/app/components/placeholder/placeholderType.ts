/** Each kind has its texts and its picture under its value. */
export const PlaceholderType = {
  EmptyAddress: 'emptyAddress',
  EmptyCard: 'emptyCard',
  EmptyCart: 'emptyCart',
  EmptyOrder: 'emptyOrder',
  EmptyReminder: 'emptyReminder',
  EmptySearch: 'emptySearch',
  EmptyRatings: 'emptyRatings',
  ErrorRatings: 'errorRatings',
  EmptyComboProduct: 'emptyComboProduct',
  Generic: 'error',
  NoConnection: 'noConnection',
  UserLogout: 'userLogout',
  AppUpdate: 'appUpdate',
  EmptyStore: 'emptyStore',
  noFlyerStore: 'noFlyerStore',
  EmptyZivo: 'emptyZivo',
  NoGps: 'noGps',
  NoTabloid: 'noTabloid',
  NoBenefit: 'noBenefit',
  ErrorBenefit: 'errorBenefit',
  ErrorRedesign: 'errorRedesign',
  ErrorService: 'errorService',
} as const;

export type PlaceholderType = (typeof PlaceholderType)[keyof typeof PlaceholderType];
