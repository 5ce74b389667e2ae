import { TitleFocus } from '@zq-bc/design-system';
import { useTask } from '@zq-bc/ports';
import { useState } from 'react';
import { Root, Scroll, VBox } from '~/app/components/layout';
import { OverlayLoading } from '~/app/components/loading';
import { styledText } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { PaginationToGraphQLMapper } from '~/app/core/enums';
import { query } from '~/app/core/graphql';
import { Navigation } from '~/app/core/navigation';
import type { PageParams, PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { AnimatedToast } from './AnimatedToast';
import { StoreFilterFooter } from './StoreFilterFooter';
import { StoreFilterOptions } from './StoreFilterOptions';
import { StoreFiltersToGraphQLMapper } from './StoreFiltersToGraphQLMapper';
import { type FilterIds, STORE_BUTTON_PRESSED } from './storeFilters';

type FilterParams = PageParams<'Filtro de Lojas'>;

const StoreFilterPageTitle = styledText('xxMedium', 'bold', ({ color, spacing }) => ({
  marginTop: spacing.medium,
  color: color.store.black,
}));

/** Gives nothing when nobody knows, of which the customer has been told. */
async function countStores(filters: FilterIds, { location, query: text }: FilterParams) {
  const { latitude, longitude } = location;
  const answer = await query('list-store', {
    pagination: Container.get(PaginationToGraphQLMapper).map(),
    filters: Container.get(StoreFiltersToGraphQLMapper).map(filters),
    location: { latitude, longitude },
    query: text,
  });
  return answer.error ? undefined : answer.data.listStore.pagination.total;
}

/** Chooses what the store list shows, and makes sure that something is left to show. */
export function StoreFilterPage({ route }: PageProps<'Filtro de Lojas'>) {
  const { params, key } = route;
  const [selection, setSelection] = useState<FilterIds>(params?.activeFilters ?? []);
  const [hasApplied, setApplied] = useState(STORE_BUTTON_PRESSED.isPressed);
  const [isChecking, start] = useTask();
  const [isToastShown, setToastShown] = useState(false);
  if (!params) return null;

  const apply = async () => {
    STORE_BUTTON_PRESSED.isPressed = true;
    setApplied(true);
    const total = await countStores(selection, params);
    if (total === 0) setToastShown(true);
    // Whoever has left the page meanwhile keeps the filters as they were.
    else if (total && Navigation.close(key)) params.onApplyFilters(selection);
  };

  return (
    <Root>
      <Scroll>
        <VBox>
          <TitleFocus>
            <StoreFilterPageTitle role="heading">
              {Localized.strings.stores.filter.title}
            </StoreFilterPageTitle>
          </TitleFocus>
          <StoreFilterOptions activeFilters={selection} updateFilters={setSelection} />
        </VBox>
      </Scroll>
      <StoreFilterFooter
        count={selection.length}
        isPressedButton={hasApplied}
        onPressApply={() => void start(apply)}
        onPressClear={() => setSelection([])}
      />
      <AnimatedToast
        isVisible={isToastShown}
        onClose={() => setToastShown(false)}
        icon="icon.custom.warning"
        text={Localized.strings.stores.filter.nothing}
      />
      {isChecking && <OverlayLoading />}
    </Root>
  );
}
