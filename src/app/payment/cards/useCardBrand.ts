import { useEffect, useState } from 'react';
import { cleanCreditCard } from '~/app/core/format';
import { useQuery } from '~/app/core/query';

/** The text as it was when it last stayed the same for so many milliseconds. */
function useDebounced(text: string, wait: number): string {
  const [settled, setSettled] = useState(text);
  useEffect(() => {
    const timer = setTimeout(setSettled, wait, text);
    return () => clearTimeout(timer);
  }, [text, wait]);
  return settled;
}

export const SHORTEST_NUMBER = 13;
const TYPING_PAUSE = 1000;

/** Looks up whose card it is, while its number is typed. */
export function useCardBrand(shortestNumber = SHORTEST_NUMBER) {
  const [typed, setDigits] = useState('');
  const digits = useDebounced(typed, TYPING_PAUSE);
  const question = digits.length >= shortestNumber ? { creditCardNumber: digits } : null;
  const brand = useQuery('credit-card-type', question, { fetchPolicy: 'no-cache' });
  return {
    checkingCard: brand.loading,
    creditCardType: brand.data?.creditCardType ?? undefined,
    handleCardValueChange: (text = '') => setDigits(cleanCreditCard(text)),
  };
}

export type CardBrand = ReturnType<typeof useCardBrand>;
