import { useEffectEvent, useLayoutEffect } from 'react';
import { useUser } from '../../providers/UserProvider';

/** The member's record. A link may lead to the account before anything has asked for it. */
export function useMemberRecord() {
  const { user, isLoadingUser, getUser } = useUser();
  const load = useEffectEvent(() => {
    if (!user.MemberNumber) void getUser();
  });
  useLayoutEffect(() => load(), []);
  return { user, isLoadingUser, getUser };
}
