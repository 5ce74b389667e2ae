import { type DIContainerImpl, messageFor } from '@zq-bc/ports';
import type { OtpController } from '../../contracts';
import type { OtpState } from '../model';
import { AbstractController } from './AbstractController';

/** Where somebody who was invited enters the code. */
export class OtpControllerImpl extends AbstractController<OtpState> implements OtpController {
  constructor(container: DIContainerImpl) {
    super(container, { loading: false, errorMessage: '', result: null });
  }

  async verifyToken(phone: string, token: string): Promise<void> {
    if (this.getState().loading) return;
    this.show({ loading: true });
    try {
      const { cpf, name } = await this.getUser();
      this.show({
        result: await this.container.inject('OtpRepository').verifyToken(phone, token, cpf, name),
      });
    } catch (error) {
      this.show({ errorMessage: messageFor(error) });
    }
  }

  goBack(): void {
    this.goToHome();
  }

  goToHome(): void {
    this.returnHome();
  }
}
