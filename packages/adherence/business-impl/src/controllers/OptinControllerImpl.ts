import type { OptinController } from '../../contracts';
import { AbstractController } from './AbstractController';

export class OptinControllerImpl extends AbstractController implements OptinController {
  async registerOptin(canNavigateToOtp = false): Promise<void> {
    const navigator = this.container.inject('Navigator');
    const screen = navigator.topKey();
    if (!(await this.guard())) return;
    await this.container.inject('OptinRepository').register(await this.getUser());
    // The introduction is over, and "back" leads past it.
    navigator.endFlow(
      screen,
      ['adherence/onboarding-information'],
      canNavigateToOtp ? 'adherence/otp-support' : 'adherence/home-adherence',
    );
  }

  goToHomeAdhrence(): void {
    this.returnHome();
  }
}
