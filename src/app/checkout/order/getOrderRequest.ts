import { sellerIsZQ } from '~/app/core/address';
import type { CartState } from '~/app/core/cart';
import type { Address } from '~/app/core/session';
import type { OrderInput, OrderPaymentInput, ScheduleInput } from '~/app/data/graphql/operations.generated';
import type { SellerGroup } from '~/app/payment/shared';
import { findShipping } from '../delivery/deliveryChoice';

interface OrderParts {
  cart: CartState;
  sellers: readonly Pick<SellerGroup<unknown>, 'id'>[];
  address?: Address;
  /** Whom a picked up order is billed to, when it isn't the address above. */
  billingAddressId?: string;
  /** Who fetches the order from the store, when it isn't the customer. */
  thirdPartyName?: string;
  thirdPartyId?: string;
  payment: OrderPaymentInput;
  schedule?: ScheduleInput;
  customerName?: string;
  fingerPrint: string;
}

/** Ids were numbers once; those that are texts go only as such. */
const toNumber = (id?: string) => (id && /^\d+$/.test(id) ? Number(id) : null);

/** The order as the back end takes it. What waits in a store is shipped by nobody. */
export function getOrderRequest({ cart, sellers, address, payment, ...parts }: OrderParts): OrderInput {
  const { deliveries, store, appliedCoupons } = cart;
  const shipped = store ? sellers.filter(({ id }) => !sellerIsZQ(id)) : sellers;
  const addressIdString = address && String(address.id);
  const billingAddressIdString = parts.billingAddressId ?? addressIdString;
  const [coupon] = appliedCoupons;
  return {
    deliveryTypes: deliveries.map(({ delivery }) => delivery.type),
    buyAndPickUp: store && {
      storeId: Number(store.id),
      billingAddressId: toNumber(billingAddressIdString),
      billingAddressIdString,
      thirdPartyName: parts.thirdPartyName,
      thirdPartyId: parts.thirdPartyId,
    },
    shippings: shipped.map(({ id }) => ({
      id: findShipping(cart, id)?.id,
      addressId: toNumber(addressIdString),
      addressIdString,
      schedule: parts.schedule,
    })),
    payment,
    customerName: parts.customerName,
    fingerPrint: parts.fingerPrint,
    ...(coupon && { appliedCoupons: coupon.id }),
  };
}
