/*
 * Publishes whether the Black Friday look of the offers is on, as read from its feature flag.
 * `onLoad` goes from loading to either the flag's value or an error message.
 */
import { type FeatureFlag, type Logger, messageFor } from '@zq-bc/ports';
import type { OfferBlackFridayState, OfferFeatureFlagController } from '../../contracts';
import { AbstractSubscribableController } from './AbstractSubscribableController';

const off: OfferBlackFridayState = { loading: false, isBlackFriday: false, errorMessage: '' };

export class OfferFeatureFlagControllerImpl
  extends AbstractSubscribableController<OfferBlackFridayState>
  implements OfferFeatureFlagController
{
  constructor(
    private readonly logger: Logger,
    private readonly flags: FeatureFlag,
  ) {
    super(off);
  }

  async onLoad(): Promise<void> {
    this.observer({ ...off, loading: true });
    try {
      // Spreading `off` ends the loading and clears an earlier error in one step.
      this.observer({ ...off, isBlackFriday: this.flags.get('enable_black_friday_offers').asBoolean });
    } catch (error) {
      const message = messageFor(error);
      // After a failure the flag counts as off.
      this.observer({ ...off, errorMessage: message });
      this.logger.error(message, error);
    }
  }
}
