import { Localized } from '../texts';

/** A sort as the back end knows it. */
export interface Sort {
  __typename?: 'Sort';
  id: string;
  label: string;
  ascending: boolean;
  applied: boolean;
}

/** A sort together with the key of its option on the sort sheet. */
export interface SearchSort extends Sort {
  key: string;
}

export const relevance: SearchSort = {
  __typename: 'Sort',
  key: 'relevance',
  id: '',
  label: '',
  ascending: true,
  applied: true,
};

/** The texts of the sort options by their keys. */
export function sortOptions() {
  const { title, ...options } = Localized.strings.filterAndSort.bottomSheet;
  return options as Record<string, (typeof options)[keyof typeof options]>;
}

/** The sort that an option stands for. */
export function sortParamStrategy(key: string): SearchSort | undefined {
  const option = sortOptions()[key];
  if (!option) return undefined;
  const { id, acending } = option.sort;
  return { __typename: 'Sort', id, key, label: option.label, ascending: acending, applied: true };
}

export function findSortKey(id: string, ascending: boolean): string | undefined {
  const ofId = Object.entries(sortOptions()).filter(([, { sort }]) => sort.id === id);
  return (ofId.find(([, { sort }]) => sort.acending === ascending) ?? ofId[0])?.[0];
}
