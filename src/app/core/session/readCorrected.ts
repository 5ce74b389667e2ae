import type { AddressInput } from '@zq-bc-account/business-impl/contracts';
import { correctAddress } from '@zq-bc-account/business-impl/rules';
import { dataOf, query } from '../graphql';

/**
 * What to send when an address of the customer's was changed here: the address as it is now, with what is another value than
 * what was `known`. Fails with a `GoneError` when it has been deleted, and with another one when nobody could be asked.
 */
export async function readCorrected(
  id: string,
  typed: AddressInput,
  known?: readonly AddressInput[],
): Promise<AddressInput> {
  const { addresses } = dataOf(await query('address', undefined, { fetchPolicy: 'no-cache', isQuiet: true }));
  const held = addresses?.find(other => String(other.id) === id);
  const address = correctAddress(held, typed, known);
  return { ...address, uf: address.state };
}
