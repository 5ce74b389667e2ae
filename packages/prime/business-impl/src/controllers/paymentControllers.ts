import type {
  ChangePaymentMethodController,
  PaymentMethodController,
  PrimeController,
} from '../../contracts';
import { AbstractController } from './AbstractController';

export class PaymentMethodControllerImpl extends AbstractController implements PaymentMethodController {
  analyticsLogEventScreenView = (): void => this.tellView('forma_de_pagamento');
  analyticsLogEventSelectContent = (): void => this.tellClick('prime', 'adicionar_forma_de_pagamento');
}

export class PrimeControllerImpl extends AbstractController implements PrimeController {
  goToMyPrime = (): void => this.open('prime/my-prime');
}

export class ChangePaymentMethodControllerImpl
  extends AbstractController
  implements ChangePaymentMethodController
{
  goToMyPrime = (): void =>
    this.end(this.topKey(), ['prime/change-payment-method-success'], 'prime/my-prime');
  goToSuccessfulChangePaymentMethod = (screen: string): void =>
    this.end(
      screen,
      ['prime/manage-prime', 'prime/signatureconfirmation-optin'],
      'prime/change-payment-method-success',
    );
}
