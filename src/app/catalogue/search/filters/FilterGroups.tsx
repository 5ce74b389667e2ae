import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Scroll } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { addTestId } from '~/app/core/format';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { ApplyArea } from './ApplyArea';
import { FilterItem } from './FilterItem';
import { FilterModal } from './FilterModal';
import type { FilterSelectorContainer } from './FilterSelectorContainer';

interface FilterGroupsProps {
  selection: FilterSelectorContainer;
  qtyProducts?: number;
  onApply: () => void;
}

/** The groups of a filter page, and the way to apply what is chosen in them. */
export function FilterGroups({ selection, qtyProducts = 0, onApply }: FilterGroupsProps) {
  const isNewLayout = useContainer(SearchProvider, state => state.nssBottomsheetSortEnable);
  const { filters, loading, error, totalItems, modalVisible } = useContainer(selection, state => state);
  const { filterAndSort, automationTestId } = Localized.strings;

  const hasFailed = !loading && (error || !filters);
  const tryAgain = () => void selection.handleRefreshFilter();
  useRetryOnReturn(hasFailed && tryAgain);

  if (hasFailed) return <Placeholder type={Placeholder.Type.Generic} onTap={tryAgain} />;
  return (
    <Body>
      <Scroll>
        {filters?.map(filter => (
          <FilterItem
            key={filter.id}
            filter={filter}
            newDesign={isNewLayout}
            onFilterTap={valueId => selection.toggleValue(filter.id, valueId)}
          />
        ))}
        {!isNewLayout && (
          <ApplyRow>
            <Button.Primary
              expanded
              text={filterAndSort.applyFilters}
              onTap={onApply}
              {...addTestId(automationTestId.filterPage.buttonApplyFilters)}
            />
          </ApplyRow>
        )}
      </Scroll>
      {isNewLayout && (
        <>
          <FilterModal visible={modalVisible} onDismissModal={() => selection.handleDismissModal()} />
          <ApplyArea selection={selection} count={totalItems ?? qtyProducts} onApply={onApply} />
        </>
      )}
      {loading && <OverlayLoading />}
    </Body>
  );
}

const Body = styled(View)({ flex: 1 });
const ApplyRow = styled(View)(theme => ({ padding: theme.spacing.gutter }));
