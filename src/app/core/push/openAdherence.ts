import { findPackageService } from '@zq-bc/ports';
import { BoilerplateFlagProvider } from '../BoilerplateFlagProvider';
import { Container } from '../container';
import { Navigation } from '../navigation';
import { RemoteConfigService } from '../remote-config';

/** Opens the adherence programme: the package's, when it is switched on, else the host's own. */
export async function openAdherence(): Promise<void> {
  const hasPackage =
    Container.get(RemoteConfigService).getBoolean('enable_micro_adherence') &&
    Container.get(BoilerplateFlagProvider).isEnabled;
  const programme = hasPackage && (await findPackageService('AdherenceController'));
  if (programme) programme.navigate('more');
  else Navigation.push('HomeAdherence');
}
