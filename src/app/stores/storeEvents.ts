import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const { DETAIL, LIST, MAP, OPEN_SCREEN, ROUTE_CLICK } = ANALYTICS_STRINGS.MORE.STORES;
const screenName = '/perfil_configuracoes/lojas';

const send: AnalyticsService['sendEvent'] = (...event) => Container.get(AnalyticsService).sendEvent(...event);

/** What analytics hears of the store locator. */
export const storeEvents = {
  pageOpened(): void {
    send(OPEN_SCREEN);
    send('screenView', { screenName }, PriorityLevelEvent.LEVEL_6);
  },
  /** The services count the list under the map's name, and the map under the page's. */
  listShown: () => send(MAP.OPEN_SCREEN),
  mapShown: () => send(OPEN_SCREEN),
  areaSearched: () => send(MAP.REFRESH_CLICK),
  detailOpened: () => send(DETAIL.OPEN_SCREEN),
  routeAsked(): void {
    const click = { eventCategory: 'loja', eventAction: 'clicou', eventLabel: 'tracar_rota' };
    send('tracar_rota', { screenName, ...click }, PriorityLevelEvent.LEVEL_5);
    send(ROUTE_CLICK);
  },
  flyerAsked: () => send(LIST.CLICK_TABLOID),
  called: () => send(DETAIL.CLICK_PHONE),
  written: () => send(LIST.CLICK_WHATSAPP),
  /** The customer has closed a message whose event has this name. */
  messageClosed: (name: string) => send(name),
};
