import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { formatEventLabelName, removeAccents } from '~/app/core/format';
import { ZoltOneClickType } from '~/app/loyalty';
import type { FormattedZivoSection, Zivo } from './state/offerSections';

const { HOME, ZIVO } = ANALYTICS_STRINGS;
const click = { eventCategory: 'oferta', eventAction: 'clicou' };

const sendGuestTap = (eventLabel: string) =>
  sendEvent('Interaction', { screenName: 'ofertas_em_destaque', ...click, eventLabel });

function sendPicture(
  screenName: string | undefined,
  item_id: string | null | undefined,
  item_name: string | null | undefined,
  position: number,
): void {
  const creative = { creative_name: 'banner-carrossel-home', creative_slot: `slot-${position}` };
  sendEvent('select_content', { screenName, item_id, item_name, ...creative }, PriorityLevelEvent.LEVEL_4);
}

/** Where an offer stands, such as "/ofertas/pra_voce". */
export const pathOf = ({ screenName = '' }: Zivo) => `/ofertas${removeAccents(screenName)}`;

/** What analytics hears of the offers: on their page, in the list of those in force, and on the home page. */
export const offerEvents = {
  pageOpened: () => sendEvent(ZIVO.OPEN_SCREEN),

  pageOpenedByGuest: () =>
    sendEvent('screenView', { screenName: ZIVO.NOT_LOGGED }, PriorityLevelEvent.LEVEL_3),

  tabPressed(): void {
    const press = {
      screenName: '/home',
      eventCategory: 'zivo',
      eventAction: 'clicou',
      eventLabel: 'ofertas_rodape',
    };
    sendEvent('clique_rodape', press, PriorityLevelEvent.LEVEL_5);
  },

  sectionShown(section?: FormattedZivoSection): void {
    if (!section) return;
    const label = formatEventLabelName(section.title);
    const screenName = `/ofertas/${label}`;
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_1);

    const promotions = section.data
      .flatMap(({ items }) => items)
      .map(({ code, description, savingPercentage }, creative_slot) => {
        const text = `${label}/${description ?? ''}/Desconto de ${savingPercentage?.label ?? ''}`;
        return { item_id: code, item_name: description, creative_name: text, creative_slot, coupon: text };
      });
    if (promotions.length === 0) return;
    sendEvent('view_item_list', { screenName, promotions }, PriorityLevelEvent.LEVEL_5);
  },

  loginPressed(): void {
    const press = {
      screenName: '/ofertas_nao_logado',
      eventCategory: 'ofertas',
      eventAction: 'clicou',
      eventLabel: 'cadastrar_ou_entrar',
    };
    sendEvent('ofertas_login', press, PriorityLevelEvent.LEVEL_4);
  },

  /** On a card that shows offers to customers alone. */
  cardLoginPressed: () => sendGuestTap('cadastrar_ou_entrar'),

  activationPressedByGuest: () => sendGuestTap('ativar_oferta'),

  selected(zivo: Zivo, section?: FormattedZivoSection): void {
    const { code, description, savingPercentage, screenName = '' } = zivo;
    const all = section?.data.flatMap(({ items }) => items) ?? [];
    const promotion = {
      item_id: code,
      item_name: description,
      creative_slot: all.findIndex(other => other.code === code),
      coupon: `${screenName}/${description ?? ''}/Descontos de até ${savingPercentage?.label ?? ''}`,
    };
    sendEvent('select_content', { screenName: pathOf(zivo), promotions: [promotion], content_type: 'ZIVO' });
  },

  activating({ code, type, typeDescription }: Zivo): void {
    if (type === 'GASTE_E_GANHE_VALOR') sendEvent('activate_bonus');
    sendEvent(ZIVO.ACTIVATE_CLICK, { code, title: typeDescription });
  },

  activated(sectionTitle: string): void {
    const screenName = `/ofertas/${formatEventLabelName(sectionTitle)}`;
    const press = { screenName, ...click, eventLabel: 'ativar_oferta' };
    sendEvent('ativar_oferta', press, PriorityLevelEvent.LEVEL_1);
  },

  productsSeen: (zivo: Zivo) =>
    sendEvent('ver_produtos', { screenName: pathOf(zivo), ...click, eventLabel: 'ver_produtos' }),

  allProductsSeen: () => sendEvent(ZIVO.SEE_ALL_PRODUCTS_CLICK),

  activatedListPressed: () =>
    sendEvent('ofertas_ativas', { screenName: '/ofertas', ...click, eventLabel: 'ofertas_ativas' }),

  activatedListOpened: () => sendEvent(ZIVO.ACTIVATED_ZIVO_LIST.OPEN_SCREEN),

  /** From the offers into the loyalty programme; `joining` is how far a request to join has come, where that is shown. */
  programmePressed(hasOptedIn: boolean, joining?: ZoltOneClickType): void {
    let name = hasOptedIn ? 'zolt_zivo_cadastrar_pre' : 'zolt_zivo_cadastrar';
    if (joining === ZoltOneClickType.RECEIVED) name = 'zolt_oneClick_zivo_ver_status';
    if (joining === ZoltOneClickType.ERROR) name = 'zolt_oneClick_zivo_negado';
    sendEvent(name, {
      screenName: '/zivo',
      eventCategory: 'fidelizacao',
      eventAction: 'clicou',
      eventLabel: 'participar_programa',
    });
  },

  pointsFailed: () =>
    sendEvent('erroZolt_zivo', {
      screenName: 'ofertas',
      eventCategory: 'fidelizacao',
      eventAction: 'retorno API',
      eventLabel: 'erroZolt_zivo_ativo',
    }),

  pressedOnHome(code: string, productName: string, position: number): void {
    sendEvent(HOME.ZIVO.IMAGE_CLICK);
    sendPicture('/home', code, productName, position);
  },

  /** The picture on an offer's card; `position` is that of its row. */
  picturePressed({ screenName, code, productName, description }: Zivo, position: number): void {
    sendEvent(ZIVO.IMAGE_CLICK);
    sendPicture(screenName, code, productName || description, position);
  },
};
