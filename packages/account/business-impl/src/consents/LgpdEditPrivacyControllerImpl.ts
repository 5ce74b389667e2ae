import type { ConsentRecord, LgpdEditPrivacyController } from '../../contracts';
import { messageOf } from '../ReducerHolder';
import { ConsentController } from './ConsentController';

export class LgpdEditPrivacyControllerImpl
  extends ConsentController<Partial<ConsentRecord> | undefined>
  implements LgpdEditPrivacyController
{
  async getUserLgpd(): Promise<void> {
    try {
      this.reducer?.onSuccess(await this.consents.getUserLgpd());
    } catch {
      this.reducer?.onError('Erro ao consultar LGPD');
    }
  }

  async acceptPrivacy(record: Partial<ConsentRecord>): Promise<void> {
    try {
      await this.consents.registryLgpd(record);
      this.reducer?.onSuccess(undefined);
    } catch (error) {
      this.reducer?.onError(messageOf(error) || 'Erro ao editar lgpd');
    }
  }
}
