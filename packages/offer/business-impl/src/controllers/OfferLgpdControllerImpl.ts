/*
 * Stores and reads the consents the offers need. Neither method rejects when the repository fails.
 */
import { captureException, type LgpdConsentsRepository, type Logger } from '@zq-bc/ports';
import type { OfferLgpdController } from '../../contracts';

/** What the offers ask for. The customer's other answers stay as they are. */
const asked = { pbm: true, siteAppPharmacy: true };

export class OfferLgpdControllerImpl implements OfferLgpdController {
  constructor(
    private readonly consents: LgpdConsentsRepository,
    private readonly logger: Logger,
  ) {}

  async registerLgpd(): Promise<void> {
    try {
      await this.consents.setConsents(asked);
    } catch (error) {
      // The caller is not told of the failure; a later `getLgpd` shows what is really stored.
      this.logger.error('The consents were not registered', error);
    }
  }

  async getLgpd(): Promise<boolean> {
    try {
      // Only this one of the two consents decides.
      return (await this.consents.getConsents()).siteAppPharmacy;
    } catch (error) {
      captureException(error);
      // Unknown counts as not given.
      return false;
    }
  }
}
