import { sendEvent } from '~/app/core/analytics';

const clicked = (eventLabel: string, screen: object) => ({
  ...screen,
  eventCategory: 'adesao',
  eventAction: 'clicou',
  eventLabel,
});

/** One event for each click; most are named after their label. */
function clicks<Name extends string>(events: Record<Name, [label: string, screen: object]>) {
  const entries = Object.entries<[string, object]>(events).map(([name, [label, screen]]) => [
    name,
    () => sendEvent(label, clicked(label, screen)),
  ]);
  return Object.fromEntries(entries) as Record<Name, () => void>;
}

/** The page of the invitation that is shown. */
export interface OnboardingView {
  screenName: string;
  category: string;
}

const onboarding = { screenName: 'onboarding_adesao' };

export const onboardingEvents = {
  initialOnboardingAdherence: (params: OnboardingView) => sendEvent('inicio_onboading_adesao', params),
  concludedOnboardingAdherence: () =>
    sendEvent('concluir_onboarding_adesao', clicked('concluir_onboarding', onboarding)),
  closeOnboardingAdherence: () =>
    sendEvent('fechar_onboarding_adesao', clicked('fechar_onboarding', onboarding)),
  welcomeOnboardingAdherence: () =>
    sendEvent('inicio_onboarding_adesao', { screenName: 'onboarding_adesao_care', category: 'adesao' }),
};

const home = { screenName: 'home_adesao' };
const details = { screenName: 'detalhes_tratamento' };

export const treatmentEvents = clicks({
  AddNewTreatment: ['iniciar_adicionar_med', home],
  AddNewMedication: ['iniciar_adicionar_med_grupo', home],
  SupportAdherence: ['ligar_apoio_farma', { screenName: 'apoio_farma' }],
  DetailsReminder: ['excluir_lembretes', details],
  DetailsTreatment: ['excluir_tratamento', details],
});

// The reports know the screen of these events under this key.
const product = { screeName: 'adicionar_med_1' };
const motive = { screeName: 'adicionar_med_2' };
const treatments = { screeName: 'home_adesao' };

export const medicationEvents = clicks({
  closeAddMedication: ['fechar_adicionar_med', product],
  selectMedicationHistoric: ['selecionar_med_historico', product],
  selectMedication: ['selecionar_med', product],
  closeAddMedication2: ['fechar_adicionar_med', motive],
  addMedicationWithoutMotive: ['adicionar_med_sem_motivo', motive],
  addMedicationWithMotive: ['adicionar_med', motive],
  backStep: ['voltar_etapa_anterior', motive],
  ignoreReminder: ['ignorar_lembrete', treatments],
  initiateRegisterReminder: ['iniciar_cadastrar_lembrete', treatments],
});

export const homeCardEvents = clicks({
  registerAdherence: ['cadastrar_adesao', { screenName: 'home' }],
  accessAdherence: ['acessar_adesao', { screenName: 'home' }],
});

const second = { screenName: '/cadastrar_lembrete_2' };

export const doseReminderEvents = {
  ...clicks({
    initRegisterReminder: ['iniciar_cadastrar_lembrete', { screenName: '/adherence' }],
    continueToNextStep: ['continuar_proxima_etapa', { screenName: '/cadastrar_lembrete_1' }],
    backToLastStep: ['voltar_etapa_anterior', second],
    registerReminder: ['cadastrar_lembrete', second],
    activateNotifications: ['ativar_notificações', { screenName: '/meus_lembretes' }],
  }),
  closeRegisterReminder: (screenName: string) =>
    sendEvent('fechar_cadastrar_lembrete', clicked('fechar_cadastrar_lembrete', { screenName })),
};

export const AnalyticsStartedAdherence = () => onboardingEvents;
export const AnalyticsHomeAdherence = () => treatmentEvents;
export const AnalyticsAddMedication = () => medicationEvents;
export const AnalyticsAdherenceHomeCard = () => homeCardEvents;
export const AnalyticsScheduleReminder = () => doseReminderEvents;
