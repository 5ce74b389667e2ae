import type { User } from '@zq-bc-account/business-impl/contracts';
import type { GetUserInfoRepository, OneClickMember } from '../contracts';

const FEMALE = 1;
const EMAIL = /^[\w.-]+@([A-Za-z\d-]+\.)+[A-Za-z\d]{2,}$/;

/** What a request to join with one tap tells of the customer. */
export async function readMember(user: User, repository: GetUserInfoRepository): Promise<OneClickMember> {
  const customer = await repository.getUserInfo(user.token);
  return { name: user.name, gender: Number(user.gender) === FEMALE ? 1 : 0, ...customer };
}

/** Whether the programme knows enough of the customer: they can be reached, and by a mobile phone. */
export const canJoinWithOneTap = ({
  idWeb,
  email,
  dateOfBirth,
  phone,
}: Omit<OneClickMember, 'name' | 'gender'>) =>
  Boolean(idWeb && EMAIL.test(email ?? '') && dateOfBirth && phone?.length === 11 && phone[2] === '9');
