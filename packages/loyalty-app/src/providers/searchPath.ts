import { sanitize } from '../core/sanitize';
import { isStandAlone } from '../core/settings';

export interface CatalogInputs {
  partner: string;
  tier?: string;
}

/** The member's tier, which opens more rewards */
export const tierOf = (tier: string | undefined) =>
  tier ? `&partnerCatalogByCpf=${encodeURIComponent(tier.toUpperCase())}` : '';

/** The path of a search that goes on from the one in `url` */
export function toSearchPath(
  url: string,
  offset: number,
  limit: number,
  orderBy: string | undefined,
  searchTerm: string | undefined,
  { partner, tier }: CatalogInputs,
): string {
  const start = url === 'search' ? '?offset=' : url.endsWith('?') ? 'offset=' : '&offset=';
  let path = `${url}${start}${offset}&limit=${limit}`;
  if (searchTerm && !/[?&](Ntt|searchExpression)=/.test(url)) {
    const key = path.includes('N') ? 'Ntt' : 'searchExpression';
    path += `${path.includes('?') ? '&' : '?&'}${key}=${encodeURIComponent(sanitize(searchTerm))}`;
  }
  if (!isStandAlone()) path += `&catalog=${partner}Catalog${tierOf(tier)}`;
  return orderBy === undefined ? path : `${path}&orderBy=${encodeURIComponent(orderBy)}`;
}
