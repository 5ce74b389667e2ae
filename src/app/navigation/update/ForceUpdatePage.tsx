import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { AppPageComponent } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { AppUpdateProvider } from './AppUpdateProvider';
import { FullPage } from './FullPage';
import { openStoreLink } from './openStoreLink';
import { useHold } from './useHold';

function UpdateNotice() {
  useHold(useContainer(AppUpdateProvider, state => state.forceUpdate));
  return (
    <FullPage>
      <Placeholder
        type={Placeholder.Type.AppUpdate}
        onTap={() => openStoreLink(Container.get(AppUpdateProvider).state.storeLink)}
      />
    </FullPage>
  );
}

/** Covers an app that is too old to be used. */
export class ForceUpdatePage extends AppPageComponent {
  override render() {
    return <UpdateNotice />;
  }
}
