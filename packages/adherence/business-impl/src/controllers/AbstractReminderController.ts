import { type DIContainerImpl, messageFor, UnauthorizedError } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { ReminderState } from '../model';
import { renewNotices } from '../notices';
import { AbstractTreatmentController } from './AbstractController';

const LOGGED_OUT = 'Você não está logado';

/** Base of those that save a medicine's reminder. */
export abstract class AbstractReminderController extends AbstractTreatmentController<ReminderState> {
  constructor(container: DIContainerImpl) {
    super(container, { loading: false, success: false, errorMessage: '' });
  }

  getRunOutReminderOptions = () => this.container.inject('ReminderRepository').getRunOutReminderOptions();
  getWeekDayFrequencyOptions = () => this.container.inject('ReminderRepository').getWeekDayFrequencyOptions();
  getFixedIntervalOptions = () => this.container.inject('ReminderRepository').getFixedIntervalOptions();

  goToHome(): void {
    this.returnHome();
  }

  /** Saves once, however often it is asked for; first without the repurchase reminder that was switched off. */
  protected async attempt(
    run: (user: User) => Promise<void>,
    repurchaseToRemove?: string | null,
    refusal = LOGGED_OUT,
  ): Promise<void> {
    if (this.getState().loading) return;
    this.show({ loading: true });
    try {
      if (!(await this.guard())) return this.show({ errorMessage: refusal });
      const user = await this.getUser();
      if (repurchaseToRemove) {
        await this.container.inject('TreatmentRepository').removeRepurchase(repurchaseToRemove, user);
      }
      await run(user);
      void renewNotices(this.container);
      this.show({ success: true });
    } catch (error) {
      this.show({ errorMessage: error instanceof UnauthorizedError ? LOGGED_OUT : messageFor(error) });
    }
  }
}
