import { captureException } from '~/app/core/logging';
import type { LoginRoute } from './loginParams';

/** `AuthProvider` decides which login page opens. Whoever opens one directly has made a mistake. */
export function checkOpener({ params }: LoginRoute): void {
  if (params?.navigateFromProvider) return;
  captureException(new Error('Navigate to Login using navigateToLogin method from AuthProvider'));
}
