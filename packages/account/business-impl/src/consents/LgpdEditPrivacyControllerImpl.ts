import { captureException, isSessionOver, messageFor } from '@zq-bc/ports';
import type { ConsentRecord, LgpdEditPrivacyController } from '../../contracts';
import { ConsentController } from './ConsentController';

export class LgpdEditPrivacyControllerImpl
  extends ConsentController<Partial<ConsentRecord> | undefined>
  implements LgpdEditPrivacyController
{
  async getUserLgpd(): Promise<void> {
    const asker = this.ask();
    try {
      asker.onSuccess(await this.consents.getUserLgpd());
    } catch (error) {
      captureException(error);
      asker.onError('Erro ao consultar LGPD');
    }
  }

  async acceptPrivacy(changed: Partial<ConsentRecord>): Promise<unknown> {
    const asker = this.ask();
    try {
      await this.consents.registryLgpd({ ...(await this.consents.getUserLgpd()), ...changed });
      asker.onSuccess(undefined);
      return undefined;
    } catch (error) {
      asker.onError(isSessionOver(error) ? '' : messageFor(error, 'Erro ao editar lgpd'));
      return error;
    }
  }
}
