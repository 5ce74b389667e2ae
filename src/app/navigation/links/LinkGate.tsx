import { useEffect } from 'react';
import { openLogin } from '~/app/account';
import { Loading } from '~/app/components/loading';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { UserProvider } from '~/app/core/session';

interface LinkedPage {
  name: string;
  params?: object;
}

/** Opens a linked page that needs a customer: at once when one is logged in, else after the login. */
async function enter({ name, params }: LinkedPage, isLeft: () => boolean): Promise<void> {
  const user = Container.get(UserProvider);
  await user.restored;
  if (isLeft()) return;
  if (user.isLogged()) {
    Navigation.replace(name, params);
    return;
  }
  Navigation.pop();
  openLogin(() => Navigation.push(name, params));
}

/** Stands for a linked page until it is known who is logged in. */
export function LinkGate({ route }: { route: { params?: object } }) {
  const page = route.params as LinkedPage;
  useEffect(() => {
    let left = false;
    void enter(page, () => left);
    return () => {
      left = true;
    };
  }, [page]);
  return <Loading />;
}
