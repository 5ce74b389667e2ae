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
    const answer = await this.operations.run('AccountConfirmationRepository.validateConfirmationCode', check);
    return answer.accountAuthCodeValidation;
  }

  async accountConfirmation(confirmation: AccountConfirmation): Promise<{ message?: string }> {
    const answer = await this.operations.run(
      'AccountConfirmationRepository.accountConfirmation',
      confirmation,
    );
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
