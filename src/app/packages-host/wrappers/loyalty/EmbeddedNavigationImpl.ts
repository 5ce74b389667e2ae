import type { RouteName } from '@zq-bc/ports';
import type { EmbeddedNavigation } from '@zq-bc-loyalty/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';

/** Opens the loyalty programme's own app. Until that is there, the programme's page in the shop stands in for it. */
export class EmbeddedNavigationImpl implements EmbeddedNavigation {
  isThere(): boolean {
    return Navigation.knows('EmbeddedZolt');
  }

  navigateToZoltEmbedded(steps?: readonly RouteName[]): void {
    const page = this.isThere() ? 'EmbeddedZolt' : 'HomePageZolt';
    if (steps) Navigation.endFlow(steps, page);
    else Navigation.navigate(page);
  }
}
