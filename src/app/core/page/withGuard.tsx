import { useNavigation, useRoute } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import type { GuardParams, PageComponent, PageGuard } from '~/app/core/page';
import { UserProvider } from '~/app/core/session';

interface GuardedProps {
  authorized: boolean;
  params: GuardParams;
  children: ReactNode;
}

/** Leaves a page that may not be shown, once, and only then opens what comes in its place. */
function Guarded({ authorized, params, children }: GuardedProps) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const leave = useEffectEvent(() => {
    // One that is being closed has been left already.
    if (!navigation.getState()?.routes.some(route => route.key === key)) return;
    if (params.popOnUnauthorized) Navigation.popToRoot();
    else if (params.dismissOnUnauthorized) Navigation.dismissModal();
    params.afterLeaving?.();
  });
  useEffect(() => {
    if (!authorized) leave();
  }, [authorized]);
  return children;
}

/** Hands the session store to a page, and the answer of the page's guard when it has one. */
export function withGuard(Page: PageComponent, Guard?: PageGuard): PageComponent {
  const userProvider = Container.get(UserProvider);

  return Object.assign(
    (props: object) =>
      Guard ? (
        <Guard>
          {(authorized, params = {}) => (
            <Guarded authorized={authorized} params={params}>
              <Page {...props} userProvider={userProvider} guard={{ authorized, params }} />
            </Guarded>
          )}
        </Guard>
      ) : (
        <Page {...props} userProvider={userProvider} />
      ),
    {
      options: Page.options && { ...Page.options },
      prepare: (params?: object) => {
        if (!Guard || Guard.isOpen?.()) Page.prepare?.(params);
      },
    },
  );
}
