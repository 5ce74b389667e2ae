import type { ScreenComponent, ScreenProps } from '@zq-bc/ports';
import { LoginGuard } from '~/app/components/login-guard';
import { withGuard } from '~/app/core/page/withGuard';

const guard = LoginGuard({ popOnUnauthorized: true });

/** A package's screen for customers follows the session like the host's pages for them. */
export const loginFirst = (Screen: ScreenComponent): ScreenComponent =>
  withGuard(
    ({ guard: { authorized }, route }: ScreenProps & { guard: { authorized: boolean } }) =>
      authorized && <Screen route={route} />,
    guard,
  );
