import type { Offer, OfferSection } from '@zq-bc-offer/business-impl/contracts';
import { LoginInvitationComponent } from './LoginInvitationComponent';
import { OfferLgpdComponent } from './OfferLgpdComponent';
import { OfferSectionListItemComponent } from './OfferSectionListItemComponent';

interface OfferSectionContentProps {
  item: OfferSection;
  isLoggedIn: boolean;
  /** How many rows of offers are near enough to be drawn. */
  rows: number;
  handleActivateOffer: (offer: Offer) => Promise<void>;
}

/** Suggestions need a customer, and the customer's consent. */
export function OfferSectionContentFactoryComponent({ item, isLoggedIn, ...list }: OfferSectionContentProps) {
  if (item.title === 'Sugestões pra você') {
    if (!isLoggedIn) return <LoginInvitationComponent />;
    if (!item.agreements) return <OfferLgpdComponent />;
  }
  return <OfferSectionListItemComponent item={item.offers} label={item.label} {...list} />;
}
