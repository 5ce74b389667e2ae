import { type Refinement, useCatalog } from '../../../providers/CatalogProvider';
import { useFilter } from '../../../providers/FilterProvider';
import { useSort } from '../../../providers/SortProvider';

/** Narrows the search for rewards by one more choice. */
export function useRefine() {
  const { updateFilter, search } = useFilter();
  const { setSearchUrl } = useCatalog();
  return ({ label, link }: Refinement): void => {
    updateFilter(label, link);
    setSearchUrl(`search${link}`);
    void search(`search${link}`);
  };
}

/** Nothing of an earlier search counts any more. */
export function useNewSearch() {
  const { cleanFilter, setSearchTerm } = useFilter();
  const { cleanSort } = useSort();
  return (): void => {
    cleanFilter();
    cleanSort();
    setSearchTerm('');
  };
}
