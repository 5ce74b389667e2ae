import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { Address } from '~/app/core/session';

const { ADD_CLICK, DETAIL, ITEM_CLICK, OPEN_SCREEN } = ANALYTICS_STRINGS.MORE.ADDRESSES;
const known = ANALYTICS_STRINGS.DUPLICATE_ADDRESS_INFO;

const clicked = (eventLabel: string) => ({
  eventCategory: 'dado_usuario',
  eventAction: 'clicou',
  eventLabel,
});

/** What analytics hears of the customer's address book. */
export const addressEvents = {
  bookOpened(): void {
    sendEvent(OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/enderecos';
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  counted(count: number): void {
    const { ADDRESS_COUNT } = ANALYTICS_STRINGS.USER_PROPERTIES;
    Container.get(AnalyticsService).setUserProperty(ADDRESS_COUNT, String(count));
  },
  chosen: () => sendEvent(ITEM_CLICK),
  menuOpened: () => sendEvent('menu_editar_endereco', clicked('clicou_editar')),
  editChosen: () => sendEvent('editar_endereco', { screenName: 'checkout', ...clicked('clicou_editar') }),
  removalChosen: () => sendEvent('excluir_endereco', { screenName: 'checkout', ...clicked('clicou_editar') }),

  additionBegun: () => sendEvent(ADD_CLICK),
  postalCodeUnknown: () => sendEvent('nao_sei_cep'),
  /** The customer has an address with the new one's postal code, and decides what becomes of it. */
  knownOneUsed: () => sendEvent(known.USE_DUPLICATE_ADDRESS),
  knownOneKept: () => sendEvent(known.EXIT_WITHOUT_SAVING_ADDRESS),
  addedBesideKnownOne: () => sendEvent(known.REGISTER_NEW_ADDRESS),
  newFormOpened(): void {
    sendEvent(DETAIL.OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/novo_endereco';
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  /** Some flow may have needed it. */
  added(from?: string): void {
    const screenName = from ? '/checkout/novo_endereco' : '/perfil_configuracoes/novo_endereco';
    sendEvent('adicionar_endereco', { screenName, ...clicked('adicionar') });
  },

  formOpened: () => sendEvent(DETAIL.OPEN_SCREEN),
  changed(): void {
    sendEvent('editar_endereco_salvar', { screenName: 'editar_endereco_salvar_tela', ...clicked('salvar') });
  },
  /** Asked whether to leave the form without saving */
  stayed: () => sendEvent('editar_endereco_continuar'),
  left: () => sendEvent('editar_endereco_sem_salvar'),

  removedFromForm: () => sendEvent(DETAIL.REMOVE_CLICK),
  removed({ isDefault }: Pick<Address, 'isDefault'>, count: number): void {
    const name = isDefault ? 'excluir_endereco_principal' : 'address_remove_click';
    sendEvent(count === 1 ? 'excluir_endereco_unico' : name, clicked('clicou_excluir'));
  },
};
