import { useEffect } from 'react';
import { useKepCoin } from '../../providers/KepCoinProvider';

/** Loads fees and price for a conversion. The price moves, so it is asked for again while the form is open. */
export function useQuote() {
  const { getFees, getPrices, millisecondsToRefresh, refreshRequestOnPage, ...coin } = useKepCoin();
  const isOn = refreshRequestOnPage.kepCoinConversion;

  useEffect(() => void getFees(), [getFees]);
  useEffect(() => {
    void getPrices();
    if (!isOn) return;
    // biome-ignore lint/plugin: asks again, counts nothing
    const timer = setInterval(() => void getPrices(), millisecondsToRefresh);
    return () => clearInterval(timer);
  }, [getPrices, isOn, millisecondsToRefresh]);

  const isKnown = coin.price > 0 && (coin.zoltFee !== null || coin.kepCoinFee !== null);
  return {
    isKnown,
    isLoading: !isKnown && (coin.loadingPrices || coin.loadingRates),
    load() {
      void getFees();
      void getPrices();
    },
  };
}
