import { PrimeProvider } from '~/app/core/address';
import type { ShippingOption } from '~/app/core/cart';
import { Container } from '~/app/core/container';
import { ShippingTypes } from '~/app/core/format';

/** For whom shipping is quoted: members of the delivery club have their own conditions. */
export const getClientType = (clientType: string): string =>
  Container.get(PrimeProvider).state.isPrime ? 'PRIME_101' : clientType;

/** The couriers' delivery within hours. */
export const isFastDelivery = ({ quoteType }: Pick<ShippingOption, 'quoteType'>): boolean =>
  quoteType === ShippingTypes.FAST_DELIVERY;
