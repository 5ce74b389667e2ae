import type { Operations } from '../endpoints';
import type { AdherenceNotification } from '../model';
import { foundOr, NotificationNotFoundError } from './errors';
import { toNotifications } from './nextTreatments';

/** What the phone says of the doses comes from the app's `DosesToRing` in place of this one. */
export class NotificationRepositoryImpl {
  constructor(private readonly operations: Operations) {}

  /** What there is to say at the customer's next doses. */
  async getNotifications(cpf: string): Promise<AdherenceNotification[]> {
    const answer = this.operations.run('NotificationRepository.getNotifications', { cpf });
    const { listNotifications } = await foundOr(answer, NotificationNotFoundError);
    return toNotifications(listNotifications.schedules_info ?? []);
  }
}
