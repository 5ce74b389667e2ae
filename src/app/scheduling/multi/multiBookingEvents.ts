import { dateNormalized, normalizeForAnalytics, scheduleEvents } from '../components';
import { sendScheduleEvent } from '../components/scheduleEvents';
import type { ScheduleService } from '../state/records';

const serviceScreen = (type: string | null | undefined) => `/${type}/escolha_tipo`;

function atNumber(service: string, label: string): void {
  const screenName = `/${service}/qtd_agendamentos`;
  const event = { category: 'selecao_quantidade', action: 'selecionou', label };
  sendScheduleEvent('quantidade_agendamentos', { screenName, ...event });
}

/** What analytics hears of a booking for several people. Services go by their names as `normalizeForAnalytics` gives them. */
export const multiBookingEvents = {
  serviceStepShown: (type: string) => scheduleEvents.screenShown(serviceScreen(type)),
  /** Pressed, and once more on the way on. */
  serviceChosen(type: string | null | undefined, service: string): void {
    const event = { category: 'escolha_tipo', action: 'selecionou', label: `selecionar_${service}` };
    sendScheduleEvent('seleciona_servico', { screenName: serviceScreen(type), ...event });
  },
  serviceExplained({ name, type }: ScheduleService): void {
    const event = { category: 'informacao_tipo', label: normalizeForAnalytics(name) };
    sendScheduleEvent('informacao_servico', { screenName: serviceScreen(type), ...event });
  },

  numberChosen: (service: string, count: number) => atNumber(service, `selecionou_${count}`),
  numberConfirmed: (service: string, count: number) => atNumber(service, `seleciona_${count}`),

  /** Pressed, and once more on the way on. */
  dayChosen(service: string, date: string): void {
    const event = { category: 'selecao_data', label: dateNormalized(date) };
    sendScheduleEvent('selecao_periodo', { screenName: `/${service}/escolha_data`, ...event });
  },

  peopleConfirmed(service: string): void {
    const event = { category: 'selecao_dados', label: 'continuar' };
    sendScheduleEvent('confirmacao_dados', { screenName: `/${service}/dados_agendamento`, ...event });
  },

  leavingTried(step: string): void {
    const event = { category: 'tentativa_desistir', label: 'tentativa_desistir_agendamento' };
    sendScheduleEvent('tentativa_desistir_agendamento', {
      screenName: `/${step}/tentativa_desistir`,
      ...event,
    });
  },
  left(step: string): void {
    const event = { category: 'desistiu_agendamento', label: 'desistir_agendamento' };
    sendScheduleEvent('desistencia_agendamento', { screenName: `/${step}/desistir`, ...event });
  },
};
