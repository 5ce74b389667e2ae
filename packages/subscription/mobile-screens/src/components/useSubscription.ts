import { type Load, useLoaded, useRefInject } from '@zq-bc/ports';
import type { SubscriptionDetails } from '@zq-bc-subscription/business-impl/contracts';

export const loadFailure = 'Desculpe, tivemos um problema ao carregar suas informações';

/** The subscription of this id. The details ask for it each time that they gain focus, others when it isn't at hand. */
export function useSubscription(id: number, isAlwaysFresh = false): Load<SubscriptionDetails> {
  const controller = useRefInject('ISubscriptionDetailsController');
  const findHeld = () => {
    const held = controller.getSubscription();
    return held?.id === id ? held : undefined;
  };
  const load = async () => {
    if (isAlwaysFresh || !findHeld()) await controller.onPageInit(id);
    const found = findHeld();
    if (!found) throw new Error(loadFailure);
    return found;
  };
  const { data, loading, ...state } = useLoaded(load, [id]);
  const shown = data?.id === id ? data : undefined;
  // A change has made what was shown outdated.
  return { ...state, loading, data: loading ? findHeld() : shown };
}
