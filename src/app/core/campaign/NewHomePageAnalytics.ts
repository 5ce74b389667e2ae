import { AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

interface CampaignRecord {
  screenName: string;
  promotions: {
    item_id?: string;
    item_name: string;
    creative_name?: string;
    creative_slot: string;
  }[];
}

/** What analytics learns of the campaigns that come over the home page. */
export class NewHomePageAnalytics {
  private readonly analytics = Container.get(AnalyticsService);

  /** The customer goes on from the invitation to the consents. */
  handleOpenModalLgpd(): void {
    const press = { eventCategory: 'lgpd', eventAction: 'clicou', eventLabel: 'modal_lgpd' };
    this.analytics.sendEvent('interaction', { screenName: '/home', ...press });
  }

  /** The customer goes on from the loyalty programme's card to their points. */
  handleToZoltHome(): void {
    const press = { eventCategory: 'fidelizacao', eventAction: 'clicou', eventLabel: 'acessar_area_zolt' };
    this.analytics.sendEvent('home_acessar_zolt', { screenName: '/home', ...press });
  }

  handleViewItemModalMcp(record: CampaignRecord): void {
    this.analytics.sendEvent('view_item_list', record, PriorityLevelEvent.LEVEL_5);
  }

  handleSelectContentModalMcp(record: CampaignRecord): void {
    this.analytics.sendEvent('select_content', record, PriorityLevelEvent.LEVEL_5);
  }
}
