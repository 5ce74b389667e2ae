import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { startOver } from '../../core/navigation';
import { openLink } from '../../core/openLink';
import { useAuth } from '../../providers/AuthProvider';
import { usePartnerRedirect } from '../../providers/PartnerRedirectProvider';
import { useUser } from '../../providers/UserProvider';
import { type JoinedBrand, keyOf } from './onlineBrand';

const MOST_REQUESTS = 6;

/**
 * Asks for the member's own link to a brand, one request at a time, and opens it. Who leaves hears no more of it. What it
 * gives begins the next request at once.
 */
export function usePartnerLink(
  partner: JoinedBrand,
  visitor: string | undefined,
  onFail: () => void,
): () => void {
  const { createPartnerRedirect, setRedirectId } = usePartnerRedirect();
  const { isLogged } = useAuth();
  const { user, getUser } = useUser();
  const isKnown = !isLogged || Boolean(user.PartyNumber);
  const memberId = isLogged ? user.LoyMemberId && String(user.LoyMemberId) : visitor;
  const fail = useEffectEvent(onFail);
  const requests = useRef(0);
  const [turn, setTurn] = useState(0);

  const find = useCallback(
    async (isOpen: () => boolean) => {
      while (memberId && isOpen() && requests.current < MOST_REQUESTS) {
        requests.current += 1;
        const { currency, commissionGroup } = partner;
        const link = await createPartnerRedirect(memberId, keyOf(partner), currency, commissionGroup);
        if (link) return link;
      }
      return undefined;
    },
    [createPartnerRedirect, memberId, partner],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn asks anew
  useEffect(() => {
    let isOpen = true;
    const leadOn = async () => {
      // The record brings the number, and with it another turn.
      if (!isKnown && !(await getUser())) return;
      const link = await find(() => isOpen);
      if (!isOpen) return;
      if (link) {
        await openLink(link);
        startOver('Home');
      } else fail();
    };
    void leadOn();
    return () => {
      isOpen = false;
      setRedirectId('');
    };
  }, [find, getUser, isKnown, setRedirectId, turn]);
  return () => setTurn(turn + 1);
}
