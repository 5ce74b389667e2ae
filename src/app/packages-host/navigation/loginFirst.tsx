import type { ScreenComponent, ScreenProps } from '@zq-bc/ports';
import { LoginGuard } from '~/app/components/login-guard';
import { withGuard } from '~/app/core/page/withGuard';

/** A package's screen for customers follows the session like the host's pages for them. */
export const loginFirst = (Screen: ScreenComponent, keepsInput = false): ScreenComponent =>
  withGuard(
    ({ guard: { authorized }, route }: ScreenProps & { guard: { authorized: boolean } }) =>
      authorized && <Screen route={route} />,
    LoginGuard({ popOnUnauthorized: true, keepsInput }),
  );
