import { useEffect, useRef, useState } from 'react';
import { useKepCoin } from '../../providers/KepCoinProvider';

/**
 * Loads the token's balance when the screen opens and, while the home may refresh, again and again. A new interval brings
 * one more load at once; where that load brings another one still, only the next turn moves. True once there is an answer.
 */
export function useCoinRefresh(): boolean {
  const { getKepCoinBalance, millisecondsToRefresh, refreshRequestOnPage } = useKepCoin();
  const isOn = refreshRequestOnPage.kepCoinHome;
  const [turn, setTurn] = useState(0);
  const [hasAnswer, setHasAnswer] = useState(false);
  const last = useRef({ interval: millisecondsToRefresh, wasExtra: false });

  // biome-ignore lint/correctness/useExhaustiveDependencies: each turn loads
  useEffect(() => {
    const isNewInterval = last.current.interval !== millisecondsToRefresh;
    const isOnlyRetimed = isNewInterval && last.current.wasExtra;
    last.current = { interval: millisecondsToRefresh, wasExtra: isNewInterval };
    if (!isOnlyRetimed) void getKepCoinBalance().then(() => setHasAnswer(true));
    if (!isOn) return;
    const timer = setTimeout(() => setTurn(count => count + 1), millisecondsToRefresh);
    return () => clearTimeout(timer);
  }, [turn, millisecondsToRefresh, isOn, getKepCoinBalance]);

  return hasAnswer;
}
