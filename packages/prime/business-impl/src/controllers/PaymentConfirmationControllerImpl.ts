import type { PaymentConfirmationController } from '../../contracts';
import { AbstractController } from './AbstractController';

/** The way back from the member area doesn't lead into the subscription. */
const joiningScreens = [
  'prime/onboarding-optin',
  'prime/paymentmethod-optin',
  'prime/add-card-optin',
  'prime/new-card',
  'prime/signatureconfirmation-optin',
  'prime/payment-confirmation',
  'account/card/payment-card-selection-screen',
  'CreditCardListPage',
];

export class PaymentConfirmationControllerImpl
  extends AbstractController
  implements PaymentConfirmationController
{
  goToMyPrime(): void {
    this.container.inject('Navigator').removeFromStack(joiningScreens);
    this.open('prime/my-prime');
  }

  analyticsLogEventScreenView = (): void => this.tellView('sucesso_contratacao');
  analyticsLogEventSelectContent = (): void => this.tellClick('prime', 'aproveite_o_prime');
}
