import type { Operations } from '../endpoints';
import type { AdherenceNotification } from '../model';
import { foundOr, NotificationNotFoundError } from './errors';
import { toNotifications } from './nextTreatments';

export class NotificationRepositoryImpl {
  constructor(private readonly operations: Operations) {}

  /** What there is to say at the customer's next doses. */
  async getNotifications(cpf: string): Promise<AdherenceNotification[]> {
    const answer = this.operations.run('NotificationRepository.getNotifications', { cpf });
    const { listNotifications } = await foundOr(answer, NotificationNotFoundError);
    return toNotifications(listNotifications.schedules_info ?? []);
  }
}
