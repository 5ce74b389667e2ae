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
    const navigator = this.container.inject('Navigator');
    const screen = navigator.topKey();
    this.show({ loading: true });
    try {
      await this.container.inject('OptOutRepository').optOut(await this.getUser());
      await this.container.inject('DosesToRing').silence();
      const successMessage = 'Você se descadastrou do + Sorvexa com sucesso.';
      this.show({ successMessage });
      // Whoever has opened something else meanwhile, such as the cart, stays there, with no way back into the programme.
      if (navigator.topKey() === screen)
        await this.container.inject('HomeController').goToHome(successMessage);
      else navigator.removeFromStack(['adherence/home-adherence', 'adherence/optout']);
    } catch (error) {
      void this.container.inject('DosesToRing').renew();
      this.show({ errorMessage: messageFor(error) });
    }
  }

  goBack(): void {
    this.container.inject('Navigator').goBack();
  }
}
