import type { ForgotPasswordRepository, RecoveryRequest, RecoveryResult } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { isPassword } from './isPassword';

interface Success {
  success: boolean;
}

export class ForgotPasswordRepositoryImpl implements ForgotPasswordRepository {
  /** Whose password it is. */
  private cpf = '';

  constructor(private readonly operations: Operations) {}

  async recoveryPassword(request: RecoveryRequest, rcToken: string): Promise<RecoveryResult> {
    this.cpf = request.cpf;
    const answer = await this.operations.run('ForgotPasswordRepository.recoveryPassword', {
      ...request,
      rcToken,
    });
    return answer.newRecoverPassword;
  }

  async validateCodeRecoverPassword(code: string, device: string): Promise<Success> {
    const key = 'ForgotPasswordRepository.validateCodeRecoverPassword';
    const answer = await this.operations.change(key, { code, device }, 'repeat');
    return answer.validateCodeRecoverPassword;
  }

  async resetPassword(code: string, device: string, newPassword: string): Promise<Success> {
    const change = { code, device, newPassword };
    const key = 'ForgotPasswordRepository.resetPassword';
    const answer = await this.operations.change(key, change, async failure =>
      (await isPassword(this.operations, this.cpf, newPassword, failure))
        ? { validateNewPasswordRecoverPassword: { success: true } }
        : undefined,
    );
    return answer.validateNewPasswordRecoverPassword;
  }
}
