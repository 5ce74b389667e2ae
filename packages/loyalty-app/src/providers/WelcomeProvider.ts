import { useEffect, useState } from 'react';
import { firstAccessKey } from '../core/keys';
import { storage } from '../core/storage';
import { createProvider } from './createProvider';

const firstAccessStorage = storage(firstAccessKey);

function useWelcomeValue() {
  const [firstAccess, setFirstAccess] = useState(true);
  useEffect(() => {
    firstAccessStorage.getItem().then(
      stored => stored !== undefined && setFirstAccess(false),
      () => {},
    );
  }, []);

  return {
    /** Whether nobody has seen the introduction on this device; true until that has been looked up. */
    firstAccess,
    async setStorageFirstAccess(): Promise<void> {
      if (!firstAccess) return;
      setFirstAccess(false);
      await firstAccessStorage.setItem('false');
    },
  };
}

export const [WelcomeProvider, useWelcome] = createProvider(useWelcomeValue);
