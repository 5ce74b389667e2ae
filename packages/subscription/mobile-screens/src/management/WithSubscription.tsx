import type { SubscriptionDetails } from '@zq-bc-subscription/business-impl/contracts';
import type { ReactNode } from 'react';
import { SubscriptionFrame } from '../components/SubscriptionFrame';
import { Failure, Loading } from '../components/states';
import { useSubscription } from '../components/useSubscription';

interface WithSubscriptionProps {
  /** A link brings it as text. */
  id?: number | string;
  children: (subscription: SubscriptionDetails) => ReactNode;
}

/** Shows a screen about one subscription as soon as that is there. */
export function WithSubscription({ id, children }: WithSubscriptionProps) {
  const { subscription, isLoading, retry } = useSubscription(Number(id));
  if (subscription) return children(subscription);
  return <SubscriptionFrame>{isLoading ? <Loading /> : <Failure onPress={retry} />}</SubscriptionFrame>;
}
