import { clock } from '@zq-bc/ports';
import { useState } from 'react';
import type { Club } from '../../content/regulations';
import { useMemberEmbedded } from '../../providers/MemberEmbeddedProvider';
import { useUser } from '../../providers/UserProvider';

/** In the order in which `updateUser` takes them */
const clubs: Club[] = ['WQ', 'KX', 'QU', 'CT'];

/** Whether somebody takes part in a partner's club: who is registering says so with all else, a member at once. */
export function useClubOptIn(club: Club, isRegistering = false) {
  const { user, updateUser } = useUser();
  const { memberEmbedded, setMember } = useMemberEmbedded();
  const [wanted, setWanted] = useState<boolean>();
  const [hasFailed, setHasFailed] = useState(false);
  const stored = Boolean(isRegistering ? memberEmbedded[`optin${club}`] : user[`OptIn_${club}_c`]);
  const isIn = wanted ?? stored;

  const toggle = async () => {
    if (isRegistering) {
      setMember({ ...memberEmbedded, [`optin${club}`]: !isIn });
      return;
    }
    setWanted(!isIn);
    setHasFailed(false);
    const moment = isIn ? '' : clock.now().toISOString();
    const [wq, kx, qu, ct] = clubs.map(each => (each === club ? moment : undefined));
    const result = await updateUser(undefined, undefined, undefined, undefined, undefined, wq, kx, qu, ct);
    setWanted(undefined);
    setHasFailed(result !== true);
  };

  return { isIn, isSaving: wanted !== undefined, hasFailed, toggle };
}
