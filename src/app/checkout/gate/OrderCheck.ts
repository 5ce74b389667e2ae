import type { FormSubmitResult } from '~/app/components/form';
import type { CartRecord, CartState } from '~/app/core/cart';

/** Where a purchase is brought, and where its subscription goes, as the page says it. Missing where no address counts. */
export interface SeenAddresses {
  delivery?: string;
  subscription?: string;
}

/** What stood on the page when the customer said yes to it. */
export interface SeenCart {
  products: CartRecord['products'];
  coupons: readonly string[];
  shippings: CartState['shippings'];
  /** The card whose prices they were. */
  benefitCard?: number;
  total: number;
  addresses: SeenAddresses;
}

/** What is about to be ordered. The cart, its deliveries and the rest stand with their owners, as they are by now. */
export interface Purchase {
  form: FormSubmitResult;
  seen: SeenCart;
}

/** Why an order may not go out. */
export interface Objection {
  /** What the customer is told. Without it their field says what is wrong. */
  message?: string;
  /** The field of the checkout's form that asks for it. */
  field?: string;
}

/** Says what is wrong with a purchase, if anything is. It changes nothing and waits for nothing. */
export type OrderCheck = (purchase: Purchase) => Objection | undefined;
