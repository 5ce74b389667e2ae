import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { AppUpdateProvider } from './AppUpdateProvider';
import { FullPage } from './FullPage';
import { openStoreLink } from './openStoreLink';
import { useHold } from './useHold';

/** Covers an app that is too old to be used. */
export function ForceUpdatePage() {
  useHold(useContainer(AppUpdateProvider, state => state.forceUpdate));
  return (
    <FullPage>
      <Placeholder
        isPage
        type={Placeholder.Type.AppUpdate}
        onTap={() => openStoreLink(Container.get(AppUpdateProvider).state.storeLink)}
      />
    </FullPage>
  );
}
