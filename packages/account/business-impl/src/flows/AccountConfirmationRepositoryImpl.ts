import type {
  AccountConfirmation,
  AccountConfirmationRepository,
  AvailableChannels,
  CodeCheck,
  CodeRequest,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';

export class AccountConfirmationRepositoryImpl implements AccountConfirmationRepository {
  constructor(private readonly operations: Operations) {}

  async sendConfirmationCode(request: CodeRequest): Promise<void> {
    await this.operations.run('AccountConfirmationRepository.sendConfirmationCode', request);
  }

  async validateConfirmationCode(check: CodeCheck): Promise<{ token: string }> {
    const key = 'AccountConfirmationRepository.validateConfirmationCode';
    const answer = await this.operations.change(key, check, 'repeat');
    return answer.accountAuthCodeValidation;
  }

  async accountConfirmation(confirmation: AccountConfirmation): Promise<{ message?: string }> {
    const key = 'AccountConfirmationRepository.accountConfirmation';
    const answer = await this.operations.change(key, confirmation, 'repeat');
    return answer.accountAuthAccountConfirmation;
  }

  async getAvailableChannels(cpf: string, email: string): Promise<AvailableChannels> {
    const answer = await this.operations.run('AccountConfirmationRepository.getAvailableChannels', {
      cpf,
      email,
    });
    return answer.accountAuthGetAvailableChannels;
  }
}
