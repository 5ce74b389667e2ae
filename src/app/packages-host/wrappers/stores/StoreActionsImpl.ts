import type { StoreActions } from '@zq-bc/ports';
import { captureException } from '~/app/core/logging';

type Actions = typeof import('~/app/stores/shared')['storeActions'];

const act = (run: (actions: Actions) => unknown) =>
  void import('~/app/stores/shared').then(({ storeActions }) => run(storeActions)).catch(captureException);

/** The same as the buttons of the host's store pages */
export class StoreActionsImpl implements StoreActions {
  showRoute(location: { latitude: string; longitude: string }): void {
    act(({ showRoute }) => showRoute({ location }));
  }

  showFlyer(priceRange: number): void {
    act(({ showFlyer }) => showFlyer({ priceRange }));
  }

  call(phone: string): void {
    act(({ callStore }) => callStore(phone));
  }

  writeTo(mobilePhone: string): void {
    act(({ writeToStore }) => writeToStore({ mobilePhone: [mobilePhone] }));
  }
}
