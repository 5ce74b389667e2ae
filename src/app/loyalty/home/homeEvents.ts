/*
 * Gathers the analytics events of the programme's page in one object, so that screens call a
 * method and the names and labels stay here. Small builders make the shared parts: the fields of a
 * click, an accelerator as a promotion, and the label of a mission. The month in mission labels is
 * read when the event is sent. Some events carry the programme's priority level and others go
 * without one.
 */
import {
  ANALYTICS_STRINGS,
  AnalyticsService,
  PriorityLevelEvent,
  sendAttributionEvent,
  sendEvent,
} from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import type { Accelerator } from './accelerators';
import type { InformationSheet } from './informationSheets';
import { monthLabel } from './missions';
import type { Information } from './ZoltHomeMoreInfo';

const screenName = '/zolt/seus_pontos';
const listScreenName = `/zolt/${ANALYTICS_STRINGS.ZOLT.HOME_ZOLT.YOUR_POINTS}`;
const { LEVEL_ZOLT } = PriorityLevelEvent;

/**
 * The fields common to clicks on this page. Category and label are all that vary.
 */
const clicked = (eventCategory: string, eventLabel: string) => ({
  screenName,
  eventCategory,
  eventAction: 'clicou',
  eventLabel,
});

/**
 * Used for both the list and the selection, so that an accelerator is described alike in the two.
 * `position` counts from 0.
 */
const toPromotion = ({ id, title }: Accelerator, position: number) => ({
  item_id: id,
  item_name: title,
  creative_name: 'zolt-home-carroussel-products',
  position,
});

/**
 * For each sheet, the event's name and then its label. The keys are the values of `about`, so a
 * new kind of sheet needs an entry here to compile.
 */
const sheetEvents = {
  programme: ['visualizar_modal_programa', 'o_programa'],
  points: ['visualizar_modal_zolt', 'o_que_e_zolt'],
  exchange: ['visualizar_modal_juntar_trocar', 'juntar_e_trocar'],
} as const;

/**
 * Name and label again, by the kind of row touched in the list of further information.
 */
const informationEvents = {
  faq: ['visualizar_perguntas_frequentes', 'faq'],
  contact: ['visualizar_fale_com_a_gente', 'contato'],
  regulation: ['visualizar_regulamento_do_programa', 'regulamento'],
} as const;

/** What the programme's page tells analytics. */
export const homeEvents = {
  pageViewed: () => sendEvent('screenView', { screenName }, LEVEL_ZOLT),
  pageSeenAgain: () => void sendAttributionEvent('af_zolt_ativo', {}),
  // Sets a property of the user, not an event.
  memberKnown: (isActive: boolean) =>
    Container.get(AnalyticsService).setUserProperty('cadastro_zolt', isActive ? 'ativo' : 'inativo'),

  pointsExchanged: () =>
    sendEvent('acessar_catalogo_zolt', clicked('pontos_zolt', 'trocar_pontos'), LEVEL_ZOLT),
  registrationFinished: () =>
    sendEvent('finalizar_cadastro_zolt', clicked('zolt', 'finalize_seu_cadastro'), LEVEL_ZOLT),
  catalogueOpened: () => sendEvent('ver_catalogo_zolt', clicked('ponto_zolt', 'ver_catalogo'), LEVEL_ZOLT),
  bannerPressed: () =>
    sendEvent('acessar_banner_zolt', {
      screenName: '/HomePageZolt',
      eventCategory: 'fidelizacao',
      eventAction: 'clicou',
      eventLabel: 'banner_area_zolt',
    }),
  sheetOpened(about: InformationSheet['about']): void {
    const [name, label] = sheetEvents[about];
    sendEvent(name, clicked('sobre_zolt', label), LEVEL_ZOLT);
  },
  informationOpened(kind: Information): void {
    const [name, label] = informationEvents[kind];
    sendEvent(name, clicked('mais_informacoes', label));
  },

  missionsStarted: () => sendMission(`iniciar_missoes_${monthLabel()}`),
  /** `place` counts from 0. */
  missionConcluded: (place: number) => sendMission(concluded(place)),
  missionRead: (place: number) => sendEvent('interaction', clicked('missoes_zolt', concluded(place))),

  // `map` passes the index as second argument, which becomes the promotion's position.
  acceleratorsSeen: (accelerators: readonly Accelerator[]) =>
    sendEvent('view_item_list', { screenName: listScreenName, promotions: accelerators.map(toPromotion) }),
  acceleratorOpened: (accelerator: Accelerator, position: number) =>
    sendEvent('select_content', {
      screenName: listScreenName,
      promotions: [toPromotion(accelerator, position)],
    }),
};

/**
 * Turns the place into a number from 1: in December 2026, place 0 gives "concluida_1_dez26". It is
 * declared after `homeEvents`, which works because it is first read when a method is called.
 */
const concluded = (place: number) => `concluida_${place + 1}_${monthLabel()}`;

/**
 * Unlike `clicked`, this sends no screen name.
 */
function sendMission(eventLabel: string): void {
  sendEvent('interaction', { eventCategory: 'missoes_zolt', eventAction: 'clicou', eventLabel }, LEVEL_ZOLT);
}
