import type { PaymentConfirmationController } from '../../contracts';
import { AbstractController } from './AbstractController';

export class PaymentConfirmationControllerImpl
  extends AbstractController
  implements PaymentConfirmationController
{
  goToMyPrime = (): void => this.end(this.topKey(), ['prime/payment-confirmation'], 'prime/my-prime');

  analyticsLogEventScreenView = (): void => this.tellView('sucesso_contratacao');
  analyticsLogEventSelectContent = (): void => this.tellClick('prime', 'aproveite_o_prime');
}
