import { Loaded } from '@zq-bc/ports';
import type { SubscriptionDetails } from '@zq-bc-subscription/business-impl/contracts';
import type { ReactNode } from 'react';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { loadFailure, useSubscription } from '../components/useSubscription';

interface WithSubscriptionProps {
  /** A link brings it as text. */
  id: number | string;
  isAlwaysFresh?: boolean;
  children: (subscription: SubscriptionDetails, isLoading: boolean, reload: () => void) => ReactNode;
}

/** Shows a screen about one subscription as soon as that is there. */
export function WithSubscription({ id, isAlwaysFresh, children }: WithSubscriptionProps) {
  const load = useSubscription(Number(id), isAlwaysFresh);
  if (load.data) return children(load.data, load.loading, load.retry);
  return (
    <SubscriptionFrame>
      <Loaded load={load} failure={loadFailure}>
        {() => null}
      </Loaded>
    </SubscriptionFrame>
  );
}
