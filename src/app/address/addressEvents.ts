import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { Address } from '~/app/core/session';

const { ADD_CLICK, DETAIL, ITEM_CLICK, OPEN_SCREEN } = ANALYTICS_STRINGS.MORE.ADDRESSES;
const known = ANALYTICS_STRINGS.DUPLICATE_ADDRESS_INFO;

const send: AnalyticsService['sendEvent'] = (...event) => Container.get(AnalyticsService).sendEvent(...event);

const clicked = (eventLabel: string) => ({
  eventCategory: 'dado_usuario',
  eventAction: 'clicou',
  eventLabel,
});

/** What analytics hears of the customer's address book. */
export const addressEvents = {
  bookOpened(): void {
    send(OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/enderecos';
    send('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  counted(count: number): void {
    const { ADDRESS_COUNT } = ANALYTICS_STRINGS.USER_PROPERTIES;
    Container.get(AnalyticsService).setUserProperty(ADDRESS_COUNT, String(count));
  },
  chosen: () => send(ITEM_CLICK),
  menuOpened: () => send('menu_editar_endereco', clicked('clicou_editar')),
  editChosen: () => send('editar_endereco', { screenName: 'checkout', ...clicked('clicou_editar') }),
  removalChosen: () => send('excluir_endereco', { screenName: 'checkout', ...clicked('clicou_editar') }),

  additionBegun: () => send(ADD_CLICK),
  postalCodeUnknown: () => send('nao_sei_cep'),
  /** The customer has an address with the new one's postal code, and decides what becomes of it. */
  knownOneUsed: () => send(known.USE_DUPLICATE_ADDRESS),
  knownOneKept: () => send(known.EXIT_WITHOUT_SAVING_ADDRESS),
  addedBesideKnownOne: () => send(known.REGISTER_NEW_ADDRESS),
  newFormOpened(): void {
    send(DETAIL.OPEN_SCREEN);
    const screenName = '/perfil_configuracoes/novo_endereco';
    send('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  /** Some flow may have needed it. */
  added(from?: string): void {
    const screenName = from ? '/checkout/novo_endereco' : '/perfil_configuracoes/novo_endereco';
    send('adicionar_endereco', { screenName, ...clicked('adicionar') });
  },

  formOpened: () => send(DETAIL.OPEN_SCREEN),
  changed(): void {
    send('editar_endereco_salvar', { screenName: 'editar_endereco_salvar_tela', ...clicked('salvar') });
  },
  /** Asked whether to leave the form without saving */
  stayed: () => send('editar_endereco_continuar'),
  left: () => send('editar_endereco_sem_salvar'),

  removedFromForm: () => send(DETAIL.REMOVE_CLICK),
  removed({ isDefault }: Pick<Address, 'isDefault'>, count: number): void {
    const name = isDefault ? 'excluir_endereco_principal' : 'address_remove_click';
    send(count === 1 ? 'excluir_endereco_unico' : name, clicked('clicou_excluir'));
  },
};
