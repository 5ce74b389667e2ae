import { useState } from 'react';
import { createProvider } from './createProvider';

/** Lasts as long as the app runs, also while the programme is closed: it limits what a person may ask. */
let counter = 0;

function useSerasaValue() {
  const [serasaCounter, setCounter] = useState(counter);
  return {
    serasaCounter,
    setSerasaCounter(count: number): void {
      counter = count;
      setCounter(count);
    },
  };
}

/** How often the credit bureau has been asked who registers */
export const [SerasaProvider, useSerasa] = createProvider(useSerasaValue);
