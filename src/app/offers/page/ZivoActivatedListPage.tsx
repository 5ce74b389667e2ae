import { useEffect, useState } from 'react';
import { FlatList, RefreshControl, View } from 'react-native';
import { Root, VSeparator } from '~/app/components/layout';
import { LoadingView } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Body, H1 } from '~/app/components/typography';
import { Container } from '~/app/core/container';
import { Navigation, TAB_BAR } from '~/app/core/navigation';
import { useVisitEffect } from '~/app/core/page';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { LocalDataSource } from '~/app/core/storage';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { LoginInvitation } from '../card/LoginInvitation';
import { NewSectionListItemContainer } from '../card/NewSectionListItemContainer';
import { openProducts } from '../card/openOffer';
import { offerEvents } from '../offerEvents';
import { toCardRows, type ZivoCardRow } from '../state/offerSections';
import { ZivoProvider } from '../state/ZivoProvider';

const DISPLAY_ZIVO_ITEM_MODE_VERTICAL = 'displayZivoItemModeVertical';

const openOffers = () => Navigation.navigate(TAB_BAR, { screen: 'offer' });

/** The offers that hold for the customer's next purchase. */
export function ZivoActivatedListPage() {
  const { fetch: load } = Container.get(ZivoProvider);
  const fetch = useContainer(ZivoProvider, state => state.fetch);
  const activated = useContainer(ZivoProvider, state => state.activatedZivo);
  useRetryOnReturn(Boolean(fetch.error) && load);
  const isGuest = useCustomer() === null;
  const [isVertical, setVertical] = useState(false);
  useVisitEffect(offerEvents.activatedListOpened);
  useEffect(() => {
    void Container.get(LocalDataSource)
      .get<boolean>(DISPLAY_ZIVO_ITEM_MODE_VERTICAL)
      .then(stored => setVertical(Boolean(stored)));
  }, []);

  if (isGuest) {
    return (
      <Root bgColor>
        <LoginInvitation />
      </Root>
    );
  }
  const { activatedZivoList } = Localized.strings.zivo;
  const { loading, error } = fetch;
  const rows = toCardRows(activated, { isVertical });
  return (
    <Root bgColor>
      <LoadingState loading={loading} error={error} data={!loading && activated.length > 0}>
        <LoadingState.Shimmer>
          <LoadingView />
        </LoadingState.Shimmer>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={() => void load()} />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <Placeholder type={Placeholder.Type.EmptyZivo} onTap={openOffers} />
        </LoadingState.EmptyState>
        <FlatList
          data={rows}
          keyExtractor={({ items }) => items.map(({ code }) => code).join()}
          refreshControl={<RefreshControl refreshing={false} onRefresh={() => void load()} />}
          contentContainerStyle={{ paddingBottom: 100 }}
          ListHeaderComponent={
            <>
              <Heading>
                <H1>{activatedZivoList.activatedZivo}</H1>
                <Body>{activatedZivoList.placeholder}</Body>
              </Heading>
              {separatorAbove(rows[0])}
            </>
          }
          renderItem={({ item, index }) => (
            <>
              {index > 0 && separatorAbove(item, rows[index - 1])}
              <NewSectionListItemContainer
                itemData={item}
                index={index}
                activeOffers
                onSeeProductsTap={openProducts}
              />
            </>
          )}
        />
      </LoadingState>
    </Root>
  );
}

/** Parts a row of one column from what stands above it, the page's heading or another row. */
function separatorAbove(row?: ZivoCardRow, above?: ZivoCardRow) {
  if (!row || row.isVertical || (row.isCardApart && above?.isCardApart)) return null;
  return row.isCardApart || above?.isCardApart ? <VSeparator small /> : <Line />;
}

const Line = styled(View)({ height: 1, backgroundColor: hues.offersLine });

const Heading = styled(View)(({ spacing }) => ({
  paddingTop: spacing.large,
  paddingBottom: spacing.small,
  paddingHorizontal: spacing.medium,
}));
