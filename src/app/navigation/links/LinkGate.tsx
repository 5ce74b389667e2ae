import { useEffect } from 'react';
import { Loading } from '~/app/components/loading';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { AuthProvider, UserProvider } from '~/app/core/session';

/** Stands for a linked page that needs a customer, until the stored session is known and somebody is logged in. */
export function LinkGate({ route }: { route: { params?: object } }) {
  const page = route.params as { name: string; params?: object };
  const isRestored = useContainer(UserProvider, state => state.isLoggedOnSessionInit !== undefined);

  useEffect(() => {
    if (!isRestored) return;
    if (Container.get(UserProvider).isLogged()) {
      Navigation.replace(page.name, page.params);
      return;
    }
    Navigation.pop();
    const onSuccess = () => Navigation.push(page.name, page.params);
    Container.get(AuthProvider).navigateToLogin({ props: { onSuccess } });
  }, [isRestored, page]);

  return <Loading />;
}
