import { ThemeProvider } from '@zq-bc/loyalty-app/src/kit';
import { lendPlatform } from '~/app/loyalty/embedded/lendPlatform';
import type { Family } from '../families';

lendPlatform();

/** Examples in the programme's own theme, which is the same in both brands. */
export const inKit = (family: Family): Family =>
  Object.fromEntries(
    Object.entries(family).map(([title, Example]) => [
      title,
      () => (
        <ThemeProvider>
          <Example />
        </ThemeProvider>
      ),
    ]),
  );
