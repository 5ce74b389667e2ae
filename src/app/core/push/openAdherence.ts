import { findPackageService } from '@zq-bc/ports';
import { prefer, toPackage, toPage } from '../navigation';
import { isOn } from '../remote-config';

/** Opens the adherence programme: the package's, when it is switched on, else the host's own. */
export async function openAdherence(): Promise<void> {
  await findPackageService('AdherenceController');
  prefer(
    isOn('enable_micro_adherence'),
    toPackage('adherence/home-adherence', 'AdherenceController', programme => programme.navigate('more')),
    toPage('HomeAdherence'),
  )?.();
}
