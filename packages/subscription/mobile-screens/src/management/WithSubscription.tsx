import { Loaded } from '@zq-bc/ports';
import type { SubscriptionDetails } from '@zq-bc-subscription/business-impl/contracts';
import type { ReactNode } from 'react';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { loadFailure, useSubscription } from '../components/useSubscription';

interface WithSubscriptionProps {
  /** A link brings it as text. */
  id: number | string;
  children: (subscription: SubscriptionDetails) => ReactNode;
}

/** Shows a step that changes a subscription as soon as that is there. */
export function WithSubscription({ id, children }: WithSubscriptionProps) {
  const load = useSubscription(Number(id));
  if (load.data) return children(load.data);
  return (
    <SubscriptionFrame>
      <Loaded load={load} failure={loadFailure}>
        {() => null}
      </Loaded>
    </SubscriptionFrame>
  );
}
