import { useEffect } from 'react';
import { onBackButton } from '~/platform/backButton';

/** The back button does nothing while `blocked`. */
export function useBlockedBack(blocked: boolean): void {
  useEffect(() => (blocked ? onBackButton(() => true) : undefined), [blocked]);
}
