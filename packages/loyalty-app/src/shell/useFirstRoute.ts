import { useEffect, useEffectEvent, useState } from 'react';
import { firstAccessKey } from '../core/keys';
import { loggedStorage } from '../core/session';
import { storage } from '../core/storage';
import { useAuth } from '../providers/AuthProvider';

const firstAccessStorage = storage(firstAccessKey);

/** Where the programme's own app begins; nothing until it is known who has signed in on this device. */
export function useFirstRoute(): 'Home' | 'OnboardingApp' | undefined {
  const { isRestored, isLogged, setIsLogged, setAccessControl } = useAuth();
  const [isNew, setIsNew] = useState<boolean>();

  const check = useEffectEvent(async () => {
    const read = Promise.all([firstAccessStorage.getItem(), loggedStorage.getItem()]);
    const [firstAccess, wasLogged] = await read.catch(() => []);
    if (firstAccess !== undefined && wasLogged !== true) {
      setIsLogged(false);
      setAccessControl(false);
    }
    setIsNew(firstAccess === undefined);
  });
  useEffect(() => {
    if (isRestored) void check();
  }, [isRestored]);

  if (isNew === undefined) return undefined;
  return isNew && !isLogged ? 'OnboardingApp' : 'Home';
}
