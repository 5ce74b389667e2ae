import type { OfferSection } from '../../contracts';

/** The sections with these offers activated wherever they stand; the same ones when nothing changes. */
export function markActivated(sections: OfferSection[], codes: ReadonlySet<string>): OfferSection[] {
  const isNew = ({ code, isActivated }: OfferSection['offers'][number]) => !isActivated && codes.has(code);
  if (!sections.some(({ offers }) => offers.some(isNew))) return sections;
  return sections.map(section => ({
    ...section,
    offers: section.offers.map(offer => (isNew(offer) ? { ...offer, isActivated: true } : offer)),
  }));
}
