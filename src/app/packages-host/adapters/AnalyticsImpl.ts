import type { Analytics } from '@zq-bc/ports';
import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

export class AnalyticsImpl implements Analytics {
  private readonly analytics = Container.get(AnalyticsService);

  async logEvent(name: string, params: Record<string, unknown> = {}): Promise<void> {
    this.analytics.sendEvent(name, params);
  }
}
