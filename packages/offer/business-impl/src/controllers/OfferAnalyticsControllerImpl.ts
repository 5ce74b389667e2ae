/*
 * Translates what happens on the offer screens into analytics events. The click methods go through
 * `click`, which fills in the fields they share, and screen views, lists and selections go
 * straight to `send`, where everything reaches `logEvent`. It holds no state, and the event names
 * and labels are plain strings that reports may depend on, so a changed spelling makes a different
 * event.
 */
import type { Analytics } from '@zq-bc/ports';
import type { Offer, OfferAnalyticsController, OfferSection } from '../../contracts';

/**
 * A title "Fraldas" with the label "20%" gives "Fraldas/Desconto de 20%".
 */
const discountOf = ({ title, savingPercentage }: Offer) => `${title}/Desconto de ${savingPercentage.label}`;

export class OfferAnalyticsControllerImpl implements OfferAnalyticsController {
  constructor(private readonly analytics: Analytics) {}

  onAcceptLgpd(): void {
    this.click('aceito_lgpd_ofertas', '/sugestoes_pra_voce', 'aceito_lgpd_ofertas', 'lgpd');
  }

  onLoginNotUserLogged(): void {
    this.click('ofertas_login', '/ofertas_nao_logado', 'cadastrar_ou_entrar');
  }

  onViewScreen(): void {
    this.send('screenView', { screenName: '/ofertas_personalizadas' });
  }

  onViewNotUserLogged(): void {
    this.send('screenView', { screenName: '/ofertas_nao_logado' });
  }

  onActiveOfferNotUserLogged(): void {
    this.click('Interaction', '/ofertas_em_destaque', 'ativar_oferta');
  }

  onChangeTab({ label, offers }: OfferSection): void {
    const promotions = offers.map((offer, place) => {
      // The tab's label goes in front, as in "super_ofertas/Fraldas/Desconto de 20%". The slot
      // below counts from 0, so the third offer has slot 2.
      const coupon = `${label}/${discountOf(offer)}`;
      return {
        item_id: offer.code,
        item_name: offer.title,
        creative_name: coupon,
        creative_slot: place,
        coupon,
      };
    });
    this.send('view_item_list', { screenName: `/ofertas/${label}`, promotions });
  }

  activateOffer(screenName: string): void {
    this.click('ativar_oferta', screenName, 'ativar_oferta');
  }

  showActivatedOffers(): void {
    this.click('ofertas_ativas', '/ofertas', 'ofertas_ativas');
  }

  showProducts(screenName: string): void {
    this.click('ver_produtos', screenName, 'ver_produtos');
  }

  selectContent(screenName: string, { code, title, savingPercentage }: Offer): void {
    // The screen stands between title and discount here, so `discountOf` does not fit.
    const coupon = `${title}/${screenName}/Desconto de ${savingPercentage.label}`;
    this.send('select_content', {
      screenName,
      promotions: [{ item_id: code, item_name: title, creative_slot: 1, coupon }],
      content_type: 'ZIVO',
      item_id: code,
    });
  }

  onViewActivatedOffers(offers?: readonly Offer[]): void {
    // Without a list the event is still sent, with `promotions` undefined.
    const promotions = offers?.map((offer, place) => {
      return {
        item_id: offer.code,
        item_name: offer.title,
        creative_slot: place,
        coupon: discountOf(offer),
      };
    });
    this.send('view_item_list', { screenName: '/ofertas_ativas', promotions });
  }

  private click(name: string, screenName: string, eventLabel: string, eventCategory = 'oferta'): void {
    this.send(name, { screenName, eventCategory, eventAction: 'clicou', eventLabel });
  }

  private send(name: string, params: Record<string, unknown>): void {
    // Not awaited: the methods above return at once, and their callers learn nothing of the
    // outcome.
    void this.analytics.logEvent(name, params);
  }
}
