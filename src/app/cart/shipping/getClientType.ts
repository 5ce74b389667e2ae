import { PrimeProvider } from '~/app/core/address';
import { Container } from '~/app/core/container';

/** For whom shipping is quoted: members of the delivery club have their own conditions. */
export const getClientType = (clientType: string): string =>
  Container.get(PrimeProvider).state.isPrime ? 'PRIME_101' : clientType;
