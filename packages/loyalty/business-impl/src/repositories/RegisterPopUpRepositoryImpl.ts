import type { CacheStore } from '@zq-bc/ports';
import { clock } from '@zq-bc/ports';
import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import type { GetStatusFlagRepository, RegisterPopUpRepository } from '../../contracts';
import { isInvited } from '../../rules';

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
    return !flag || (isDue && isInvited(flag));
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
