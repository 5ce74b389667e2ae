import { captureException, type Navigator, ObservedController } from '@zq-bc/ports';
import type {
  PrescriptionListObserver,
  PrescriptionMessagesRepository,
  PrescriptionsController,
  PrescriptionsRepository,
  PrescriptionsState,
} from '../../contracts';

export class PrescriptionsControllerImpl
  extends ObservedController<PrescriptionsState, PrescriptionListObserver>
  implements PrescriptionsController
{
  private isDeleting = false;

  constructor(
    private readonly repository: PrescriptionsRepository,
    private readonly messages: PrescriptionMessagesRepository,
    private readonly navigator: Navigator,
  ) {
    super({ prescriptions: [] });
  }

  async getAllPrescriptions(): Promise<void> {
    try {
      const prescriptions = await this.repository.getAll();
      this.tell({ prescriptions }, observer => observer.onLoaded?.(prescriptions));
    } catch (error) {
      captureException(error);
      this.observer?.onError?.(this.messages.get('PRESCRIPTIONS_LOAD_ERROR'));
    }
  }

  /** Ids are places in the list: until the new list shows, another one would hit the neighbour. */
  async deletePrescription(id: string): Promise<void> {
    if (this.isDeleting) {
      this.observer?.onError?.(this.messages.get('DELETION_ERROR'));
      return;
    }
    this.isDeleting = true;
    try {
      await this.repository.delete(id);
      const prescriptions = await this.repository.getAll();
      const message = this.messages.get('PRESCRIPTION_DELETED');
      this.tell({ prescriptions }, observer => observer.onDeleted?.(id, prescriptions, message));
    } catch (error) {
      captureException(error);
      this.observer?.onError?.(this.messages.get('DELETION_ERROR'));
    } finally {
      this.isDeleting = false;
    }
  }

  addPrescription(): void {
    this.navigator.addToStack('PrescriptionRegistrationScreen');
  }
}
