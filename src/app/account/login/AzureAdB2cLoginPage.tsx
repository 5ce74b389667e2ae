import { useEffect, useRef, useState } from 'react';
import { LoadingView } from '~/app/components/loading';
import { type PageRequest, WebPage } from '~/app/components/web-page';
import { Container } from '~/app/core/container';
import type { MutationData } from '~/app/core/graphql';
import { FlashMessageService, FlashMessageType } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AzureADB2CProvider } from './AzureADB2CProvider';
import { checkOpener } from './checkOpener';
import { finishLogin } from './finishLogin';
import { handleSignInMessage } from './handleSignInMessage';
import { loginEvents } from './loginEvents';
import type { LoginRoute } from './loginParams';

async function finish(route: LoginRoute, { auth }: MutationData<'auth'>): Promise<void> {
  await Promise.all([finishLogin(route, auth.user), loginEvents.succeededOutside()]);
}

/** Logs a customer in on the identity service's own page. */
export function AzureAdB2cLoginPage({ route }: PageProps<'AzureAdB2cLoginPage'>) {
  const provider = Container.get(AzureADB2CProvider);
  const [url] = useState(() => provider.generateLoginUrl(route.params?.initialData?.cpf));
  const [isAuthenticating, setAuthenticating] = useState(false);
  const [attempt, setAttempt] = useState(1);
  const lastRedirect = useRef<string>(null);
  useEffect(() => checkOpener(route), [route]);

  const startOver = () => {
    lastRedirect.current = null;
    setAuthenticating(false);
    setAttempt(attempt + 1);
  };
  const exchange = async (redirect: string) => {
    setAuthenticating(true);
    const isComplete = await provider.handleADAccessToken({
      url: redirect,
      onSuccess: result => finish(route, result),
      onError: startOver,
      isOpen: () => Navigation.isOpen(route.key),
    });
    if (isComplete) return;
    FlashMessageService.show({
      type: FlashMessageType.Info,
      message: Localized.strings.login.notCompleted,
    });
    startOver();
  };
  const follow = ({ url: address, mainDocumentURL }: PageRequest) => {
    const isRedirect = [mainDocumentURL, address].some(each => each && provider.isRedirect(each));
    const redirect = mainDocumentURL || address;
    if (!isRedirect || redirect === lastRedirect.current) return;
    lastRedirect.current = redirect;
    void exchange(redirect);
  };

  if (isAuthenticating) {
    return <LoadingView />;
  }
  return (
    <WebPage
      key={attempt}
      title={Localized.strings.login.title}
      uri={url}
      onRequest={follow}
      onMessage={message => handleSignInMessage(message, route)}
    />
  );
}
