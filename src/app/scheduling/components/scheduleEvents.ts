import { PriorityLevelEvent, sendEvent } from '~/app/core/analytics';
import { joinWords } from './normalizers';

interface ScheduleEvent {
  screenName: string;
  category: string;
  action?: string;
  label: string;
}

const send = (name: string, params: object) => sendEvent(name, params, PriorityLevelEvent.LEVEL_SCHEDULING);

/** How the room's events are made; each part of it has its own. */
export function sendScheduleEvent(name: string, event: ScheduleEvent): void {
  const { screenName, category, action = 'clicou', label } = event;
  send(name, { screenName, eventCategory: category, eventAction: action, eventLabel: label });
}

/** What analytics hears of every page that has to do with bookings. */
export const scheduleEvents = {
  screenShown: (screenName: string) => send('screenView', { screenName }),

  /** `event` says with which back button. */
  stepLeft: (event: string, screenName: string) =>
    sendScheduleEvent(event, { screenName, category: 'voltar_etapa', label: 'voltar' }),

  /** What a service is, or a term to read. */
  explanationShown: (type: string | undefined, title: string | undefined) =>
    scheduleEvents.screenShown(`/${type}/escolha_tipo/informacao_${joinWords(title)}`),
};
