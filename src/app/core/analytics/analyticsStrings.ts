import * as account from './strings/account';
import * as catalogue from './strings/catalogue';
import * as checkout from './strings/checkout';
import * as programmes from './strings/programmes';

/** The analytics service's rules for event names; a name that matches the expression is allowed. */
const eventName = {
  minLength: 1,
  maxLength: 40,
  invalidCharsRegex: /^[a-z][a-z0-9_]*$/i,
  invalidPrefix: ['firebase_', 'google_', 'ga_'],
};

/** Names of events, screens and their fixed parameters, by feature. A feature adds its own in its group's file. */
export const ANALYTICS_STRINGS = { ...account, ...catalogue, ...checkout, ...programmes, eventName };

/** Screen names of routes. */
export const SCREEN_NAME = { NewHomePage: 'inicio', CartPage: 'cesta', ProductDetailPage: 'pdproduto' };
