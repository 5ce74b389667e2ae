import type { Offer, OfferSection } from '@zq-bc-offer/business-impl/contracts';

/** Each once, though one may stand in several sections. */
export function activatedOf(sections: OfferSection[]): Offer[] {
  const activated = sections.flatMap(({ offers }) => offers.filter(({ isActivated }) => isActivated));
  return [...new Map(activated.map(offer => [offer.code, offer])).values()];
}
