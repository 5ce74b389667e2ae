import { useEffect } from 'react';
import { useMain } from '../../providers/MainProvider';
import { loadBalance } from '../../store/balance';
import { dispatch, useSelector } from '../../store/store';

/** The member's points, which are asked for where nobody has done so yet. */
export function useBalance() {
  const { memberNumberContext } = useMain();
  const { balance, balanceFormated, error } = useSelector(state => state.balance);
  const isHeld = balanceFormated !== '';

  useEffect(() => {
    if (!isHeld) dispatch(loadBalance(memberNumberContext));
  }, [isHeld, memberNumberContext]);

  return {
    balanceFormated,
    hasFailed: error && !isHeld,
    load: () => dispatch(loadBalance(memberNumberContext)),
    /** Undecided until the points are known */
    covers: (points: number) => (isHeld ? balance >= points : undefined),
  };
}
