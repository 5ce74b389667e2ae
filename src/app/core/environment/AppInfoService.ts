import { appVersion, bundleId } from '~/platform/device';
import { Container } from '../container';
import { CALMIQUOR_APP_ID, CALMITOV_APP_ID } from '../texts/storeIds';
import { APP_THEME, ThemeFlavor } from '../theme';

export class AppInfoService {
  /** The running brand's member. */
  static select<T>({ calmiquor, calmitov }: { calmiquor: T; calmitov: T }): T {
    return Container.get(APP_THEME).theme === ThemeFlavor.CALMIQUOR ? calmiquor : calmitov;
  }

  /** The version without what follows its hyphen: 4.20.1-rc2 gives 4.20.1. */
  static getVersion(): string {
    return appVersion.replace(/-.*/s, '');
  }

  static getId(): string {
    return AppInfoService.select({ calmiquor: CALMIQUOR_APP_ID, calmitov: CALMITOV_APP_ID });
  }

  static getBundleId(): string {
    return bundleId;
  }
}
