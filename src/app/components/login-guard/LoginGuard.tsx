import { useIsFocused, useRoute } from '@react-navigation/native';
import { type ComponentProps, Fragment, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Navigation } from '~/app/core/navigation';
import type { GuardParams, PageGuard } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, UserProvider } from '~/app/core/session';
import { LoadingView } from '../loading';

interface GuardOptions extends Pick<GuardParams, 'popOnUnauthorized'> {
  /** What was typed outlives the end of a session. The page must need nothing else that goes with the customer. */
  keepsInput?: boolean;
}

function Guard({ children, keepsInput, ...options }: ComponentProps<PageGuard> & GuardOptions) {
  const session = useContainer(UserProvider, state => state);
  const { name, params } = useRoute();
  const customer = session.user?.id;
  const [lastCustomer, setLastCustomer] = useState(customer);
  if (customer !== undefined && customer !== lastCustomer) setLastCustomer(customer);

  const isAskedBack = session.user === null && session.hasExpired && lastCustomer !== undefined;
  // With another customer the page starts anew.
  if (session.user || (isAskedBack && keepsInput))
    return (
      <Fragment key={customer ?? lastCustomer}>
        {isAskedBack && <LoginAbove />}
        {children(true, { ...session })}
      </Fragment>
    );
  if (isAskedBack)
    return (
      <>
        <LoginAbove />
        <LoadingView />
      </>
    );
  // A page that a link opens may come before it is known who is logged in.
  if (session.user === undefined) return <LoadingView />;
  const afterLeaving = () => openLogin(() => Navigation.push({ name, params }));
  return children(false, { ...options, afterLeaving });
}

/** Asks back the customer whose session has ended, while the page waits beneath. Whoever closes the login leaves it. */
function LoginAbove() {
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

/** Lets only a logged-in customer see a page. Others get to log in first, and then see it. */
export const LoginGuard =
  (options: GuardOptions): PageGuard =>
  ({ children }) => <Guard {...options}>{children}</Guard>;
