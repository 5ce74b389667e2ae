import { Container } from '~/app/core/container';
import { afterLogin } from '~/app/core/session';

/** Has the phone ring at the customer's next doses, whether or not they open the programme. */
export class DoseNotices {
  constructor() {
    afterLogin(async () => {
      const { AdherenceProvider } = await import('../state/AdherenceProvider');
      await Container.get(AdherenceProvider).doses.renew();
    });
  }
}
