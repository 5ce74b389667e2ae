import { apiClient, cartClient, cryptoCatalogClient, cryptoClient } from '../core/clients';
import { changeMember } from '../core/member';
import { clearCart } from './bag';
import { clearBalance } from './balance';
import { dispatch } from './store';

/** Nothing of an earlier member is left for the next one: no token, no bag, no points. */
export function setMember(memberNumber?: string): void {
  if (!changeMember(memberNumber)) return;
  for (const { defaults } of [apiClient, cartClient, cryptoClient, cryptoCatalogClient]) {
    delete defaults.headers.Authorization;
  }
  dispatch(clearCart());
  dispatch(clearBalance());
}
