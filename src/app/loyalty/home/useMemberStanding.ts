import { LatestOnly } from '@zq-bc/ports';
import { useCallback, useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { UserProvider } from '~/app/core/session';
import { StatusCode } from '../codes';
import { getStatusCode, getZoltBalance } from '../member/memberStatus';
import { ZoltProvider } from '../ZoltProvider';
import { homeEvents } from './homeEvents';

const NOT_FOUND = 404;

interface Standing {
  isLoading: boolean;
  hasFailed: boolean;
  isActive: boolean;
  balance: string | number;
}

/** Whether the customer is an active member, and with how many points, as the programme has it. */
export function useMemberStanding(): Standing & { load: () => Promise<void> } {
  const [question] = useState(() => new LatestOnly());
  const [standing, setStanding] = useState<Standing>({
    isLoading: true,
    hasFailed: false,
    isActive: false,
    balance: 0,
  });

  const load = useCallback(async () => {
    const isLast = question.begin();
    const change = (next: Partial<Standing>) => {
      if (isLast()) setStanding(held => ({ ...held, ...next }));
    };
    change({ isLoading: true, hasFailed: false });
    const cpf = Container.get(UserProvider).state.user?.cpf ?? '';
    try {
      const token = await Container.get(ZoltProvider).getZoltToken();
      // Both are asked for at once. Whoever is no member has none.
      const points = getZoltBalance(token, cpf);
      points.catch(() => {});
      const isActive = (await getStatusCode(token, cpf)) === StatusCode.ACTIVE;
      homeEvents.memberKnown(isActive);
      const balance = isActive ? await points : 0;
      change({ isLoading: false, isActive, balance });
    } catch (failure) {
      // The programme doesn't know this customer yet.
      change({ isLoading: false, hasFailed: failure !== NOT_FOUND });
    }
  }, [question]);

  useEffect(() => {
    void load();
    return () => question.forget();
  }, [load, question]);

  return { ...standing, load };
}
