import type { Logger } from '@zq-bc/ports';
import type { AcceleratorsNavigation, BannerNavigation, EmbeddedNavigation } from '../contracts';

// What the host puts in place of these leads on. Without one they only say where the customer wanted to go.

export class EmbeddedNavigationImpl implements EmbeddedNavigation {
  constructor(private readonly logger: Logger) {}

  navigateToZoltEmbedded(): void {
    this.logger.log('EmbeddedNavigation');
  }
}

export class AcceleratorsNavigationImpl implements AcceleratorsNavigation {
  constructor(private readonly logger: Logger) {}

  navigateToAccelerators(): void {
    this.logger.log('AcceleratorsNavigation');
  }
}

export class BannerNavigationImpl implements BannerNavigation {
  constructor(private readonly logger: Logger) {}

  navigateToBanner(route: string): void {
    this.logger.log(`BannerNavigation ${route}`);
  }
}
