import { type DIContainerImpl, messageFor } from '@zq-bc/ports';
import type { OptOutController } from '../../contracts';
import type { OptOutState } from '../model';
import { AbstractController } from './AbstractController';

export class OptOutControllerImpl extends AbstractController<OptOutState> implements OptOutController {
  constructor(container: DIContainerImpl) {
    super(container, { loading: false, errorMessage: '', successMessage: '' });
  }

  async optOut(): Promise<void> {
    if (this.getState().loading) return;
    this.show({ loading: true });
    try {
      await this.container.inject('OptOutRepository').optOut(await this.getUser());
      await this.container.inject('DosesToRing').silence();
      this.show({ successMessage: 'Você se descadastrou do + Sorvexa com sucesso.' });
      await this.container.inject('HomeController').goToHome();
    } catch (error) {
      this.show({ errorMessage: messageFor(error) });
    }
  }

  goBack(): void {
    this.container.inject('Navigator').goBack();
  }
}
