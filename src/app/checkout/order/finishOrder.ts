import { CartProvider } from '~/app/cart';
import { Container } from '~/app/core/container';
import { captureException } from '~/app/core/logging';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';
import type { OrderFragment } from '~/app/data/graphql/operations.generated';
import { ZivoProvider } from '~/app/offers';

/** Shows the order, and starts a new cart. */
export function finishOrder(order: OrderFragment): void {
  Navigation.resetToRoot([{ name: 'CheckoutSuccessPage', params: { order } }]);
  Container.get(CartProvider).resetProviderState();
  Container.get(UserProvider).resetSessionId().catch(captureException);
  Container.get(ZivoProvider).fetch().catch(captureException);
}
