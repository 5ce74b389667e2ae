import type { Navigator } from '@zq-bc/ports';
import type { OfferHomeController } from '@zq-bc-offer/business-impl/contracts';
import { Container } from '~/app/core/container';
import { resetWithCustomer } from '~/app/core/customerState';
import { ZivoProvider } from '~/app/offers';

/** The package's offers show what was activated on the host's pages, and go with the customer. */
export function followHost(home: OfferHomeController, navigator: Navigator): OfferHomeController {
  const offers = Container.get(ZivoProvider);
  offers.subscribe(() => home.mark(offers.state.activatedZivo.flatMap(({ code }) => code ?? [])));
  resetWithCustomer(() => {
    home.forget();
    navigator.removeFromStack(['offer/activated-list']);
  });
  return home;
}
