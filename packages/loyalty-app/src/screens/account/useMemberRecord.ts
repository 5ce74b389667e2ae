import { useLayoutEffect } from 'react';
import { useUser } from '../../providers/UserProvider';

/** The member's record. A link may lead to the account before anything has asked for it. */
export function useMemberRecord() {
  const { user, isLoadingUser, getUser, findUser } = useUser();
  useLayoutEffect(() => findUser(), [findUser]);
  return { user, isLoadingUser, getUser };
}
