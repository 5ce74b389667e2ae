import type { Analytics } from '@zq-bc/ports';
import type { AnalyticsBenefitController } from '../contracts';

const eventCategory = 'benvira';
const home = 'benefit/home';
const detail = 'benefit/detail';
const activate = 'benefit/activate';
const disable = 'benefit/disable';
const onboarding = 'benefit/onboarding';

/** "Como ativar" to "como_ativar" */
const toLabel = (name: string | null) => (name ?? '').replaceAll(' ', '_').toLowerCase();
const toggleLabel = (isActive: boolean, companyName: string | null) =>
  `${isActive ? 'desativar' : 'ativar'}_${toLabel(companyName)}`;

export class AnalyticsBenefitControllerImpl implements AnalyticsBenefitController {
  constructor(private readonly analytics: Analytics) {}

  async sendEvent(name: string, params: Record<string, string>): Promise<void> {
    await this.analytics.logEvent(name, params);
  }

  eventListToggleButton = (isActive: boolean, companyName: string | null) =>
    this.click(home, toggleLabel(isActive, companyName));
  eventListNavigateToDetail = (companyName: string | null) =>
    this.click(home, `detalhes_beneficio_${companyName ?? ''}`);
  eventListMessageSuccess = () => this.view(home, 'sucesso_ativou_beneficio');
  eventListMessageError = () => this.view(home, 'erro_ativou_beneficio');

  eventDetailToggleButton = (isActive: boolean, companyName: string | null) =>
    this.click(detail, toggleLabel(isActive, companyName));

  eventActivateSuccessScreenView = () => this.view(activate, 'sucesso_ativou_beneficio');
  eventActivateNavigateToHome = () => this.click(activate, 'comprar_com_beneficio');
  eventActivateNavigateToDetail = () => this.click(activate, 'conhecer_vantagens');
  eventActivateErrorScreenView = () => this.view(activate, 'erro_ativou_beneficio');

  eventDisableConfirmationScreenView = () => this.view(disable, 'intencao_desativar_beneficio');
  eventDisableNavigateToList = () => this.click(disable, 'manter_beneficio_ativo');
  eventDisableButtonConfirm = () => this.click(disable, 'desativar_beneficio');
  eventDisableSuccessScreenView = () => this.view(disable, 'sucesso_desativar_beneficio');
  eventDisableErrorScreenView = () => this.view(disable, 'erro_desativar_beneficio');

  eventOnboardingNextStepScreenView = (step: number) =>
    this.click(onboarding, `onboarding_continuar_passo${step}`);
  eventOnboardingSkipScreenView = (step: number) => this.click(onboarding, `onboarding_pular_passo${step}`);
  eventOnboardingReturnScreenView = (step: number) =>
    this.click(onboarding, `onboarding_voltar_passo${step}`);
  eventOnboardingConcludedScreenView = () => this.click(onboarding, 'onboarding_concluir');
  eventOnboardingShortcutOpen = () => this.click(onboarding, 'onboarding_atalho_iniciar');

  eventBenefitGenericErrorScreenView = (title: string) =>
    this.view('benefit/genericerror', 'erro_generico_beneficio', toLabel(title));

  eventHelp = () => this.interact('clicou', 'ajuda_nao_encontrou_beneficio');
  eventFaqItem = (isOpen: boolean, question: string) =>
    this.interact('click', `ver_${isOpen ? 'menos' : 'mais'}_${toLabel(question)}`);

  private interact(eventAction: string, eventLabel: string): Promise<void> {
    return this.sendEvent('Interaction', { eventCategory, eventAction, eventLabel });
  }

  private click(screenName: string, eventLabel: string): Promise<void> {
    return this.sendEvent('Interaction', { eventCategory, eventAction: 'clicou', eventLabel, screenName });
  }

  private view(screenName: string, eventAction: string, eventLabel = ''): Promise<void> {
    return this.sendEvent('NonInteraction', { eventCategory, eventAction, eventLabel, screenName });
  }
}
