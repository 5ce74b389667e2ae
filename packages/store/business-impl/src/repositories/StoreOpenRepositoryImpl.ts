/*
 * Applies the shared opening rule with its default, so the moments of opening and closing both
 * count as open.
 */
import { isOpenNow, type Schedule, type StoreOpenRepository } from '../../contracts';

export class StoreOpenRepositoryImpl implements StoreOpenRepository {
  isStoreOpen(fullTime: boolean | null, schedule: Schedule): boolean {
    return isOpenNow(fullTime, schedule);
  }
}
