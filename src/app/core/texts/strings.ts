import { automationTestId } from './groups/automationTestId';
import { components } from './groups/components';
import { buy, errors, general, headerSimple, jwtError } from './groups/general';
import { globalAddress } from './groups/globalAddress';
import { home, hotpage, lgpd, lgpdInfoDetail, showCase, zivo } from './groups/home';
import { placeholder } from './groups/placeholder';
import {
  categories,
  discountCombo,
  discountComboPage,
  filterAndSort,
  searchResult,
  searchVoice,
  sqa,
} from './groups/search';
import type { laterStrings } from './laterStrings';

/** The texts that are there from the first line of code on, also when the others can't be fetched. */
export const commonStrings = {
  automationTestId,
  buy,
  categories,
  components,
  discountCombo,
  discountComboPage,
  errors,
  filterAndSort,
  general,
  globalAddress,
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
  sqa,
  zivo,
};

type Later = typeof laterStrings;
export type Strings = Omit<typeof commonStrings, keyof Later> & Later;

/** Complete soon after the first screen, and before any page that loads when it is opened. */
export const calmiquorStrings = { ...commonStrings } as Strings;
export const calmitovStrings = { ...commonStrings } as Strings;

export function addStrings({ laterStrings, calmitovLaterStrings }: typeof import('./laterStrings')): void {
  Object.assign(calmiquorStrings, laterStrings);
  Object.assign(calmitovStrings, calmitovLaterStrings);
}

/** Fetches the texts of all other screens. */
export const loadStrings = (): Promise<void> => import('./laterStrings').then(addStrings);
