import { UnprocessableEntityError } from '@zq-bc/ports';
import {
  type GetUserInfoRepository,
  type LoyaltyCustomer,
  type OldRegisterRepository,
  ONECLICK_STATUS,
  type OneClickMember,
  type RegisterOneClickRepository,
} from '../../contracts';
import type { Operations } from '../../endpoints.generated';
import { reword } from './reword';

const refuseToken = reword(UnprocessableEntityError, 'Token Inválido');

export class GetUserRepositoryImpl implements GetUserInfoRepository {
  constructor(private readonly operations: Operations) {}

  async getUserInfo(token?: string | null): Promise<LoyaltyCustomer | null> {
    const answer = await this.operations
      .run('GetUserInfoRepository.getUserInfo', { token })
      .catch(refuseToken);
    return answer.getZoltCustomerData;
  }
}

/** Asks to join with one tap, with what the programme knows of the customer already. */
export class RegisterOneClickRepositoryImpl implements RegisterOneClickRepository {
  constructor(private readonly operations: Operations) {}

  async registerUserOneClick(token: string | null | undefined, member: OneClickMember): Promise<number> {
    const { name, gender, email, phone, dateOfBirth, zipcode } = member;
    const [firstName = '', ...others] = name.split(' ');
    const user = {
      firstName,
      lastName: others.join(' ') || name,
      gender: gender === 0 ? 'MASCULINE' : 'FEMININE',
      ...{ email, phone, dateOfBirth, zipcode },
    };
    const findRequest = async () => {
      const answer = await this.operations.run('GetStatusFlagRepository.getStatusFlag', { token });
      const { oneclickStatusCode } = answer.newCheckZoltFlag ?? {};
      const isHeld = oneclickStatusCode && oneclickStatusCode !== ONECLICK_STATUS.ERROR;
      return isHeld ? { updateZoltOneClick: { oneclickStatusCode } } : undefined;
    };
    const answer = await this.operations
      .change('RegisterOneClickRepository.registerUserOneClick', { token, user }, findRequest, {
        sameAs: JSON.stringify(user),
      })
      .catch(refuseToken);
    return answer.updateZoltOneClick.oneclickStatusCode;
  }
}

/** Joins by the programme's flag, for those of whom it knows too little. */
export class OldRegisterRepositoryImpl implements OldRegisterRepository {
  constructor(private readonly operations: Operations) {}

  async oldRegisterUser(token?: string | null): Promise<{ name: string; value: boolean }> {
    const body = { token, flag: { name: 'ZOLT_APP', value: true } };
    const answer = await this.operations
      .change('OldRegisterRepository.oldRegisterUser', body, 'repeat')
      .catch(reword(UnprocessableEntityError, ''));
    return answer.updateZoltFlag;
  }
}
