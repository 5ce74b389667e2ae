import { captureException, messageFor } from '@zq-bc/ports';
import type { ConsentRecord, LgpdEditPrivacyController } from '../../contracts';
import { ConsentController } from './ConsentController';

export class LgpdEditPrivacyControllerImpl
  extends ConsentController<Partial<ConsentRecord> | undefined>
  implements LgpdEditPrivacyController
{
  async getUserLgpd(): Promise<void> {
    try {
      this.onSuccess(await this.consents.getUserLgpd());
    } catch (error) {
      captureException(error);
      this.onError('Erro ao consultar LGPD');
    }
  }

  async acceptPrivacy(record: Partial<ConsentRecord>): Promise<void> {
    try {
      await this.consents.registryLgpd(record);
      this.onSuccess(undefined);
    } catch (error) {
      this.onError(messageFor(error, 'Erro ao editar lgpd'));
    }
  }
}
