import type { CancelPrimeController, PlanWithCard } from '../../contracts';
import { AbstractController } from './AbstractController';

export class CancelPrimeControllerImpl extends AbstractController implements CancelPrimeController {
  async cancelPrimeSubscribe(): Promise<boolean> {
    const answer = await this.container.inject('PrimeRepository').cancelPrimeSubscribe();
    return answer?.result === true;
  }

  goToStep1 = (): void => this.open('prime/cancel-prime-step-1');
  goToStep2 = (primePlanInfo?: PlanWithCard): void =>
    this.open('prime/cancel-prime-step-2', { primePlanInfo });
  goToSuccessScreen = (screen: string, endPlan?: string): void =>
    this.end(screen, ['prime/manage-prime', 'prime/cancel-prime-step-2'], 'prime/succes-cancel-prime', {
      endPlan,
    });
  stayOnPrime = (): void => this.container.inject('Navigator').goBack();
  goToHome = (): void => this.end(this.topKey(), ['prime/succes-cancel-prime'], 'prime/my-prime');

  analyticsLogEventStep1ScreenView = (): void => this.tellView('cancelar_prime');
  analyticsLogEventStep2ScreenView = (): void => this.tellView('cancelar_prime_confirmacao');
  analyticsLogEventSuccessScreenView = (): void => this.tellView('cancelar_prime_sucesso');
  analyticsLogEventKeepPrimeClick = (): void =>
    this.tellClick('cancelar prime', 'manter o prime', 'cancelar_prime');
  analyticsLogEventContinueAndCancelClick = (): void =>
    this.tellClick('cancelar prime', 'continuar e cancelar', 'cancelar_prime');
  analyticsLogEventCancelClick = (): void =>
    this.tellClick('cancelar prime confirmação', 'cancelar o prime', 'cancelar_prime_confirmacao');
  analyticsLogEventGoToHomelClick = (): void =>
    this.tellClick('cancelar prime sucesso', 'ir para o inicio', 'cancelar_prime_sucesso');
}
