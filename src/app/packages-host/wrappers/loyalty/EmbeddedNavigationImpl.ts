import type { RouteName } from '@zq-bc/ports';
import type { EmbeddedNavigation } from '@zq-bc-loyalty/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';

/** Opens the loyalty programme's own app. */
export class EmbeddedNavigationImpl implements EmbeddedNavigation {
  navigateToZoltEmbedded(steps?: readonly RouteName[]): void {
    if (steps) Navigation.endFlow(steps, 'EmbeddedZolt');
    else Navigation.navigate('EmbeddedZolt');
  }
}
