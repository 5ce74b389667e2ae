import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { removeAccents } from '~/app/core/format';
import type { FormattedZivoSection, Zivo } from '../state/offerSections';

const send = (name: string, params?: object) => Container.get(AnalyticsService).sendEvent(name, params);

/** Where an offer stands, such as "/ofertas/pra_voce". */
export const pathOf = ({ screenName = '' }: Zivo) => `/ofertas${removeAccents(screenName)}`;

/** What an offer's card tells analytics. */
export const offerEvents = {
  selected(zivo: Zivo, section?: FormattedZivoSection): void {
    const { code, description, savingPercentage, screenName = '' } = zivo;
    const all = section?.data.flatMap(({ items }) => items) ?? [];
    const promotion = {
      item_id: code,
      item_name: description,
      creative_slot: all.findIndex(other => other.code === code),
      coupon: `${screenName}/${description ?? ''}/Descontos de até ${savingPercentage?.label ?? ''}`,
    };
    send('select_content', { screenName: pathOf(zivo), promotions: [promotion], content_type: 'ZIVO' });
  },

  activating({ code, type, typeDescription }: Zivo): void {
    if (type === 'GASTE_E_GANHE_VALOR') send('activate_bonus');
    send(ANALYTICS_STRINGS.ZIVO.ACTIVATE_CLICK, { code, title: typeDescription });
  },

  productsSeen(zivo: Zivo): void {
    send('ver_produtos', {
      screenName: pathOf(zivo),
      eventCategory: 'oferta',
      eventAction: 'clicou',
      eventLabel: 'ver_produtos',
    });
  },

  allProductsSeen: () => send(ANALYTICS_STRINGS.ZIVO.SEE_ALL_PRODUCTS_CLICK),
};
