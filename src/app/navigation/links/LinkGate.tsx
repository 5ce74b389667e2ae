import { messageFor, type RouteName, usePackages } from '@zq-bc/ports';
import { useEffect, useEffectEvent } from 'react';
import { LoadingView } from '~/app/components/loading';
import { showError } from '~/app/core/messages';
import { Navigation, type Route, useClosePage } from '~/app/core/navigation';
import { openLogin, useCustomer } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import { linkOptionsOf } from './linkState';

/** Has the feature say where the customer belongs. That may be nowhere in it, or nobody can be asked. */
async function enterFeature(enter: () => Promise<void>): Promise<void> {
  const { notForYou, genericErrorMessage } = Localized.strings.errors;
  const before = Navigation.topKey();
  const problem = await enter().then(
    () => notForYou,
    error => messageFor(error, genericErrorMessage),
  );
  const isStillHere = Navigation.topKey() === before;
  if (isStillHere) showError(problem, {}, true);
}

/** Stands for a linked page until it is known who is logged in, and whether they may see it. */
export function LinkGate({ route }: { route: { params?: object } }) {
  const page = route.params as Route;
  const customer = useCustomer();
  const isLogged = customer === undefined ? undefined : Boolean(customer);
  // One of them may bring the login.
  const isLoginKnown = usePackages() !== undefined;
  const close = useClosePage();

  const enter = useEffectEvent((isCustomer: boolean) => {
    const feature = linkOptionsOf(page.name)?.enter;
    const enterBy = (isAwaited: () => boolean) =>
      enterFeature(async () => feature?.(page.name as RouteName, isAwaited));
    if (!isCustomer) {
      Navigation.pop();
      openLogin(() => (feature ? void enterBy(() => true) : Navigation.push(page)));
    } else if (feature) void enterBy(Navigation.watchTop()).then(close);
    else Navigation.replace(page);
  });
  useEffect(() => {
    if (isLogged === undefined || !(isLogged || isLoginKnown)) return;
    return Navigation.whenReady(() => enter(isLogged));
  }, [isLogged, isLoginKnown]);
  return <LoadingView />;
}
