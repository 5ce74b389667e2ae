import type { Navigator } from '@zq-bc/ports';
import type { OfferHomeController } from '@zq-bc-offer/business-impl/contracts';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { PriceProvider } from '~/app/core/region';
import { ZivoProvider } from '~/app/offers';

/**
 * The package's offers show what was activated on the host's pages. They go with the customer, and with the region, whose
 * prices some of them name.
 */
export function followHost(home: OfferHomeController, navigator: Navigator): OfferHomeController {
  const offers = Container.get(ZivoProvider);
  offers.subscribe(() => home.mark(offers.state.activatedZivo.flatMap(({ code }) => code ?? [])));
  let hasOffers = false;
  home.subscribe(({ offerSections }) => {
    hasOffers = offerSections.length > 0;
  });
  Container.get(PriceProvider).followPrices(() => hasOffers && home.refresh());
  resetWithCustomer(() => {
    home.forget();
    navigator.removeFromStack(['offer/activated-list']);
  });
  return home;
}
