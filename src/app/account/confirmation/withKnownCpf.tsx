import { type ComponentType, useEffect } from 'react';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { AuthProvider } from '~/app/core/session';

/** Links, and a browser that loads its page again, don't say whose account to confirm. The login finds out. */
export const withKnownCpf = <Params extends { cpf: string }>(Page: ComponentType<PageProps<Params>>) =>
  function WithKnownCpf(props: PageProps<Params>) {
    const cpf = props.route.params?.cpf;
    useEffect(() => {
      if (cpf) return;
      Navigation.popToRoot();
      Container.get(AuthProvider).navigateToLogin();
    }, [cpf]);
    return cpf ? <Page {...props} /> : null;
  };
