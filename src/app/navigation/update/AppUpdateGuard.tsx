import { type ComponentType, useEffect } from 'react';
import { later } from '~/app/components/later';
import { Container } from '~/app/core/container';
import { Navigation, type Route } from '~/app/core/navigation';
import { NavigationGuard } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { AppUnavailableProvider } from './AppUnavailableProvider';
import { AppUpdateProvider } from './AppUpdateProvider';

const SoftUpdate = later(() => import('./SoftUpdate').then(module => module.SoftUpdate));

/** Opens a page as soon as the navigator is ready and brings it back whenever another one comes before it. */
function keepOnTop(page: Route): (() => void) | undefined {
  const open = () => {
    if (Navigation.ref?.isReady() && Navigation.ref.getCurrentRoute()?.name !== page.name) {
      Navigation.navigate(page);
    }
  };
  open();
  return Navigation.ref?.addListener('state', open);
}

function Guard({ guarded: Guarded }: { guarded: ComponentType }) {
  const { active, title, body, footer } = useContainer(AppUnavailableProvider, state => state);
  const { forceUpdate, updateAlert, storeLink } = useContainer(AppUpdateProvider, state => state);

  useEffect(() => {
    if (active) return keepOnTop({ name: 'AppUnavailablePage', params: { title, body, footer } });
    if (forceUpdate) return keepOnTop({ name: 'ForceUpdatePage', params: { storeLink } });
  }, [active, title, body, footer, forceUpdate, storeLink]);

  useEffect(() => () => Container.get(AppUpdateProvider).appUpdateListener(), []);

  if (active) return null;
  return (
    <>
      <Guarded />
      {updateAlert && !forceUpdate && <SoftUpdate storeLink={storeLink} />}
    </>
  );
}

/** Shows the app only while it is available and new enough. */
export const AppUpdateGuard = (guarded: ComponentType) =>
  class extends NavigationGuard {
    override render() {
      return <Guard guarded={guarded} />;
    }
  };
