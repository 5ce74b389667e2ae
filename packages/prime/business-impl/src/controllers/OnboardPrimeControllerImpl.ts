import type { PaymentCard } from '@zq-bc-account/business-impl/contracts';
import type { OnboardingPrimeController, PrimeInforResponse, SubscribePrime } from '../../contracts';
import { AbstractController } from './AbstractController';

export class OnboardPrimeControllerImpl extends AbstractController implements OnboardingPrimeController {
  private readonly membership = this.container.inject('PrimeRepository');

  async onStart(): Promise<void> {
    this.analyticsLogEventonStart();
    if (await this.isPrime()) this.open('prime/my-prime');
    else this.goToOnboardingOptinPrime();
  }

  isPrime(): Promise<boolean> {
    return this.membership.isPrime();
  }

  async isAvailable(): Promise<boolean> {
    return (await this.membership.getIsAvailablePrime()).isAvailable;
  }

  getUserPlanInfo(): Promise<PrimeInforResponse> {
    return this.membership.findPrimeData();
  }

  createUserPrimeOptin(creditCardToken: string, cardId: string): Promise<SubscribePrime | null> {
    return this.membership.optinSubscribe(creditCardToken, cardId);
  }

  changePaymentCard(creditCardToken: string): Promise<{ status: string } | null> {
    return this.membership.changePaymentCard(creditCardToken);
  }

  goToOnboardingOptinPrime = (): void => this.open('prime/onboarding-optin');
  goToPaymentMethod = (): void => this.open('prime/paymentmethod-optin');
  goToAddCardOptin = (): void => this.open('prime/add-card-optin');
  goToNewCard = (): void => this.open('prime/new-card');
  goToSignatureConfirmation = (creditCard: PaymentCard): void =>
    this.open('prime/signatureconfirmation-optin', { creditCard });
  goToSignatureConfirmationUpdateCard = (creditCard: PaymentCard, isChangeProcess: boolean): void =>
    this.open('prime/signatureconfirmation-optin', { creditCard, isChangeProcess });
  goToSuccessfulRegistration = (screen: string): void =>
    this.end(
      screen,
      ['prime/onboarding-optin', 'prime/signatureconfirmation-optin'],
      'prime/payment-confirmation',
    );
  goToFaqOptIn = (): void => this.open('prime/faq-optin');
  goToRegulationIn = (): void => this.open('prime/reguilation-in');
  goToContactUsIn = (): void => this.open('prime/contact-us');
  goToMoreMenu = (): void => this.container.inject('MoreMenuNavigation').navigate();

  analyticsLogEventonStart = (): void => this.tellClick('prime', 'prime_iniciar_onboarding');
  analyticsLogEventScreenView = (): void => this.tellView('onboarding');
  analyticsLogEventClickSubscribePrime = (): void =>
    this.tellClick('onboarding prime', 'assinar o prime', 'onboarding');
  analyticsLogEventScreenCheckoutView = (): void => this.tellView('checkout');
  analyticsLogEventClickPromotion = (contentName: string): void =>
    this.tellClick('lista_de_beneficios', contentName);
  analyticsLogEventViewPromotion = (position: number, location_id: string): void =>
    this.tell('view_promotion', {
      screen_name: '/prime/onboarding',
      creative_name: 'lista_de_beneficios',
      creative_slot: `lista_de_beneficios_card_${position}`,
      promotion_id: 'prime',
      location_id,
    });
  analyticsLogEventSubscribePrime = (): void => this.tellClick('prime', 'assinar_o_prime');
}
