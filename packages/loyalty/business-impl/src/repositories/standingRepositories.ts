import type { UserRepository } from '@zq-bc-account/business-impl/contracts';
import {
  type CheckIsRegisteredUserRepository,
  type GetStatusFlagRepository,
  type GetUserLoyaltyStatusRepository,
  type LoyaltyStatusFlag,
  ONECLICK_STATUS,
} from '../../contracts';
import { isMember } from '../../rules';

const { RECEIVED, ERROR } = ONECLICK_STATUS;

abstract class StandingRepository {
  constructor(
    private readonly users: UserRepository,
    private readonly flags: GetStatusFlagRepository,
  ) {}

  protected async getFlag(): Promise<LoyaltyStatusFlag | null> {
    const { token } = await this.users.getCurrentUser();
    return this.flags.getStatusFlag(token);
  }
}

export class CheckIsRegisteredUserRepositoryImpl
  extends StandingRepository
  implements CheckIsRegisteredUserRepository
{
  async verifyUserIsRegistred(): Promise<boolean> {
    return isMember(await this.getFlag());
  }
}

export class GetUserLoyaltyStatusRepositoryImpl
  extends StandingRepository
  implements GetUserLoyaltyStatusRepository
{
  async getStatusUser(): Promise<'NoRegister' | 'InProgress' | 'Concluded'> {
    const flag = await this.getFlag();
    if (isMember(flag)) return 'Concluded';
    const code = flag?.oneclickStatusCode;
    return code === RECEIVED || code === ERROR ? 'InProgress' : 'NoRegister';
  }
}
