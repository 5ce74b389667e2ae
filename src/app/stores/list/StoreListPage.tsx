/*
 * Puts a search bar above the stores found, a loading view, or a placeholder that offers to ask
 * for the location. One StoreListStore, created with the page, feeds both the bar and the results:
 * typing, filters and paging call its methods, and the components redraw from its state through
 * useContainer. What stands below the bar depends first on whether there is a place to search
 * around, and only then on whether the location is still unknown.
 */
import { usePageName } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { SearchNavbar } from '~/app/catalogue/shared';
import { NavButton } from '~/app/components/header';
import { Root } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { Placeholder } from '~/app/components/placeholder';
import { Navigation } from '~/app/core/navigation';
import { type PageParams, type PageProps, useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized, pageTitles } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { onReturnToApp } from '~/platform/appState';
import { FixedMessage } from '../components/FixedMessage';
import { storeEvents } from '../storeEvents';
import { FilterButton } from './FilterButton';
import { StoreDisclaimer } from './StoreDisclaimer';
import { placeOf, StoreListStore } from './StoreListStore';
import { StoreResults } from './StoreResults';

type StoreListParams = PageParams<'StoreListPage'>;

interface StoreListProps {
  list: StoreListStore;
  params: StoreListParams;
}

const handleBack = () => Navigation.pop();
const handleBackFromModal = () => Navigation.dismissModal();

function StoreSearch({ list, params }: StoreListProps) {
  const { query, filters, hasLocationPermission } = useContainer(list, state => state);
  const { storesList, general } = Localized.strings;
  const { newHeader } = useTheme();
  const openFilters = () => {
    // Read at the moment of the press. The filter page is opened with a place, so without a chosen
    // place, a user location or a submitted text nothing opens.
    const location = placeOf(list.state);
    if (!location) return;
    Navigation.push('Filtro de Lojas', {
      onApplyFilters: list.updateFilters,
      activeFilters: filters,
      location,
      query,
    });
  };
  return (
    <SearchNavbar
      placeholder={storesList.searchStore}
      defaultValue={query}
      showTrailingButton
      hasBarCode={false}
      locatorTestId="loja"
      onValueChange={text => {
        // Filters would go on with a search that nobody sees any more.
        if (!text && query) list.handleSubmit('');
      }}
      onSubmitEditing={list.handleSubmit}
      leftActions={
        <NavButton
          icon={newHeader.backIcon}
          accessibilityLabel={general.back}
          onTap={params.isModal ? handleBackFromModal : handleBack}
        />
      }
      rightActions={
        !list.onlyFlyers && (
          <FilterButton disabled={!hasLocationPermission} counter={filters.length} onPress={openFilters} />
        )
      }
    />
  );
}

/** Finds the chain's stores: around the customer, around a place on the map, or by an address. */
export function StoreListPage({ route: { params = {} } }: PageProps<'StoreListPage'>) {
  const { moreMenu, storesList } = Localized.strings;
  // The initializer runs once, so a redraw keeps the list, its filters and its page. The flyer
  // mode is fixed here too: a title that changes later has no effect on it.
  const [list] = useState(() => new StoreListStore(params.title === moreMenu.others.tabloid));
  const { isLocating, hasLocationPermission } = useContainer(list, state => state);
  // placeOf hands out an object from the state or the one shared capital, so the reference stays
  // the same while the place does.
  const place = useContainer(list, placeOf);
  // The permission is undefined on the first render, before the effect below has called locate.
  // Without that check the no-location placeholder would show for a moment.
  const isUnknown = isLocating || hasLocationPermission === undefined;

  usePageName(pageTitles.stores);
  useVisitEffect(storeEvents.pageOpened);
  // The first call may ask the customer for permission. A return to the app passes through
  // handleReturn, which looks again without asking, and only while no user location is known. What
  // onReturnToApp gives back serves as the effect's cleanup.
  useEffect(() => {
    void list.locate(true);
    return onReturnToApp(() => list.handleReturn());
  }, [list]);

  return (
    <Root>
      <StoreSearch list={list} params={params} />
      {place ? (
        <StoreResults list={list}>
          {params.showDisclaimer && <StoreDisclaimer />}
          {list.onlyFlyers && <FixedMessage message={storesList.chooseFlyer} />}
        </StoreResults>
      ) : isUnknown ? (
        <LoadingView />
      ) : (
        <Placeholder.NoGps onTap={list.askForLocation} />
      )}
    </Root>
  );
}
