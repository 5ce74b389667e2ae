import type { Analytics, Logger } from '@zq-bc/ports';

/** Tells of clicks on coupons. A failure to do so is nobody's concern but the log's. */
export class CouponEvents {
  constructor(
    private readonly analytics: Analytics,
    private readonly logger: Logger,
  ) {}

  protected send(name: string, screenName: string, eventCategory: string, eventLabel: string): void {
    const event = { screenName, eventCategory, eventAction: 'clicou', eventLabel };
    void this.log(name, event);
  }

  private async log(name: string, event: Record<string, string>): Promise<void> {
    try {
      await this.analytics.logEvent(name, event);
    } catch (error) {
      this.logger.error('', error);
    }
  }
}
