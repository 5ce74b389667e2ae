import type { EmbeddedNavigation } from '@zq-bc-loyalty/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';

/** Opens the loyalty programme's own app. */
export class EmbeddedNavigationImpl implements EmbeddedNavigation {
  navigateToZoltEmbedded(): void {
    Navigation.navigate('EmbeddedZolt');
  }
}
