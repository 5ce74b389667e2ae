/*
 * Builds the analytics events for a single person's booking and sends them. One table maps each
 * step to its screen name and, for some steps, to the event for going back. The other table has a
 * function for each thing the customer does or sees, and it reuses the step's entry so that an
 * event carries the name of the screen it came from. Nothing is kept between calls: callers pass
 * the service type each time, and it becomes the first segment of the screen name.
 */
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import {
  dateNormalized,
  hourNormalized,
  nameNormalized,
  type StepVisit,
  scheduleEvents,
} from '../components';
import { sendScheduleEvent } from '../components/scheduleEvents';

const { REGISTER } = ANALYTICS_STRINGS.SCHEDULE;

/**
 * Ends both the screen name of the terms and the label for choosing a person, so changing a word
 * here changes both.
 */
const whose = (forMe: boolean) => (forMe ? 'pessoal' : 'terceiros');

/** The steps of a booking for one person, as analytics knows them. `type` is the kind of service. */
export const singleBookingSteps = {
  service: (type: string): StepVisit => ({
    screenName: `/${type}/escolha_tipo`,
    // A function, as the event name depends on whether the hardware key was used, which is known
    // only when the customer goes back.
    backEvent: isHardwareBack => REGISTER(isHardwareBack, type).STEP_1.EVENT_NAME,
  }),
  store: (type: string): StepVisit => ({
    screenName: `/${type}/escolha_loja_localizacao`,
    backEvent: isHardwareBack => REGISTER(isHardwareBack, type).STEP_2.EVENT_NAME,
  }),
  day: (type: string): StepVisit => ({
    screenName: `/${type}/escolha_data_hora`,
    backEvent: isHardwareBack => REGISTER(isHardwareBack, type).STEP_3.EVENT_NAME,
  }),
  // Unlike the three steps before it, this one has its back event a level deeper, under `MODAL`.
  person: (type: string): StepVisit => ({
    screenName: `/${type}/escolha_tipo_agendamento`,
    backEvent: isHardwareBack => REGISTER(isHardwareBack, type).STEP_4.MODAL.EVENT_NAME,
  }),
  // Extends the path of the person step. With 'vacina' and no second argument it gives
  // '/vacina/escolha_tipo_agendamento/terceiros'. There is no back event in this entry.
  terms: (type: string, forMe = false): StepVisit => ({
    screenName: `/${type}/escolha_tipo_agendamento/${whose(forMe)}`,
  }),
  booked: (type: string): StepVisit => ({ screenName: `/${type}/confirmacao_agendamento` }),
};

const { service, store, day, person, terms, booked } = singleBookingSteps;

/**
 * Shared by everything that happens on the day step, so that those events differ only in name and
 * label.
 */
const atDay = (type: string, name: string, label: string) =>
  sendScheduleEvent(name, { ...day(type), category: 'selecao_data_hora', label });

/** What analytics hears of a booking for one person. */
export const singleBookingEvents = {
  serviceStepShown: (type: string) => scheduleEvents.screenShown(service(type).screenName),
  serviceChosen(type: string, name: string): void {
    const label = nameNormalized(name);
    // Spread after the step, so its keys would win if both had the same one.
    const event = { category: 'escolha_tipo', action: 'selecionou', label: `selecionar_${label}` };
    // The event name starts with 'seleciona_' but the label with 'selecionar_', so one can't stand
    // in for the other.
    sendScheduleEvent(`seleciona_${label}`, { ...service(type), ...event });
  },
  /** The customer hears that the service isn't offered everywhere. */
  serviceRestricted(type: string, name: string): void {
    const label = `teste_${nameNormalized(name)}_indisponivel`;
    const event = { category: 'selecao_tipo', action: 'visualizou', label };
    sendScheduleEvent('escolha_tipo_popup', { ...service(type), ...event });
  },
  serviceExplained(type: string, name: string): void {
    const label = nameNormalized(name);
    sendScheduleEvent(`informacao_${label}`, { ...service(type), category: 'informacao_tipo', label });
  },
  serviceConfirmed(type: string, name: string): void {
    const event = { category: 'selecao_teste', label: 'continuar' };
    sendScheduleEvent(`selecao_${nameNormalized(name)}`, { ...service(type), ...event });
  },

  storesSearched(type: string): void {
    const label = 'buscar_localizacao';
    sendScheduleEvent(label, { ...store(type), category: 'busca_localizacao', label });
  },
  positionUsed(type: string): void {
    const label = 'usar_localizacao';
    // One text serves as event name, category and label.
    sendScheduleEvent(label, { ...store(type), category: label, label });
  },
  storeChosen(type: string, name: string): void {
    const label = `selecionou_${nameNormalized(name)}`;
    const event = { category: 'selecionar_loja', action: 'selecionou', label };
    sendScheduleEvent(label, { ...store(type), ...event });
  },
  storeConfirmed(type: string, name: string): void {
    const event = { category: 'selecao_loja', label: 'continuar' };
    sendScheduleEvent(`selecao_${nameNormalized(name)}`, { ...store(type), ...event });
  },

  dayChosen: (type: string, date: string) =>
    atDay(type, `selecao_${dateNormalized(date)}`, dateNormalized(date)),
  hourChosen: (type: string, hour: string) =>
    atDay(type, `selecao_${hourNormalized(hour)}`, hourNormalized(hour)),
  // Date and hour both go into the event name, while the label stays 'continuar' whatever was
  // chosen.
  momentConfirmed: (type: string, date: string, hour: string) =>
    atDay(type, `confirmacao_${dateNormalized(date)}_${hourNormalized(hour)}`, 'continuar'),

  personChosen(type: string, forMe: boolean): void {
    const event = { category: 'tipo_agendamento', label: `agendar_${whose(forMe)}` };
    sendScheduleEvent('selecao_pessoal', { ...person(type), ...event });
  },
  fieldEntered(type: string, forMe: boolean, field: string): void {
    const label = nameNormalized(field);
    // Own data counts as filled in and another person's as edited, so the same field has two event
    // names.
    const name = forMe ? `preencher_dado_${label}` : `edicao_${label}`;
    const category = forMe ? 'dado_usuario' : 'dado_terceiros';
    sendScheduleEvent(name, { ...terms(type, forMe), category, label });
  },

  // A missing `forMe` counts as someone else, both in the category here and in the screen name,
  // where `terms` falls back to false.
  termsRefused(type: string, forMe?: boolean): void {
    const category = forMe ? 'voltar_etapa' : 'dado_terceiros';
    sendScheduleEvent('voltar_etapa_anterior', { ...terms(type, forMe), category, label: 'cancelar' });
  },
  termsAccepted(type: string, forMe?: boolean): void {
    const name = forMe ? 'confirma_dados_usuario' : 'confirma_dados_terceiro';
    const category = forMe ? 'selecao_dados' : 'dado_terceiros';
    sendScheduleEvent(name, { ...terms(type, forMe), category, label: 'continuar' });
  },

  bookingShown: (type: string) => scheduleEvents.screenShown(booked(type).screenName),
  bookingRead(type: string): void {
    const name = 'confirmar_agendamento';
    sendScheduleEvent(name, { ...booked(type), category: name, label: 'continuar' });
  },
};
