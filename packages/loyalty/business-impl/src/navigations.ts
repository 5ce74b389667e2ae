import type { Logger } from '@zq-bc/ports';
import type { AcceleratorsNavigation, BannerNavigation, EmbeddedNavigation } from '../contracts';

// These only say where the customer wanted to go.

/** The app puts its own in place of this (`src/app/packages-host/wrappers/loyalty`). */
export class EmbeddedNavigationImpl implements EmbeddedNavigation {
  constructor(private readonly logger: Logger) {}

  navigateToZoltEmbedded(): void {
    this.logger.log('EmbeddedNavigation');
  }
}

/** The app puts its own in place of this (`src/app/packages-host/wrappers/loyalty`). */
export class AcceleratorsNavigationImpl implements AcceleratorsNavigation {
  constructor(private readonly logger: Logger) {}

  navigateToAccelerators(): void {
    this.logger.log('AcceleratorsNavigation');
  }
}

/** The app puts its own in place of this (`src/app/packages-host/wrappers/loyalty`). */
export class BannerNavigationImpl implements BannerNavigation {
  constructor(private readonly logger: Logger) {}

  navigateToBanner(route: string): void {
    this.logger.log(`BannerNavigation ${route}`);
  }
}
