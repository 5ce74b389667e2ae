import { Platform } from 'react-native';
import { Container } from '~/app/core/container';
import { AppInfoService, type AppUpdateInfo, AppUpdateService } from '~/app/core/environment';
import { StateContainer } from '~/app/core/StateContainer';

/** Compares dot-separated versions part by part. A part that isn't a whole number counts as 0. */
function isOlder(version: string, than: string): boolean {
  const [own, other] = [version, than].map(text =>
    text.split('.').map(part => Number.parseInt(part, 10) || 0),
  );
  for (let index = 0; index < Math.max(own?.length ?? 0, other?.length ?? 0); index++) {
    const difference = (own?.[index] ?? 0) - (other?.[index] ?? 0);
    if (difference !== 0) return difference < 0;
  }
  return false;
}

/** Whether this version of the app must or should be replaced by a newer one. */
export class AppUpdateProvider extends StateContainer<{
  forceUpdate: boolean;
  updateAlert: boolean;
  storeLink: string;
}> {
  state = { forceUpdate: false, updateAlert: false, storeLink: '' };
  readonly appUpdateListener = Container.get(AppUpdateService).onAppUpdateChange(info =>
    this.handleAppUpdateChanges(info),
  );

  handleAppUpdateChanges({ minVersion, latestVersion, androidStoreLink, iosStoreLink }: AppUpdateInfo): void {
    const version = AppInfoService.getVersion();
    this.setState({
      forceUpdate: minVersion !== null && isOlder(version, minVersion),
      updateAlert: latestVersion !== null && isOlder(version, latestVersion),
      storeLink: (Platform.OS === 'android' ? androidStoreLink : iosStoreLink) ?? '',
    });
  }
}
