/*
 * Takes a press on the notify button to the back end: at once for a customer who is logged in,
 * otherwise by way of the login, which gets the same request as its success callback. Both ways
 * share one loading flag and one done flag.
 */
import { useSubmission } from '@zq-bc/ports';
import { useState } from 'react';
import { Container } from '~/app/core/container';
import { AuthProvider, type User, UserProvider } from '~/app/core/session';
import { catalogueEvents } from '../catalogueEvents';
import type { Product } from '../Product';
import { subscribeToProduct } from './subscribeToProduct';

/** Has the back end tell the customer when a product is back. Who isn't logged in logs in first. */
export function useNotifyMe(
  product: Pick<Product, 'sku' | 'skuString'>,
  screenName?: string,
  onRequest?: () => void,
) {
  const [loading, submit] = useSubmission({ mayLeave: true });
  const [isDone, setDone] = useState(false);

  const requestNotify = (user: User) =>
    submit(async () => {
      onRequest?.();
      catalogueEvents.noticeWanted(screenName);
      // A refused or failed subscription resolves to false, so isDone turns true only on success.
      setDone(await subscribeToProduct(product, user));
    });

  const notifyMe = () => {
    const session = Container.get(UserProvider);
    const { user } = session.state;
    if (user && session.isLogged()) void requestNotify(user);
    else Container.get(AuthProvider).navigateToLogin({ props: { onSuccess: requestNotify } });
  };
  return { loading, isDone, notifyMe };
}
