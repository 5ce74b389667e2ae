import {
  type AcceleratorItem,
  type LoyaltyStatusFlag,
  ONECLICK_STATUS,
  type OneClickMember,
} from './recordContracts';

const { RECEIVED, CONCLUDED, ERROR } = ONECLICK_STATUS;

/** Whether the programme's pages for members are theirs already. */
export const isActive = (flag?: LoyaltyStatusFlag | null): boolean =>
  Boolean(flag?.optInFlag && flag.zoltFlag);

/** Who has just been taken in by one tap is a member, too. */
export const isMember = (flag?: LoyaltyStatusFlag | null): boolean =>
  flag?.oneclickStatusCode === CONCLUDED || isActive(flag);

/** Whether an offer may invite them to join. */
export const isInvited = (flag?: LoyaltyStatusFlag | null): boolean => {
  const code = flag?.oneclickStatusCode;
  return code === ERROR || (code !== RECEIVED && !isMember(flag));
};

/** Whether an accelerator says how many points it brings, and for how much money. */
export const hasRate = ({ points, amountValue }: AcceleratorItem): boolean => Boolean(points && amountValue);

const EMAIL = /^[\w.-]+@([A-Za-z\d-]+\.)+[A-Za-z\d]{2,}$/;

/** Whether the programme knows enough of the customer: they can be reached, and by a mobile phone. */
export const canJoinWithOneTap = ({
  idWeb,
  email,
  dateOfBirth,
  phone,
}: Partial<Omit<OneClickMember, 'name' | 'gender'>>) =>
  Boolean(idWeb && EMAIL.test(email ?? '') && dateOfBirth && phone?.length === 11 && phone[2] === '9');
