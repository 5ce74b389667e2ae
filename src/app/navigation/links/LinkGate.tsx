import { usePackages } from '@zq-bc/ports';
import { useEffect } from 'react';
import { Loading } from '~/app/components/loading';
import { Navigation, type Route } from '~/app/core/navigation';
import { openLogin, useCustomer } from '~/app/core/session';

/** Opens a linked page that needs a customer: at once when one is logged in, else after the login. */
function enter(page: Route, isLogged: boolean): void {
  if (isLogged) {
    Navigation.replace(page);
    return;
  }
  Navigation.pop();
  openLogin(() => Navigation.push(page));
}

/** Stands for a linked page until it is known who is logged in. */
export function LinkGate({ route }: { route: { params?: object } }) {
  const page = route.params as Route;
  const customer = useCustomer();
  const isLogged = customer === undefined ? undefined : Boolean(customer);
  // One of them may bring the login.
  const isLoginKnown = usePackages() !== undefined;
  useEffect(() => {
    if (isLogged === undefined || !(isLogged || isLoginKnown)) return;
    return Navigation.whenReady(() => enter(page, isLogged));
  }, [page, isLogged, isLoginKnown]);
  return <Loading />;
}
