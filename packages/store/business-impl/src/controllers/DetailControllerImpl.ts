/*
 * Answers whether a store is open by handing the question unchanged to the injected repository.
 */
import type { DetailController, Schedule, StoreOpenRepository } from '../../contracts';

export class DetailControllerImpl implements DetailController {
  constructor(private readonly repository: StoreOpenRepository) {}

  getOpenStatus(fullTime: boolean | null, schedule: Schedule): boolean {
    return this.repository.isStoreOpen(fullTime, schedule);
  }
}
