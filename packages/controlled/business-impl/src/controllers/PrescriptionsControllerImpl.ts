import type { Navigator } from '@zq-bc/ports';
import type {
  PrescriptionListObserver,
  PrescriptionMessagesRepository,
  PrescriptionsController,
  PrescriptionsRepository,
} from '../../contracts';

export class PrescriptionsControllerImpl implements PrescriptionsController {
  private reducer?: PrescriptionListObserver;
  private isDeleting = false;

  constructor(
    private readonly repository: PrescriptionsRepository,
    private readonly messages: PrescriptionMessagesRepository,
    private readonly navigator: Navigator,
  ) {}

  subscribe(reducer: PrescriptionListObserver): void {
    this.reducer = reducer;
  }

  unsubscribe(): void {
    this.reducer = undefined;
  }

  async getAllPrescriptions(): Promise<void> {
    try {
      this.reducer?.onLoaded(await this.repository.getAll());
    } catch {
      this.reducer?.onError(this.messages.get('PRESCRIPTIONS_LOAD_ERROR'));
    }
  }

  /** Ids are places in the list: until the new list shows, another one would hit the neighbour. */
  async deletePrescription(id: string): Promise<void> {
    if (this.isDeleting) {
      this.reducer?.onError(this.messages.get('DELETION_ERROR'));
      return;
    }
    this.isDeleting = true;
    try {
      await this.repository.delete(id);
      const prescriptions = await this.repository.getAll();
      this.reducer?.onDeleted(id, prescriptions, this.messages.get('PRESCRIPTION_DELETED'));
    } catch {
      this.reducer?.onError(this.messages.get('DELETION_ERROR'));
    } finally {
      this.isDeleting = false;
    }
  }

  addPrescription(): void {
    this.navigator.navigate('PrescriptionRegistrationScreen');
  }
}
