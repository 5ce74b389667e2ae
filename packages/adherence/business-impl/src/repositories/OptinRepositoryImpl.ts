import type { CacheStore } from '@zq-bc/ports';
import { clock } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { OptinRepository } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { foundOr, OptinCostumerNotFoundError, OptinRegisterError } from './errors';

/** Who takes part in the programme. */
export class OptinRepositoryImpl implements OptinRepository {
  constructor(
    private readonly operations: Operations,
    private readonly cache: CacheStore,
  ) {}

  async register({ cpf }: User): Promise<void> {
    const data = { cpf, isCaregiverVersion: true };
    await foundOr(this.operations.change('OptinRepository.register', { data }, 'repeat'), OptinRegisterError);
    await this.confirm(cpf);
  }

  async getAdherenceUserStatus({ cpf }: User): Promise<string | null> {
    const { adherenceCustomer } = await this.operations.run('OptinRepository.getAdherenceUserStatus', {
      cpf,
    });
    return adherenceCustomer.status;
  }

  async isUserEligible(_user: User): Promise<boolean> {
    const answer = this.operations.run('OptinRepository.getUserEligibility');
    return (await foundOr(answer, OptinCostumerNotFoundError)).checkCustomerIsInCitiesCoverages;
  }

  /** Asks each time, so that whoever has left elsewhere is seen at once. */
  async isUserRegistered(user: User): Promise<boolean> {
    const status = await foundOr(this.getAdherenceUserStatus(user), OptinCostumerNotFoundError);
    if (status !== 'OPTIN') return false;
    await this.confirm(user.cpf);
    return true;
  }

  private confirm(cpf: string): Promise<void> {
    return this.cache.set(`optin-${cpf}`, clock.now());
  }
}
