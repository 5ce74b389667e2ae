import type { CacheStore } from '@zq-bc/ports';
import { clock } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import { type GetStatusFlagRepository, ONECLICK_STATUS, type RegisterPopUpRepository } from '../../contracts';

const DAY = 86_400_000;
const MOST_DAYS = 7;

export class RegisterPopUpRepositoryImpl implements RegisterPopUpRepository {
  constructor(
    private readonly users: UserRepository,
    private readonly flags: GetStatusFlagRepository,
    private readonly cache: CacheStore,
  ) {}

  async shouldLoyaltyUserRegister(id: string): Promise<boolean> {
    const { token } = await this.users.getCurrentUser();
    const flag = await this.flags.getStatusFlag(token);
    const isDue = await this.shouldShowBanner(id);
    if (!flag) return true;
    const { oneclickStatusCode: code, zoltFlag, optInFlag } = flag;
    if (code === ONECLICK_STATUS.RECEIVED || code === ONECLICK_STATUS.CONCLUDED) return false;
    if (zoltFlag && optInFlag && code !== ONECLICK_STATUS.ERROR) return false;
    return isDue;
  }

  /** Once a week; each time that it is due counts as shown. */
  async shouldShowBanner(id: string): Promise<boolean> {
    const shown = await this.cache.get<string>(`zolt-pop-up-${id}`);
    const isDue = !shown || Math.round((Date.now() - Date.parse(shown)) / DAY) > MOST_DAYS;
    if (isDue) void this.setDaysToShowAgain(id);
    return isDue;
  }

  setDaysToShowAgain(id: string): Promise<void> {
    return this.cache.set(`zolt-pop-up-${id}`, clock.now().toString());
  }
}
