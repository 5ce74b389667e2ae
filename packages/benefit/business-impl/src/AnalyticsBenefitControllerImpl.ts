import type { Analytics } from '@zq-bc/ports';
import type { AnalyticsBenefitController } from '../contracts';

const eventCategory = 'benvira';

export class AnalyticsBenefitControllerImpl implements AnalyticsBenefitController {
  constructor(private readonly analytics: Analytics) {}

  tellClick(screenName: string, eventLabel: string): void {
    const params = { eventCategory, eventAction: 'clicou', eventLabel, screenName };
    void this.analytics.logEvent('Interaction', params);
  }

  tellView(screenName: string, eventAction: string, eventLabel = ''): void {
    const params = { eventCategory, eventAction, eventLabel, screenName };
    void this.analytics.logEvent('NonInteraction', params);
  }

  tellToggle(screenName: string, isActive: boolean, companyName: string | null): void {
    this.tellClick(screenName, `${isActive ? 'desativar' : 'ativar'}_${this.toLabel(companyName)}`);
  }

  sendEvent(eventAction: string, eventLabel: string): void {
    void this.analytics.logEvent('Interaction', { eventCategory, eventAction, eventLabel });
  }

  toLabel(name: string | null): string {
    return (name ?? '').replaceAll(' ', '_').toLowerCase();
  }
}
