import { UnprocessableEntityError } from '@zq-bc/ports';
import type { Operations } from '../../endpoints.generated';
import type { AdherenceTermsResponse } from '../model';
import { InvalidTokenError } from './errors';

export class RegulationRepositoryImpl {
  constructor(private readonly operations: Operations) {}

  async getRegulation(): Promise<AdherenceTermsResponse> {
    const answer = this.operations.run('RegulationRepository.getRegulation').catch(cause => {
      if (!(cause instanceof UnprocessableEntityError)) throw cause;
      throw new InvalidTokenError(cause.message, { cause });
    });
    return (await answer).optInTerms;
  }
}
