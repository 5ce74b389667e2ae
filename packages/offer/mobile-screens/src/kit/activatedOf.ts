import type { Offer, OfferSection } from '@zq-bc-offer/business-impl/contracts';
import { OfferFilters } from '@zq-bc-offer/business-impl/OfferFilters';

const filters = new OfferFilters();

/** Each once, though one may stand in several sections. */
export function activatedOf(sections: OfferSection[]): Offer[] {
  const activated = sections.flatMap(({ offers }) => filters.filterActivatedOffers(offers));
  return [...new Map(activated.map(offer => [offer.code, offer])).values()];
}
