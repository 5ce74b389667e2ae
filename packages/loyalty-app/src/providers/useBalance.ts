import { useEffect } from 'react';
import { loadBalance } from '../store/balance';
import { dispatch, useSelector } from '../store/store';
import { useMain } from './MainProvider';

/** The member's points, which are asked for where nobody has done so yet. */
export function useBalance() {
  const { memberNumberContext } = useMain();
  const { balance, balanceFormated, error } = useSelector(state => state.balance);
  const isHeld = balanceFormated !== '';

  useEffect(() => {
    if (!isHeld) dispatch(loadBalance(memberNumberContext));
  }, [isHeld, memberNumberContext]);

  return {
    balance,
    balanceFormated,
    isHeld,
    hasFailed: error && !isHeld,
    load: () => dispatch(loadBalance(memberNumberContext)),
    /** Undecided until the points are known */
    covers: (points: number) => (isHeld ? balance >= points : undefined),
  };
}
