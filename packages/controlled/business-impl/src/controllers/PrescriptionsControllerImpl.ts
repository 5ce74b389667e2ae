/*
 * Shows the customer's stored prescriptions, deletes them one at a time and opens the registration
 * screen. Loading and deleting both end in `load`, which gathers the list and whether the cart
 * still lacks a prescription, and `tell` passes that on. Failures are captured and reach the
 * observer as a message.
 */
import { captureException, type Navigator, ObservedController } from '@zq-bc/ports';
import type {
  PrescriptionListObserver,
  PrescriptionMessagesRepository,
  PrescriptionStrategy,
  PrescriptionsController,
  PrescriptionsRepository,
  PrescriptionsState,
} from '../../contracts';

export class PrescriptionsControllerImpl
  extends ObservedController<PrescriptionsState, PrescriptionListObserver>
  implements PrescriptionsController
{
  /**
   * Covers the removal and the reload after it. When `|0` is deleted, the entry shown as `|1`
   * becomes `|0`, so an old id would mean another entry.
   */
  private isDeleting = false;

  constructor(
    private readonly repository: PrescriptionsRepository,
    private readonly messages: PrescriptionMessagesRepository,
    private readonly navigator: Navigator,
    private readonly strategy: PrescriptionStrategy,
  ) {
    super({ prescriptions: [], isMissing: false });
  }

  async getAllPrescriptions(): Promise<void> {
    try {
      const state = await this.load();
      this.tell(state, observer => observer.onLoaded?.(state.prescriptions));
    } catch (error) {
      captureException(error);
      this.observer?.onError?.(this.messages.get('PRESCRIPTIONS_LOAD_ERROR'));
    }
  }

  /** Ids are places in the list: until the new list shows, another one would hit the neighbour. */
  async deletePrescription(id: string): Promise<void> {
    // A second call is refused, not queued.
    if (this.isDeleting) {
      this.observer?.onError?.(this.messages.get('DELETION_ERROR'));
      return;
    }
    this.isDeleting = true;
    try {
      await this.repository.delete(id);
      const state = await this.load();
      const message = this.messages.get('PRESCRIPTION_DELETED');
      this.tell(state, observer => observer.onDeleted?.(id, state.prescriptions, message));
    } catch (error) {
      captureException(error);
      this.observer?.onError?.(this.messages.get('DELETION_ERROR'));
    } finally {
      // Runs after a failure too; otherwise no later deletion would be let through.
      this.isDeleting = false;
    }
  }

  addPrescription(): void {
    this.navigator.addToStack('PrescriptionRegistrationScreen');
  }

  private async load() {
    const prescriptions = await this.repository.getAll();
    // The strategy needs the stored entries, because what `getAll` returns carries no `products`.
    const isMissing = this.strategy.isPrescriptionMissing(await this.repository.getPrescriptionsByUser());
    return { prescriptions, isMissing };
  }
}
