import { ANALYTICS_STRINGS, PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

const { DETAIL, LIST, MAP, OPEN_SCREEN, ROUTE_CLICK } = ANALYTICS_STRINGS.MORE.STORES;
const screenName = '/perfil_configuracoes/lojas';

/** What analytics hears of the store locator. */
export const storeEvents = {
  pageOpened(): void {
    sendEvent(OPEN_SCREEN);
    sendEvent('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  /** The services count the list under the map's name, and the map under the page's. */
  listShown: () => sendEvent(MAP.OPEN_SCREEN),
  mapShown: () => sendEvent(OPEN_SCREEN),
  areaSearched: () => sendEvent(MAP.REFRESH_CLICK),
  detailOpened: () => sendEvent(DETAIL.OPEN_SCREEN),
  routeAsked(): void {
    const click = { eventCategory: 'loja', eventAction: 'clicou', eventLabel: 'tracar_rota' };
    sendEvent('tracar_rota', { screenName, ...click }, PriorityLevelEvent.LEVEL_5);
    sendEvent(ROUTE_CLICK);
  },
  flyerAsked: () => sendEvent(LIST.CLICK_TABLOID),
  called: () => sendEvent(DETAIL.CLICK_PHONE),
  written: () => sendEvent(LIST.CLICK_WHATSAPP),
  /** The customer has closed a message whose event has this name. */
  messageClosed: (name: string) => sendEvent(name),
};
