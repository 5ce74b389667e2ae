import { type DIContainerImpl, isSessionOver, messageFor, UnauthorizedError } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import { type Medication, type Reminder, type ReminderState, toPlan } from '../model';
import { AbstractTreatmentController } from './AbstractController';

const LOGGED_OUT = 'Você não está logado';

interface Saving {
  reminder: Reminder;
  /** The phone rings for it at once; for one that isn't named as soon as the back end's list comes. */
  medication?: Pick<Medication, 'id' | 'name'>;
  /** Gives the reminder's id. */
  send: (user: User) => Promise<string>;
  /** The medicine whose repurchase reminder was switched off; that one goes first. */
  repurchaseToRemove?: string | null;
  /** What is said to whoever may not. */
  refusal?: string;
}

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

  /** Saves once, however often it is asked for. When the customer hears of it, the phone rings by the new reminder. */
  protected async attempt(saving: Saving): Promise<void> {
    const { reminder, medication, send, repurchaseToRemove, refusal = LOGGED_OUT } = saving;
    if (this.getState().loading) return;
    const isAwaited = this.watchAskers();
    const tell = (state: Partial<ReminderState>) => {
      if (isAwaited()) this.show(state);
    };
    tell({ loading: true });
    try {
      if (!(await this.guard())) return tell({ errorMessage: refusal });
      const user = await this.getUser();
      if (repurchaseToRemove) {
        await this.container.inject('TreatmentRepository').removeRepurchase(repurchaseToRemove, user);
      }
      const id = await send(user);
      const plan = toPlan(reminder);
      const next = medication && { medication: medication.id, reminder: id, name: medication.name, plan };
      await this.container
        .inject('DosesToRing')
        .change(({ medication: held }) => held === next?.medication, next);
      tell({ success: true });
    } catch (error) {
      void this.container.inject('DosesToRing').renew();
      const message = error instanceof UnauthorizedError ? LOGGED_OUT : messageFor(error);
      tell({ errorMessage: isSessionOver(error) ? '' : message });
    }
  }
}
