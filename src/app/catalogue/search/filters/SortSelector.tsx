import { memo, useCallback } from 'react';
import { Accordion } from '~/app/components/accordion';
import { DividerGray } from '~/app/components/layout';
import type { Sort } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { AccordionHeader } from './AccordionHeader';
import { AccordionInnerItem } from './AccordionInnerItem';

interface SortSelectorProps {
  sorts: readonly Sort[];
  selectedSort?: Sort;
  onSortTap: (sort?: Sort) => void;
}

/** Each tap on the same sort goes one step on: ascending, descending, not sorted. */
export function sortStateLogic(selected: Sort | undefined, tapped: Sort): Sort | undefined {
  if (selected?.id !== tapped.id) return { ...tapped, ascending: true, applied: true };
  return selected.ascending ? { ...selected, ascending: false } : undefined;
}

/** The sorts that a result offers, as a section that opens. */
export const SortSelector = memo(function SortSelector({
  sorts,
  selectedSort,
  onSortTap,
}: SortSelectorProps) {
  const { sortHeader } = Localized.strings.filterAndSort;
  const subtitle = selectedSort?.label;
  const Header = useCallback(
    () => <AccordionHeader title={sortHeader} subtitle={subtitle} />,
    [sortHeader, subtitle],
  );
  return (
    <Accordion hasDivisor header={Header}>
      {sorts.map(sort => (
        <AccordionInnerItem
          key={sort.id}
          title={sort.label}
          checked={selectedSort?.id === sort.id}
          onItemTap={() => onSortTap(sortStateLogic(selectedSort, sort))}
        />
      ))}
      <DividerGray />
    </Accordion>
  );
});
