import { useRoute } from '@react-navigation/native';
import { type ComponentProps, Fragment } from 'react';
import { Navigation } from '~/app/core/navigation';
import type { GuardParams, PageGuard } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { openLogin, UserProvider } from '~/app/core/session';
import { Loading } from '../loading';

type GuardOptions = Pick<GuardParams, 'popOnUnauthorized'>;

function Guard({ children, ...options }: ComponentProps<PageGuard> & GuardOptions) {
  const session = useContainer(UserProvider, state => state);
  const { name, params } = useRoute();
  // With another customer the page starts anew.
  if (session.user) return <Fragment key={session.user.id}>{children(true, { ...session })}</Fragment>;
  // A page that a link opens may come before it is known who is logged in.
  if (session.user === undefined) return <Loading />;
  const afterLeaving = () => openLogin(() => Navigation.push({ name, params }));
  return children(false, { ...options, afterLeaving });
}

/** Lets only a logged-in customer see a page. Others get to log in first, and then see it. */
export const LoginGuard =
  (options: GuardOptions): PageGuard =>
  ({ children }) => <Guard {...options}>{children}</Guard>;
