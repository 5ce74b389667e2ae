import { Container } from '~/app/core/container';
import { SearchProvider, type Sort } from '~/app/core/search';
import { filterEvents } from './filterEvents';
import type { SheetOption } from './sheetOptions';

export interface SortSheetParams {
  sorts?: readonly Sort[];
  eventCategory?: string;
  term?: string | null;
  onSubmit?: (sort: Sort) => void;
}

/** Puts a sort into force and hands it to the results page. */
export function applySort(option: SheetOption, { term, eventCategory, onSubmit }: SortSheetParams): void {
  const { sortParam } = option;
  const { id, label, ascending, applied } = sortParam;
  Container.get(SearchProvider).setState({ sort: sortParam });
  onSubmit?.({ id, label, ascending, applied });
  filterEvents.sorted(option, term, eventCategory);
}
