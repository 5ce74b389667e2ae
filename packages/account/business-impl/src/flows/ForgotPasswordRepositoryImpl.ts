import type { ForgotPasswordRepository, RecoveryRequest, RecoveryResult } from '../../contracts';
import type { Operations } from '../../endpoints.generated';

interface Success {
  success: boolean;
}

export class ForgotPasswordRepositoryImpl implements ForgotPasswordRepository {
  constructor(private readonly operations: Operations) {}

  async recoveryPassword(request: RecoveryRequest, rcToken: string): Promise<RecoveryResult> {
    const answer = await this.operations.run('ForgotPasswordRepository.recoveryPassword', {
      ...request,
      rcToken,
    });
    return answer.newRecoverPassword;
  }

  async validateCodeRecoverPassword(code: string, device: string): Promise<Success> {
    const answer = await this.operations.run('ForgotPasswordRepository.validateCodeRecoverPassword', {
      code,
      device,
    });
    return answer.validateCodeRecoverPassword;
  }

  async resetPassword(code: string, device: string, newPassword: string): Promise<Success> {
    const answer = await this.operations.run('ForgotPasswordRepository.resetPassword', {
      code,
      device,
      newPassword,
    });
    return answer.validateNewPasswordRecoverPassword;
  }
}
