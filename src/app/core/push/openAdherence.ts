import { findPackageService } from '@zq-bc/ports';
import { toAdherence, toPage } from '../navigation';

/** Opens the adherence programme: the package's, when it is switched on, else the host's own. */
export async function openAdherence(): Promise<void> {
  await findPackageService('AdherenceController');
  toAdherence(programme => programme.navigate('more'), toPage('HomeAdherence'))?.();
}
