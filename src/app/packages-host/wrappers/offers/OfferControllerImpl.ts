import type { Navigator, OfferController } from '@zq-bc/ports';
import type { Offer } from '@zq-bc-offer/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';

export class OfferControllerImpl implements OfferController {
  constructor(private readonly navigator: Navigator) {}

  navigate(): void {
    Navigation.navigate('offer');
  }

  navigateToActivatedOffers(offers: unknown[]): void {
    this.navigator.addToStack('offer/activated-list', { offers: offers as Offer[] });
  }
}
