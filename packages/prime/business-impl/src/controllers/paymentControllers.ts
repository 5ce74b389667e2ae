import type { ChangePaymentMethodController, PaymentMethodController } from '../../contracts';
import { AbstractController } from './AbstractController';

export class PaymentMethodControllerImpl extends AbstractController implements PaymentMethodController {
  analyticsLogEventScreenView = (): void => this.tellView('forma_de_pagamento');
  analyticsLogEventSelectContent = (): void => this.tellClick('prime', 'adicionar_forma_de_pagamento');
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
