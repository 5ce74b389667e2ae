import type { Operations } from '../../endpoints.generated';
import type { AcceptedInvite } from '../model';
import { OtpGenericError, OtpVerifyAcceptedError } from './errors';

/** Accepts an invitation with the code that came to the invited phone. */
export class OtpRepositoryImpl {
  constructor(private readonly operations: Operations) {}

  async verifyToken(
    caregiver_phone: string,
    token: string,
    caregiver_cpf: string,
    caregiver_name: string,
  ): Promise<AcceptedInvite> {
    const data = {
      caregiver_cpf,
      caregiver_vuc_code: null,
      caregiver_customer_id: null,
      caregiver_legacy_id: null,
      caregiver_name,
      caregiver_phone,
      token,
    };
    const answer = this.operations.change('adherence.caregiver.verifyToken', { data }, 'repeat');
    const { validateCaregiverToken: result } = await answer.catch(cause => {
      throw new OtpGenericError({ cause });
    });
    if (result.description === 'caregiver_token_expired') throw new OtpVerifyAcceptedError();
    if (result.description || !result.member_caregiver_info) throw new OtpGenericError();
    return result.member_caregiver_info;
  }
}
