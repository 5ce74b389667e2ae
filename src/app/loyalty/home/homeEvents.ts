import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { Accelerator } from './accelerators';
import { monthLabel } from './missions';

const screenName = '/zolt/seus_pontos';
const listScreenName = `/zolt/${ANALYTICS_STRINGS.ZOLT.HOME_ZOLT.YOUR_POINTS}`;
const { LEVEL_ZOLT } = PriorityLevelEvent;

function send(name: string, values: object, level?: PriorityLevelEvent): void {
  Container.get(AnalyticsService).sendEvent(name, values, level);
}

const clicked = (eventCategory: string, eventLabel: string) => ({
  screenName,
  eventCategory,
  eventAction: 'clicou',
  eventLabel,
});

const toPromotion = ({ id, title }: Accelerator, position: number) => ({
  item_id: id,
  item_name: title,
  creative_name: 'zolt-home-carroussel-products',
  position,
});

/** What the programme's page tells analytics. */
export const homeEvents = {
  pageViewed: () => send('screenView', { screenName }, LEVEL_ZOLT),

  pointsExchanged: () => send('acessar_catalogo_zolt', clicked('pontos_zolt', 'trocar_pontos'), LEVEL_ZOLT),
  registrationFinished: () =>
    send('finalizar_cadastro_zolt', clicked('zolt', 'finalize_seu_cadastro'), LEVEL_ZOLT),
  catalogueOpened: () => send('ver_catalogo_zolt', clicked('ponto_zolt', 'ver_catalogo'), LEVEL_ZOLT),
  sheetOpened: (name: string, tag: string) => send(name, clicked('sobre_zolt', tag), LEVEL_ZOLT),
  informationOpened: (name: string, label: string) => send(name, clicked('mais_informacoes', label)),

  missionsStarted: () => sendMission(`iniciar_missoes_${monthLabel()}`),
  /** `place` counts from 0. */
  missionConcluded: (place: number) => sendMission(concluded(place)),
  missionRead: (place: number) => send('interaction', clicked('missoes_zolt', concluded(place))),

  acceleratorsSeen: (accelerators: readonly Accelerator[]) =>
    send('view_item_list', { screenName: listScreenName, promotions: accelerators.map(toPromotion) }),
  acceleratorOpened: (accelerator: Accelerator, position: number) =>
    send('select_content', { screenName: listScreenName, promotions: [toPromotion(accelerator, position)] }),
};

const concluded = (place: number) => `concluida_${place + 1}_${monthLabel()}`;

function sendMission(eventLabel: string): void {
  send('interaction', { eventCategory: 'missoes_zolt', eventAction: 'clicou', eventLabel }, LEVEL_ZOLT);
}
