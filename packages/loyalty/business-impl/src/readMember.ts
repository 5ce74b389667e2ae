import type { User } from '@zq-bc-account/business-impl/contracts';
import type { GetUserInfoRepository, OneClickMember } from '../contracts';

const FEMALE = 1;

/** What a request to join with one tap tells of the customer. */
export async function readMember(user: User, repository: GetUserInfoRepository): Promise<OneClickMember> {
  const customer = await repository.getUserInfo(user.token);
  return { name: user.name, gender: Number(user.gender) === FEMALE ? 1 : 0, ...customer };
}
