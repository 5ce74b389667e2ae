import type { Product } from '~/app/catalogue';
import type { ProgrammeSite } from '../SubscriptionFlowParams';

/** A product as its page has it, with what its subscription saves. */
export type SignableProduct = Product &
  ProgrammeSite & {
    /** In percent */
    subscriptionDiscountPercent?: number | null;
    /** Until when, ready to be read */
    subscriptionDiscountExpirationDate?: string | null;
  };
