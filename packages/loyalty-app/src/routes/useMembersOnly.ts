import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { askToSignIn } from '../core/navigation';
import { useAuth } from '../providers/AuthProvider';

/** Who isn't signed in is led to the sign-in. */
export function useMembersOnly(): void {
  const { isLogged } = useAuth();
  useFocusEffect(
    useCallback(() => {
      if (!isLogged) askToSignIn();
    }, [isLogged]),
  );
}
