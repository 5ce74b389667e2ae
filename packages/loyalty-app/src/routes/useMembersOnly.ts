import { useEffect } from 'react';
import { navigate } from '../core/navigation';
import { useAuth } from '../providers/AuthProvider';

/** Who isn't signed in is led to the sign-in. */
export function useMembersOnly(): void {
  const { isLogged } = useAuth();
  useEffect(() => {
    if (!isLogged) navigate('Welcome');
  }, [isLogged]);
}
