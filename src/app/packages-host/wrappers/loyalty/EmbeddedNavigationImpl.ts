import type { EmbeddedNavigation } from '@zq-bc-loyalty/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';

/** Opens the loyalty programme's own app. */
export class EmbeddedNavigationImpl implements EmbeddedNavigation {
  navigateToZoltEmbedded(...[asker, steps]: Parameters<EmbeddedNavigation['navigateToZoltEmbedded']>): void {
    if (steps) Navigation.endFlow(asker, steps, 'EmbeddedZolt');
    else Navigation.navigate('EmbeddedZolt');
  }
}
