import { Container } from '~/app/core/container';
import { onReturnOrOnline } from '~/app/core/graphql';
import { captureException } from '~/app/core/logging';
import { UserProvider } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { loadStrings } from '~/app/core/texts';

/**
 * Has an order in doubt settled as soon as the app starts, comes back or is online again. What does it loads only when
 * there is one.
 */
export class OrderWatch {
  constructor() {
    void Container.get(UserProvider).restored.then(this.look);
    onReturnOrOnline(this.look);
  }

  private readonly look = (): void => {
    Container.get(LocalDataSource)
      .get('checkout-orderInDoubt')
      .then(async order => {
        if (!order) return;
        const [{ settleOrderInDoubt }] = await Promise.all([import('./settleOrderInDoubt'), loadStrings()]);
        await settleOrderInDoubt();
      })
      .catch(captureException);
  };
}
