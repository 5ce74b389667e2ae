import { brandContacts, type EnvironmentConfig, UnprocessableEntityError } from '@zq-bc/ports';
import type { User } from '@zq-bc-account/business-impl/contracts';
import type { ContactController } from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import type { AcceptedInvite, AdherenceTermsResponse, Contact } from '../model';
import { expect, InvalidTokenError, OptOutError, OtpGenericError, OtpVerifyAcceptedError } from './errors';

/** How customers reach their brand. */
export class ContactRepositoryImpl implements ContactController {
  constructor(private readonly environment: EnvironmentConfig) {}

  async getPhone(): Promise<Contact> {
    const { phone, phoneNumber } = this.ofBrand();
    return { content: phoneNumber, label: phone };
  }

  async getEmail(): Promise<Contact> {
    const { email } = this.ofBrand();
    return { content: email, label: email };
  }

  private ofBrand() {
    const isQuor = this.environment.getFlagName().toUpperCase() === 'CALMIQUOR';
    return brandContacts[isQuor ? 'Calmiquor' : 'Calmitov'];
  }
}

export class OptOutRepositoryImpl {
  constructor(private readonly operations: Operations) {}

  async optOut({ cpf }: User): Promise<void> {
    await expect(this.operations.change('OptOutRepository.optOut', { cpf }, 'repeat'), OptOutError);
  }
}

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
