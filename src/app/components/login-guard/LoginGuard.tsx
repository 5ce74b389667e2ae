import { useIsFocused, useRoute } from '@react-navigation/native';
import { type ComponentProps, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { GuardParams, PageGuard } from '~/app/core/page';
import { isLeftBehind } from '~/app/core/page/usePageLife';
import { useContainer } from '~/app/core/StateContainer';
import { isLoginOpen, openLogin, UserProvider } from '~/app/core/session';
import { LoadingView } from '../loading';

interface GuardOptions extends Pick<GuardParams, 'popOnUnauthorized'> {
  /** What was typed outlives the end of a session. The page must need nothing else that goes with the customer. */
  keepsInput?: boolean;
}

/** Whether the page was opened by a customer whose session has ended since. */
export function useIsAskedBack(): boolean {
  const isLogged = useContainer(UserProvider, ({ user }) => Boolean(user));
  const hasExpired = useContainer(
    UserProvider,
    ({ user, hasExpired }) => user === null && hasExpired === true,
  );
  const [wasLogged, setWasLogged] = useState(isLogged);
  if (isLogged && !wasLogged) setWasLogged(true);
  return wasLogged && hasExpired;
}

function Guard({ children, keepsInput, ...options }: ComponentProps<PageGuard> & GuardOptions) {
  const session = useContainer(UserProvider, state => state);
  const { name, params } = useRoute();
  const isAskedBack = useIsAskedBack();
  // Such a page can't wait beneath the login: the way back to that one closes it.
  const [isOverLogin] = useState(isLoginOpen);
  if (session.user || (isAskedBack && keepsInput))
    return (
      <>
        {isAskedBack && <LoginAbove />}
        {children(true, { ...session })}
      </>
    );
  // The session may have ended while the page was still opening.
  if (isAskedBack || (session.hasExpired && !isOverLogin))
    return (
      <>
        <LoginAbove />
        <LoadingView />
      </>
    );
  // A page that a link opens may come before it is known who is logged in.
  if (session.user === undefined) return <LoadingView />;
  const afterLeaving = () =>
    openLogin(() => {
      const customer = Container.get(UserProvider).getCustomerId();
      if (customer && !isLeftBehind(params, session.expiredId, customer)) Navigation.push({ name, params });
    });
  return children(false, { ...options, afterLeaving });
}

/** Asks back the customer whose session has ended, while the page waits beneath. Whoever closes the login leaves it. */
export function LoginAbove() {
  const isFocused = useIsFocused();
  const hasAsked = useRef(false);
  const goOn = useEffectEvent(() => {
    if (hasAsked.current) Navigation.popToRoot();
    else openLogin();
    hasAsked.current = true;
  });
  useEffect(() => {
    if (isFocused) goOn();
  }, [isFocused]);
  return null;
}

/** For a sheet over a customer's page, which begins anew after the login and opens it again if need be. */
export function useEndWithSession(routeKey: string): void {
  const isLogged = useContainer(UserProvider, ({ user }) => Boolean(user));
  useEffect(() => {
    if (!isLogged) Navigation.close(routeKey);
  }, [isLogged, routeKey]);
}

/** Lets only a logged-in customer see a page. Others get to log in first, and then see it. */
export const LoginGuard = (options: GuardOptions): PageGuard =>
  Object.assign(({ children }: ComponentProps<PageGuard>) => <Guard {...options}>{children}</Guard>, {
    isOpen: () => Container.get(UserProvider).isLogged(),
  });
