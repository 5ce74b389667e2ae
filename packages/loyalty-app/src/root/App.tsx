import type { AnalyticsKit, RemoteConfigKit } from '../core/hostKits';
import { isStandAlone } from '../core/settings';
import type { HostParams } from '../providers/ParamsProvider';
import { EmbeddedApp } from './EmbeddedApp';
import { OwnApp } from './OwnApp';

export interface AppProps extends Omit<Partial<HostParams>, 'member' | 'analytics' | 'remoteConfig'> {
  /** The member's CPF, eleven digits. */
  memberNumber?: string;
  setUserPropertyZQFunction?: HostParams['userPropertyZQFunction'];
  setLogPurchaseZQFunction?: HostParams['logPurchaseZQFunction'];
  /** Both give the vendor's kit, always the same one. */
  analytics?: () => AnalyticsKit;
  remoteConfig?: () => RemoteConfigKit;
}

/** The programme's app inside a shop's page, or as an app of its own. That one stands in an `AppProvider`. */
export const App = (props: AppProps) => (isStandAlone() ? <OwnApp {...props} /> : <EmbeddedApp {...props} />);
