import type { BannerNavigation } from '@zq-bc-loyalty/business-impl/contracts';
import { Navigation } from '~/app/core/navigation';

export class BannerNavigationImpl implements BannerNavigation {
  navigateToBanner(route: string): void {
    Navigation.navigate({ name: route });
  }
}
