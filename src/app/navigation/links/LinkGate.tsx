import { useEffect } from 'react';
import { openLogin } from '~/app/account';
import { Loading } from '~/app/components/loading';
import { Navigation } from '~/app/core/navigation';
import { useCustomer } from '~/app/core/session';

interface LinkedPage {
  name: string;
  params?: object;
}

/** Opens a linked page that needs a customer: at once when one is logged in, else after the login. */
function enter({ name, params }: LinkedPage, isLogged: boolean): void {
  if (isLogged) {
    Navigation.replace(name, params);
    return;
  }
  Navigation.pop();
  openLogin(() => Navigation.push(name, params));
}

/** Stands for a linked page until it is known who is logged in. */
export function LinkGate({ route }: { route: { params?: object } }) {
  const page = route.params as LinkedPage;
  const customer = useCustomer();
  const isLogged = customer === undefined ? undefined : Boolean(customer);
  useEffect(() => {
    if (isLogged !== undefined) enter(page, isLogged);
  }, [page, isLogged]);
  return <Loading />;
}
