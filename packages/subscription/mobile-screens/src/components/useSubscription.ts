import { useRefInject } from '@zq-bc/ports';
import type { SubscriptionDetails } from '@zq-bc-subscription/business-impl/contracts';
import { useState } from 'react';

interface Loaded {
  subscription?: SubscriptionDetails;
  isLoading: boolean;
}

/** In preparation, invoiced or on its way: until an order has come, the next ones stay as they are. */
export const isUnderWay = ({ tracking }: Pick<SubscriptionDetails, 'tracking'>) =>
  [1, 2, 3].includes(tracking?.scenary ?? 0);

/** The subscription of this id. The details ask for it each time that they gain focus, others when it isn't at hand. */
export function useSubscription(id: number, isAlwaysFresh = false) {
  const controller = useRefInject('ISubscriptionDetailsController');
  const screen = useRefInject('ScreenNavHook');
  const findHeld = () => {
    const held = controller.getSubscription();
    return held?.id === id ? held : undefined;
  };
  const [state, setState] = useState<Loaded>(() => ({ subscription: findHeld(), isLoading: true }));

  const load = async () => {
    setState(({ subscription }) => ({ subscription, isLoading: true }));
    if (isAlwaysFresh || !findHeld()) await controller.onPageInit(id);
    setState({ subscription: findHeld(), isLoading: false });
  };
  screen.useFocusEffect(() => void load(), [id]);
  return { ...state, retry: () => void load() };
}
