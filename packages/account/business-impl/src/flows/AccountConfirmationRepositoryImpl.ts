import type {
  AccountConfirmation,
  AccountConfirmationRepository,
  AvailableChannels,
  CodeCheck,
  CodeRequest,
} from '../../contracts';
import type { Operations } from '../Operations';

export class AccountConfirmationRepositoryImpl implements AccountConfirmationRepository {
  constructor(private readonly operations: Operations) {}

  async sendConfirmationCode(request: CodeRequest): Promise<void> {
    await this.operations.run('AccountConfirmationRepository.sendConfirmationCode', request);
  }

  async validateConfirmationCode(check: CodeCheck): Promise<{ token: string }> {
    const answer = await this.operations.run<{ accountAuthCodeValidation: { token: string } }>(
      'AccountConfirmationRepository.validateConfirmationCode',
      check,
    );
    return answer.accountAuthCodeValidation;
  }

  async accountConfirmation(confirmation: AccountConfirmation): Promise<{ message?: string }> {
    const answer = await this.operations.run<{ accountAuthAccountConfirmation: { message?: string } }>(
      'AccountConfirmationRepository.accountConfirmation',
      confirmation,
    );
    return answer.accountAuthAccountConfirmation;
  }

  async getAvailableChannels(cpf: string, email: string): Promise<AvailableChannels> {
    const answer = await this.operations.run<{ accountAuthGetAvailableChannels: AvailableChannels }>(
      'AccountConfirmationRepository.getAvailableChannels',
      { cpf, email },
    );
    return answer.accountAuthGetAvailableChannels;
  }
}
