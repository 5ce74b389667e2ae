import { useContainer } from '~/app/core/StateContainer';
import { BlackFridayProvider } from '../black-friday';

/** The categories' colour in each part of the Black Friday season. */
const COLOR_BLACK_FRIDAY: Partial<Record<string, string>> = {
  heat: 'turquesa',
  blackfriday: 'turquesa',
  cyberweek: 'purple',
};

export const useCategoryTint = (): string | undefined =>
  useContainer(BlackFridayProvider, ({ enable, typeBlackFriday }) =>
    enable ? COLOR_BLACK_FRIDAY[typeBlackFriday ?? ''] : undefined,
  );
