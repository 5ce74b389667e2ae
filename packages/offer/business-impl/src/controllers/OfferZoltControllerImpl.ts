/*
 * Publishes the Zolt balance, whether its banner shows and whether the customer should be asked to
 * register. The user is read first because the registration question needs the cpf.
 */
import { type DIContainerImpl, messageFor } from '@zq-bc/ports';
import type { OfferZoltController, OfferZoltState } from '../../contracts';
import { AbstractSubscribableController } from './AbstractSubscribableController';

const nothing: OfferZoltState = {
  loading: false,
  showZolt: false,
  showZoltMessage: false,
  balance: 0,
  errorMessage: '',
};

export class OfferZoltControllerImpl
  extends AbstractSubscribableController<OfferZoltState>
  implements OfferZoltController
{
  constructor(private readonly container: DIContainerImpl) {
    super(nothing);
  }

  async onLoad(): Promise<void> {
    this.observer({ ...nothing, loading: true });
    // Read before the try so that the catch can use it too: the banner follows the flag even when
    // the balance fails.
    const showZolt = this.container.inject('FeatureFlag').get('enable_zivo_zolt_banner').asBoolean;
    try {
      const { cpf } = await this.container.inject('UserRepository').getCurrentUser();
      // No balance is shown as 0.
      const balance = (await this.container.inject('BalanceRepository').getBalance()) ?? 0;
      const popUps = this.container.inject('RegisterPopUpRepository');
      // The key is kept apart for each customer: cpf "9" gives "offer-9".
      const showZoltMessage = await popUps.shouldLoyaltyUserRegister(`offer-${cpf}`);
      this.observer({ ...nothing, balance, showZoltMessage, showZolt });
    } catch (error) {
      const message = messageFor(error);
      this.observer({ ...nothing, showZolt, errorMessage: message });
      this.container.inject('Logger').error(message, error);
    }
  }

  navigateToLoyalty(): void {
    this.container.inject('GetStatusFlagController').navigateToLoyalty();
  }
}
