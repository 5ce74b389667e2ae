import { isSuggestions, type Zivo } from '../state/offerSections';

/** Whether an offer stands for the suggestions that need the customer's consent. */
export const isLocked = ({ description }: Zivo, section: string | undefined, agreement: boolean): boolean =>
  !agreement && !description && isSuggestions(section);
