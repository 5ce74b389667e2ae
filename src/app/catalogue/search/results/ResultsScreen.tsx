import { usePageName } from '@zq-bc/design-system';
import { Keyboard, View } from 'react-native';
import { Freightmeter } from '~/app/benefits/shared';
import { closeOnLeave, useCloseOnBack } from '~/app/components/header';
import { Inert } from '~/app/components/inert';
import { useClosePage } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { Product } from '../../Product';
import { SearchHistoryOverlay } from '../suggestions/SearchHistoryOverlay';
import { CategoryHeading } from './CategoryHeading';
import { ChipBar } from './ChipBar';
import { ListingShimmer } from './ListingShimmer';
import type { SearchResult } from './loadResults';
import { PaginationCounter } from './PaginationCounter';
import { ResultsSearchBar } from './ResultsSearchBar';
import { SearchResultsList } from './SearchResultsList';
import type { SearchResultsStore } from './SearchResultsStore';

interface ResultsScreenProps {
  store: SearchResultsStore;
  screenName: string;
  onSuccess: (result: SearchResult) => void;
  onProductTap: (product: Product, position?: number) => void;
}

/** The results, and over them what searches, narrows and sorts. */
export function ResultsScreen({ store, screenName, onSuccess, onProductTap }: ResultsScreenProps) {
  const { params } = store;
  // Else nobody would hear what the products are for.
  usePageName(params.searchPlaceholder);
  const closePage = useClosePage();
  const state = useContainer(store, all => all);
  const { term, categoryId, campaignId, isOverlayShown } = state;
  const isNewLayout = useContainer(SearchProvider, settings => settings.nssBottomsheetSortEnable);
  const isAmongOthers = Boolean(term && (categoryId || campaignId));
  const startNewSearch = params.hideSearchBar ? undefined : store.startNewSearch;

  const closeOverlay = () => {
    Keyboard.dismiss();
    store.handleSearchHistoryClose();
  };
  const handleBack = () => {
    if (isOverlayShown) closeOverlay();
    else closePage();
  };
  useCloseOnBack(isOverlayShown, closeOverlay);

  return (
    <Page {...closeOnLeave(closeOverlay).area}>
      {!params.hideSearchBar && <ResultsSearchBar store={store} onBack={handleBack} />}
      <Results>
        <Freightmeter />
        {/* It lies over what follows, and a keyboard comes to it first. */}
        <SearchHistoryOverlay
          visible={isOverlayShown}
          searchTerm={state.searchTerm}
          screenName={screenName}
          onTapTerm={params.isZivo ? store.handleZivoSearch : store.handleSearch}
          onTapGoToReminder={params.onTapGoToReminder ? store.createReminder : undefined}
          onClose={closeOverlay}
        />
        <Inert isOn={isOverlayShown} style={{ flex: 1 }}>
          {categoryId ? <CategoryHeading categoryId={categoryId} categoryName={params.categoryName} /> : null}
          {isNewLayout && <ChipBar store={store} />}
          <PaginationCounter count={state.paginationCount} term={term} />
          {state.isReady ? (
            <SearchResultsList
              {...params}
              {...{ term, categoryId, campaignId, screenName, onSuccess, onProductTap }}
              searches={state.searches}
              sort={state.sort}
              filters={state.filters}
              link={state.link}
              deviceId={state.deviceId}
              enableMarketplace={state.enableMarketplace}
              zivoResultTerm={state.zivoResultTerm}
              bannerResultExpiration={params.expiration}
              setPaginationCount={store.setPaginationCount}
              onBrandTap={store.onBrandTap}
              zivoCleanTerm={store.zivoCleanTerm}
              onNewSearch={isAmongOthers ? store.searchEverywhere : startNewSearch}
              newSearchText={isAmongOthers ? Localized.strings.searchResult.searchEverywhere : undefined}
            />
          ) : (
            <ListingShimmer {...params} {...{ term, categoryId, campaignId }} />
          )}
        </Inert>
      </Results>
    </Page>
  );
}

const Page = styled(View)(theme => ({ flex: 1, backgroundColor: theme.color.white }));
const Results = styled(View)({ flex: 1 });
