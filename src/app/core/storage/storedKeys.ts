/** Every key of the plain store. A key of your own goes here, under its owner's prefix. */
export type StoredKey =
  | 'appsFlyerUID'
  | 'black-friday-status'
  | 'execution-counter'
  | 'global-address-tooltip-displayed'
  | 'last-app-version'
  | 'searchProductKey'
  | 'sessionStore-alreadyForcedLogoutVersion4_20_x'
  | 'sessionStore-expirationTimestamp'
  | 'sessionStore-notificationTokenSent'
  | 'sessionStore-sensidiaApiGatewayToken'
  | 'sessionStore-sessionId'
  | 'sessionStore-tokenData'
  | 'sessionStore-userData'
  | 'sessionStore-userDefaultAddress'
  | '@VucCode:lastDate'
  | `cache:${string}`;
