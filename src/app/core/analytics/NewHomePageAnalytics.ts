import { Container } from '../container';
import { AnalyticsService } from './AnalyticsService';
import { PriorityLevelEvent } from './priorityLevelEvent';

interface CampaignRecord {
  screenName: string;
  promotions: {
    item_id?: string;
    item_name: string;
    creative_name?: string;
    creative_slot: string;
  }[];
}

const categoryTap = (eventLabel?: string) => ({
  eventCategory: 'categorias',
  eventAction: 'clicou',
  ...(eventLabel && { eventLabel }),
});

/** What analytics learns of the home page's own taps, and of the campaigns that come over it. */
export class NewHomePageAnalytics {
  private readonly analytics = Container.get(AnalyticsService);

  sendScreenViewAnalytics(screenName: string, level?: PriorityLevelEvent): void {
    this.analytics.sendEvent('screenView', { screenName }, level);
  }

  /** A tap on a category of the home page. */
  handleRvCategory(category_id: number, label: string): void {
    this.analytics.sendEvent('home_categoria', { ...categoryTap(label), screenName: '/home', category_id });
  }

  handleCategoryBlackFriday(screenName: string): void {
    this.analytics.sendEvent('categoria_black_friday', { ...categoryTap('black_friday'), screenName });
  }

  handleAnalyticsCategoryFrequentlyBuy(): void {
    this.analytics.sendEvent('categoria_minha_farmacia', categoryTap());
  }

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
