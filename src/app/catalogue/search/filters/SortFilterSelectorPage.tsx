import { useState } from 'react';
import { SafeRoom } from '~/app/components/foot-room';
import { useCloseOnBack } from '~/app/components/header';
import { Container } from '~/app/core/container';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { type PageProps, useVisitEffect } from '~/app/core/page';
import { useStripColor } from '~/app/core/StatusStrip';
import { SearchProvider, type Sort } from '~/app/core/search';
import { styled, useTheme } from '~/app/core/theme';
import type { SearchInput } from '../results/loadResults';
import { FilterGroups } from './FilterGroups';
import { FilterHeader } from './FilterHeader';
import { FilterSelectorContainer } from './FilterSelectorContainer';
import { filterEvents } from './filterEvents';
import { convertFilterToFilterInput, type Filter, type FilterInput } from './filterModel';

export interface FilterAnswer {
  appliedFilters: FilterInput[];
  /** All groups, to open the page with next time. */
  filters: readonly Filter[];
  totalItems: number;
}

export interface SortFilterSelectorParams {
  term?: string | null;
  categoryId?: number | string | null;
  /** What the search keeps to besides. */
  scope?: SearchInput;
  filters?: readonly Filter[];
  /** How many products the search finds as it is. */
  qtyProducts?: number;
  /** Only handed back to `onSubmit`: the page has no choice of sort. */
  sorts?: readonly Sort[];
  onNewSubmit?: (answer: FilterAnswer) => void;
  onSubmit?: (sort: Sort | undefined, filters: FilterInput[]) => void;
  onCloseFilter?: (filters?: readonly Filter[], qtyProducts?: number) => void;
}

/** Narrows a product search. What is chosen here counts once the customer applies it. */
export function SortFilterSelectorPage({ route: { key, params = {} } }: PageProps<'SortFilterSelectorPage'>) {
  const { term, filters: givenFilters, qtyProducts, sorts, onNewSubmit, onSubmit, onCloseFilter } = params;
  const [selection] = useState(() => {
    const onError = ({ message }: Error) => showError(message, { offsetHeight: 1 });
    return new FilterSelectorContainer({ ...params, onError });
  });
  useVisitEffect(() => filterEvents.pageViewed());
  useStripColor(useTheme().color.white);

  const close = () => {
    if (!Navigation.close(key)) return;
    if (Container.get(SearchProvider).state.nssBottomsheetSortEnable)
      onCloseFilter?.(givenFilters, qtyProducts);
  };
  useCloseOnBack(true, close);

  const apply = () => {
    if (!Navigation.close(key)) return;
    const { selectedFilters, filters = [], totalItems = qtyProducts ?? 0 } = selection.state;
    filterEvents.applied(selectedFilters, term);
    const appliedFilters = convertFilterToFilterInput(selectedFilters);
    if (onNewSubmit) onNewSubmit({ appliedFilters, filters, totalItems });
    else
      onSubmit?.(
        sorts?.find(({ applied }) => applied),
        appliedFilters,
      );
  };

  return (
    <Screen edges={['bottom']}>
      <FilterHeader selection={selection} onClose={close} />
      <FilterGroups selection={selection} qtyProducts={qtyProducts} onApply={apply} />
    </Screen>
  );
}

const Screen = styled(SafeRoom)(theme => ({ flex: 1, backgroundColor: theme.color.white }));
