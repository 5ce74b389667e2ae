import { closeOnLeave, NavButton } from '~/app/components/header';
import { HSeparator } from '~/app/components/layout';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { SearchNavbar } from '../bar/SearchNavbar';
import type { SearchResultsStore } from './SearchResultsStore';

interface ResultsSearchBarProps {
  store: SearchResultsStore;
  onBack: () => void;
}

/** The search bar over the results: it searches in place, and inside an offer among the offer's products. */
export function ResultsSearchBar({ store, onBack }: ResultsSearchBarProps) {
  const { term, zivoResultTerm, isFilterShown, barVersion, isBarFocused } = useContainer(
    store,
    state => state,
  );
  const isNewLayout = useContainer(SearchProvider, state => state.nssBottomsheetSortEnable);
  const { newHeader, asset } = useTheme();
  const { general, zivo, searchResult, filterAndSort } = Localized.strings;
  const { isZivo, onTapGoToReminder, searchPlaceholder } = store.params;

  const field = {
    autoFocus: isBarFocused,
    hasBarCode: !onTapGoToReminder,
    showTrailingButton: !isNewLayout,
    onValueChange: store.setSearchValue,
    onFocus: store.handleSearchNavbarFocus,
    ...(!isNewLayout && closeOnLeave(store.hideOverlay).field),
  };
  if (isZivo) {
    return (
      <SearchNavbar
        {...field}
        key={barVersion}
        isFloatingHeader
        placeholder={zivo.search}
        defaultValue={zivoResultTerm}
        onSubmitEditing={store.handleZivoSearch}
      />
    );
  }
  return (
    <SearchNavbar
      {...field}
      key={barVersion}
      placeholder={searchPlaceholder ?? general.search}
      defaultValue={term ?? ''}
      onSubmitEditing={store.handleSearch}
      leftActions={
        <NavButton
          icon={isNewLayout && onTapGoToReminder ? asset.navBar.close : newHeader.backIcon}
          accessibilityLabel={general.back}
          onTap={onBack}
        />
      }
      rightActions={
        <>
          {!isNewLayout && <HSeparator width={4} />}
          {!isNewLayout && isFilterShown && (
            <NavButton
              icon={asset.navBar.filter}
              accessibilityLabel={filterAndSort.buttonLabel}
              onTap={store.handleSortFilterSelectorTap}
            />
          )}
          <NavButton
            showProductQty
            icon={newHeader.cartIcon}
            accessibilityLabel={searchResult.cartButton.accessibilityLabel}
            onTap={() => Navigation.push('CartPage')}
          />
        </>
      }
    />
  );
}
