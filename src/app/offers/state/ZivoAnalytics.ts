import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { formatEventLabelName } from '~/app/core/format';
import type { FormattedZivoSection } from './offerSections';

const { ZIVO } = ANALYTICS_STRINGS;
const click = { eventCategory: 'oferta', eventAction: 'clicou' };

/** What analytics learns about the offers. */
export class ZivoAnalytics {
  private readonly analytics = Container.get(AnalyticsService);

  handleOnViewNotUserLogged(): void {
    this.analytics.sendEvent('screenView', { screenName: ZIVO.NOT_LOGGED }, PriorityLevelEvent.LEVEL_3);
  }

  handleOpenScreenAnalytics(): void {
    this.analytics.sendEvent(ZIVO.OPEN_SCREEN);
  }

  handleOnLoginAnalytics(): void {
    const press = {
      screenName: '/ofertas_nao_logado',
      eventCategory: 'ofertas',
      eventAction: 'clicou',
      eventLabel: 'cadastrar_ou_entrar',
    };
    this.analytics.sendEvent('ofertas_login', press, PriorityLevelEvent.LEVEL_4);
  }

  handleNotUserLogged(): void {
    this.sendGuestTap('cadastrar_ou_entrar');
  }

  handleActiveZivoNotUserLogged(): void {
    this.sendGuestTap('ativar_oferta');
  }

  /** `title` is the section's. */
  handleActivateSuccessAnalytics(title: string): void {
    const screenName = `/ofertas/${formatEventLabelName(title)}`;
    const press = { screenName, ...click, eventLabel: 'ativar_oferta' };
    this.analytics.sendEvent('ativar_oferta', press, PriorityLevelEvent.LEVEL_1);
  }

  handleTabHomeOffer(): void {
    const press = {
      screenName: '/home',
      eventCategory: 'zivo',
      eventAction: 'clicou',
      eventLabel: 'ofertas_rodape',
    };
    this.analytics.sendEvent('clique_rodape', press, PriorityLevelEvent.LEVEL_5);
  }

  handleOnChangeTabAnalytics({ currentSection }: { currentSection?: FormattedZivoSection }): void {
    if (!currentSection) return;
    const label = formatEventLabelName(currentSection.title);
    const screenName = `/ofertas/${label}`;
    this.analytics.sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_1);

    const promotions = currentSection.data
      .flatMap(({ items }) => items)
      .map(({ code, description, savingPercentage }, creative_slot) => {
        const text = `${label}/${description ?? ''}/Desconto de ${savingPercentage?.label ?? ''}`;
        return { item_id: code, item_name: description, creative_name: text, creative_slot, coupon: text };
      });
    if (promotions.length === 0) return;
    this.analytics.sendEvent('view_item_list', { screenName, promotions }, PriorityLevelEvent.LEVEL_5);
  }

  private sendGuestTap(eventLabel: string): void {
    this.analytics.sendEvent('Interaction', { screenName: 'ofertas_em_destaque', ...click, eventLabel });
  }
}
