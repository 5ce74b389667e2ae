import { useEffect } from 'react';
import { AssetImage } from '~/app/components/asset-image';
import { Shimmer } from '~/app/components/shimmer';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider, sortOptions } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import {
  ButtonFilter,
  ButtonSort,
  IndicatorFilter,
  TextButtonFilter,
  TextButtonSort,
  TextFilter,
  ViewBar,
} from './chipBarStyled';
import type { SearchResultsStore } from './SearchResultsStore';

const hitSlop = { top: 4, bottom: 4 };

function FilterChip({ store }: { store: SearchResultsStore }) {
  const count = useContainer(store, state => state.filters.length);
  const { asset, color } = useTheme();
  const { buttonLabel } = Localized.strings.filterAndSort;
  return (
    <ButtonFilter
      isApplied={count > 0}
      hitSlop={hitSlop}
      accessibilityLabel={
        count > 0 ? Localized.strings.catalogue.filters.inUse(buttonLabel, count) : buttonLabel
      }
      onPress={store.handleSortFilterSelectorTap}
    >
      <AssetImage value={asset.navBar.filter} size="xxsmall" type={color.primary} />
      <TextButtonFilter isApplied={count > 0}>{buttonLabel}</TextButtonFilter>
      {count > 0 && (
        <IndicatorFilter>
          <TextFilter allowFontScaling={false}>{count}</TextFilter>
        </IndicatorFilter>
      )}
    </ButtonFilter>
  );
}

function SortChip({ store }: { store: SearchResultsStore }) {
  const sortApplied = useContainer(store, state => state.sortApplied);
  const key = useContainer(SearchProvider, state => state.sort.key);
  const { asset, color } = useTheme();
  const label = sortOptions()[key]?.label;
  return (
    <ButtonSort
      isApplied={sortApplied}
      hitSlop={hitSlop}
      accessibilityLabel={Localized.strings.catalogue.filters.sortedBy(label)}
      onPress={store.ShowBottomSheetSort}
    >
      <AssetImage value={asset.navBar.sort} size="xxsmall" type={sortApplied ? color.primary : color.black} />
      <TextButtonSort isApplied={sortApplied}>{label}</TextButtonSort>
    </ButtonSort>
  );
}

/** Fetches the filter pages' code ahead: whoever sees the chips may press them soon. */
function loadFilterPages(): void {
  const pages = [import('../filters/SortFilterSelectorPage'), import('../filters/SortFilterBottomSheet')];
  Promise.all(pages).catch(() => {});
}

/** The ways to narrow and to sort the results. */
export function ChipBar({ store }: { store: SearchResultsStore }) {
  const isFilterShown = useContainer(store, state => state.isFilterShown);
  const isLoading = useContainer(store, state => state.paginationCount?.loading ?? true);
  const { spacing } = useTheme();
  useEffect(() => {
    if (isFilterShown) loadFilterPages();
  }, [isFilterShown]);
  if (!isFilterShown && !(isLoading && store.mayFilter())) return null;
  return (
    <ViewBar
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 8, paddingHorizontal: spacing.gutter, paddingVertical: spacing.small }}
    >
      {isFilterShown ? (
        <>
          <FilterChip store={store} />
          <SortChip store={store} />
        </>
      ) : (
        <>
          <Shimmer.Box width={81} height={40} style={{ borderRadius: 20 }} />
          <Shimmer.Box width={120} height={40} style={{ borderRadius: 20 }} />
        </>
      )}
    </ViewBar>
  );
}
