import type { Analytics, Navigator } from '@zq-bc/ports';
import type { HelpController, HelpItem, HelpPage, HelpRepository } from '../../contracts';

export class HelpControllerImpl implements HelpController {
  constructor(
    private readonly repository: HelpRepository,
    private readonly navigator: Navigator,
    private readonly analytics: Analytics,
  ) {}

  async getItems(): Promise<HelpItem[]> {
    try {
      return await this.repository.getItems();
    } catch (error) {
      console.log('HelpController.getItems', error);
      throw error;
    }
  }

  getPage(page: string): HelpPage | undefined {
    return this.repository.getPage(page);
  }

  navigateToHelpWebView(item: HelpItem): void {
    void this.sendEvent('NavigateHelpWebView', {
      eventCategory: 'help',
      eventAction: 'clicou',
      eventLabel: item.analyticsEvent,
      screenName: `/perfil_configuracoes/ajuda/${item.analyticsEvent}`,
    });
    this.navigator.navigate('help/help-webview', item);
  }

  navigateToHelpPrivacyPolicy(): void {
    this.navigator.navigate('help/help-privacy-policy');
  }

  async sendEvent(name: string, params?: Record<string, unknown>): Promise<void> {
    await this.analytics.logEvent(name, params);
  }
}
