import { AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';

const sender = () => {
  const service = Container.get(AnalyticsService);
  return (name: string, params: object) => service.sendEvent(name, params);
};

const clicked = (eventLabel: string, screen: object) => ({
  ...screen,
  eventCategory: 'adesao',
  eventAction: 'clicou',
  eventLabel,
});

/** One event for each click; most are named after their label. */
function clicks<Name extends string>(events: Record<Name, [label: string, screen: object]>) {
  const send = sender();
  const entries = Object.entries<[string, object]>(events).map(([name, [label, screen]]) => [
    name,
    () => send(label, clicked(label, screen)),
  ]);
  return Object.fromEntries(entries) as Record<Name, () => void>;
}

/** The page of the invitation that is shown. */
export interface OnboardingView {
  screenName: string;
  category: string;
}

export function AnalyticsStartedAdherence() {
  const send = sender();
  const screen = { screenName: 'onboarding_adesao' };
  return {
    initialOnboardingAdherence: (params: OnboardingView) => send('inicio_onboading_adesao', params),
    concludedOnboardingAdherence: () =>
      send('concluir_onboarding_adesao', clicked('concluir_onboarding', screen)),
    closeOnboardingAdherence: () => send('fechar_onboarding_adesao', clicked('fechar_onboarding', screen)),
    welcomeOnboardingAdherence: () =>
      send('inicio_onboarding_adesao', { screenName: 'onboarding_adesao_care', category: 'adesao' }),
  };
}

export function AnalyticsHomeAdherence() {
  const home = { screenName: 'home_adesao' };
  const details = { screenName: 'detalhes_tratamento' };
  return clicks({
    AddNewTreatment: ['iniciar_adicionar_med', home],
    AddNewMedication: ['iniciar_adicionar_med_grupo', home],
    SupportAdherence: ['ligar_apoio_farma', { screenName: 'apoio_farma' }],
    DetailsReminder: ['excluir_lembretes', details],
    DetailsTreatment: ['excluir_tratamento', details],
  });
}

export function AnalyticsAddMedication() {
  // The reports know the screen of these events under this key.
  const product = { screeName: 'adicionar_med_1' };
  const motive = { screeName: 'adicionar_med_2' };
  const home = { screeName: 'home_adesao' };
  return clicks({
    closeAddMedication: ['fechar_adicionar_med', product],
    selectMedicationHistoric: ['selecionar_med_historico', product],
    selectMedication: ['selecionar_med', product],
    closeAddMedication2: ['fechar_adicionar_med', motive],
    addMedicationWithoutMotive: ['adicionar_med_sem_motivo', motive],
    addMedicationWithMotive: ['adicionar_med', motive],
    backStep: ['voltar_etapa_anterior', motive],
    ignoreReminder: ['ignorar_lembrete', home],
    initiateRegisterReminder: ['iniciar_cadastrar_lembrete', home],
  });
}

export function AnalyticsAdherenceHomeCard() {
  const home = { screenName: 'home' };
  return clicks({
    registerAdherence: ['cadastrar_adesao', home],
    accessAdherence: ['acessar_adesao', home],
  });
}

export function AnalyticsScheduleReminder() {
  const second = { screenName: '/cadastrar_lembrete_2' };
  const send = sender();
  return {
    ...clicks({
      initRegisterReminder: ['iniciar_cadastrar_lembrete', { screenName: '/adherence' }],
      continueToNextStep: ['continuar_proxima_etapa', { screenName: '/cadastrar_lembrete_1' }],
      backToLastStep: ['voltar_etapa_anterior', second],
      registerReminder: ['cadastrar_lembrete', second],
      activateNotifications: ['ativar_notificações', { screenName: '/meus_lembretes' }],
    }),
    closeRegisterReminder: (screenName: string) =>
      send('fechar_cadastrar_lembrete', clicked('fechar_cadastrar_lembrete', { screenName })),
  };
}
