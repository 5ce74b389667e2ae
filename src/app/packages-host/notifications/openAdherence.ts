import { packageService } from '@zq-bc/ports';
import { BoilerplateFlagProvider } from '~/app/core/BoilerplateFlagProvider';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { RemoteConfigService } from '~/app/core/remote-config';

/** Opens the adherence programme: the package's, when it is switched on, else the host's own. */
export function openAdherence(): void {
  const hasPackage =
    Container.get(RemoteConfigService).getBoolean('enable_micro_adherence') &&
    Container.get(BoilerplateFlagProvider).isEnabled;
  if (hasPackage) packageService('AdherenceController')?.navigate('more');
  else Navigation.push('HomeAdherence');
}
