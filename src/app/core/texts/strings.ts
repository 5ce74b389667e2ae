import { automationTestId } from './groups/automationTestId';
import { components } from './groups/components';
import { buy, errors, general, headerSimple, jwtError } from './groups/general';
import { home, hotpage, lgpd, lgpdInfoDetail, showCase, zivo } from './groups/home';
import { placeholder } from './groups/placeholder';
import { filterAndSort, searchResult, searchVoice } from './groups/search';
import type { laterStrings } from './laterStrings';

/** The texts that are there at start: those of the first screen, and of what may come over it. */
export const commonStrings = {
  automationTestId,
  buy,
  components,
  errors,
  filterAndSort,
  general,
  headerSimple,
  home,
  hotpage,
  lgpd,
  lgpdInfoDetail,
  login: { jwtError },
  placeholder,
  searchResult,
  searchVoice,
  showCase,
  zivo,
};

type Later = typeof laterStrings;
export type Strings = Omit<typeof commonStrings, keyof Later> & Later;

/** Complete once the first page has opened. */
export const calmiquorStrings = { ...commonStrings } as Strings;
export const calmitovStrings = { ...commonStrings } as Strings;

export function addStrings({ laterStrings, calmitovLaterStrings }: typeof import('./laterStrings')): void {
  Object.assign(calmiquorStrings, laterStrings);
  Object.assign(calmitovStrings, calmitovLaterStrings);
}

/** Fetches the texts of all other screens. */
export const loadStrings = (): Promise<void> => import('./laterStrings').then(addStrings);
