import type { ManagePrimeController, PlanWithCard } from '../../contracts';
import { AbstractController } from './AbstractController';

export class ManagePrimeControllerImpl extends AbstractController implements ManagePrimeController {
  goToPaymentHistory = (): void => this.open('prime/payment-history');
  goToChangeCard = (): void => this.container.inject('AccountNavigation').navigateToAccountUpdateCard();
  goToSuccessfulChangePaymentMethod = (): void => this.open('prime/onboarding-optin');
  goToCancelPrime = (primePlanInfo: PlanWithCard): void =>
    this.open('prime/cancel-prime-step-1', { primePlanInfo });

  analyticsLogEventClick = (contentName: string): void =>
    this.tellClick('gerenciar prime', contentName, 'gerenciar_prime');
  analyticsLogEventScreenView = (): void => this.tellView('gerenciar_prime');
}
