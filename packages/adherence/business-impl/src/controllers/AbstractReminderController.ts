import {
  ChangedError,
  type DIContainerImpl,
  isSessionOver,
  messageFor,
  UnauthorizedError,
} from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import { type SeenReminder, toRecord } from '../../rules';
import {
  type Medication,
  type MedicationTreatment,
  type Reminder,
  type ReminderState,
  toPlan,
} from '../model';
import { ReminderNotFoundError } from '../repositories/errors';
import { AbstractTreatmentController } from './AbstractController';

const LOGGED_OUT = 'Você não está logado';
const CHANGED = 'Este lembrete mudou desde que você o abriu. Confira como ele está agora.';

interface Saving {
  /** What the medicine is taken for. */
  treatmentId?: string;
  reminder: Reminder;
  /** The phone rings for it at once; for one that isn't named as soon as the back end's list comes. */
  medication?: Pick<Medication, 'id' | 'name'>;
  /** Gives the reminder's id. */
  send: (user: User, reminder: Reminder, treatmentId?: string) => Promise<string>;
  /** The medicine whose repurchase reminder was switched off; that one goes first. */
  repurchaseToRemove?: string | null;
  /** What the customer has seen of the reminders that the medicine has already. */
  seen?: SeenReminder;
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

  /**
   * Saves once, however often it is asked for. When the customer hears of it, the phone rings by the new reminder. Where that
   * isn't as they have seen it, nothing is saved, and it gives the medicine as it is now.
   */
  protected async attempt(saving: Saving): Promise<MedicationTreatment | undefined> {
    const { medication, send, repurchaseToRemove, refusal = LOGGED_OUT, seen } = saving;
    if (this.getState().loading) return undefined;
    const isAwaited = this.watchAskers();
    const tell = (state: Partial<ReminderState>): undefined => {
      if (isAwaited()) this.show(state);
    };
    tell({ loading: true });
    try {
      if (!(await this.guard())) return tell({ errorMessage: refusal });
      const user = await this.getUser();
      const { reminder, treatmentId } = await this.correct(saving, user);
      seen?.send(toRecord(reminder));
      if (repurchaseToRemove) {
        await this.container.inject('TreatmentRepository').removeRepurchase(repurchaseToRemove, user);
      }
      const id = await send(user, reminder, treatmentId);
      const plan = toPlan(reminder);
      const next = medication && { medication: medication.id, reminder: id, name: medication.name, plan };
      await this.container
        .inject('DosesToRing')
        .change(({ medication: held }) => held === next?.medication, next);
      return tell({ success: true });
    } catch (error) {
      void this.container.inject('DosesToRing').renew();
      const message = error instanceof UnauthorizedError ? LOGGED_OUT : messageFor(error);
      tell({ errorMessage: isSessionOver(error) ? '' : message });
      return error instanceof ChangedError ? error.now : undefined;
    }
  }

  /** What to save, with the ids of now. Fails when the reminder is gone, or no longer as the customer has seen it. */
  private async correct(saving: Saving, { cpf }: User): Promise<Pick<Saving, 'reminder' | 'treatmentId'>> {
    const { reminder, medication, seen } = saving;
    if (!seen || !medication) return saving;
    const treatments = this.container.inject('TreatmentRepository');
    const { id: treatmentId, medications: now } = await treatments.getTreatment(medication.id, cpf);
    if (!now.reminder || (reminder.id && !now.reminder.id)) throw new ReminderNotFoundError();
    const record = toRecord(now.reminder);
    if (!seen.hasSeen(record)) {
      seen.begin(record);
      throw new ChangedError(CHANGED, now);
    }
    return { treatmentId, reminder: { ...reminder, id: now.reminder.id } };
  }
}
