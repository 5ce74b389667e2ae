import {
  buy,
  failedPage,
  filterAndSort,
  globalAddress,
  searchResult,
  searchVoice,
} from './groups/firstScreen';
import { firstTestIds } from './groups/firstTestIds';
import { errors, flashMessage, general, headerSimple, jwtError } from './groups/general';
import type { laterStrings } from './laterStrings';

/** The texts that are there from the first line of code on, also when the others can't be fetched. */
export const commonStrings = {
  automationTestId: firstTestIds,
  buy,
  components: { flashMessage },
  errors,
  filterAndSort,
  general,
  globalAddress,
  headerSimple,
  login: { jwtError },
  placeholder: { error: failedPage },
  searchResult,
  searchVoice,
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
