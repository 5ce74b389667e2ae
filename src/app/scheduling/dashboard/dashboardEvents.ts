import { nameNormalized, scheduleEvents } from '../components';
import { sendScheduleEvent } from '../components/scheduleEvents';
import type { OfferedType } from './parseDataToScheduleCard';

export type DashboardTab = 'agendados' | 'anteriores';

export const dashboardScreen = (tab: DashboardTab) => `/central_agendamento/${tab}`;

const slugs: Record<OfferedType, string> = {
  vacine: 'vacinas',
  covid_test: 'covid',
  rapid_test: 'testeslaboratoriais',
  service: 'servicosfarmaceuticos',
  combo: 'pacotes',
};

/** What analytics hears of the customer among their bookings. `screenName` is the tab's. */
export const dashboardEvents = {
  tabChosen(tab: DashboardTab): void {
    const name = `selecao_${tab}`;
    sendScheduleEvent(name, { screenName: dashboardScreen(tab), category: name, label: tab });
  },

  bookingBegun(type: OfferedType, screenName: string): void {
    const label = `agendar_${slugs[type]}`;
    sendScheduleEvent(label, { screenName, category: 'agendamento_servico', label });
  },

  cancellationWanted(screenName: string): void {
    const event = { category: 'agendamento_servico', label: 'cancelar' };
    sendScheduleEvent('cancelar_agendamento', { screenName, ...event });
  },
  cancellationWantedInDetails(tabScreen: string): void {
    const label = 'cancelar_agendamento';
    const screenName = `${tabScreen}/detalhes_agendamento`;
    sendScheduleEvent('detalhes_cancelar_agendamento', { screenName, category: label, label });
  },
  cancellationConfirmed(screenName: string): void {
    const event = { category: 'cancelar_agendamento', label: 'confirmar' };
    sendScheduleEvent('confirmar_cancelamento_agendamento', { screenName, ...event });
  },

  questionOpened: (title: string) =>
    scheduleEvents.screenShown(`/central_agendamento/informacao_${nameNormalized(title)}`),
};
