/*
 * Lists all rewards under a banner carousel, with ways to filter and search them. The search url,
 * term, filters and sort order live in providers that other screens use too, so this screen resets
 * them when it opens and clears filters and sorting again when it is left through its back action.
 * FoundRewards shows the list, while this screen gives it the header, the empty state and the
 * names for analytics.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { contentPage } from '../../../core/content';
import { BannerCarousel } from '../../../kit/BannerCarousel';
import { Button } from '../../../kit/Button';
import { ErrorPrize } from '../../../kit/ErrorPrize';
import { Header } from '../../../kit/Header';
import { useStatusBarColor } from '../../../kit/StatusBarProvider';
import { ValuePx } from '../../../kit/theme';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useCatalog } from '../../../providers/CatalogProvider';
import { useFilter } from '../../../providers/FilterProvider';
import { useProductOptions } from '../../../providers/ProductOptionsProvider';
import { useSort } from '../../../providers/SortProvider';
import type { ScreenProps } from '../../../routes/family';
import { useBackButton } from '../../../routes/useBackButton';
import { FoundRewards, PAGE_SIZE } from './FoundRewards';

/**
 * Shared with FoundRewards, so that its reports and this screen's carry the same action.
 */
const ACTION = 'clique:botao:lista-premios';

/** All rewards that points can be exchanged for */
export function Catalog({
  route,
  navigation,
}: ScreenProps<{ contentEventCategory?: string; contentEventAction?: string } | undefined>) {
  // Undefined when the screen is opened without params. It is handed on to the filter screen,
  // which then leaves it out of its own category.
  const category = route.params?.contentEventCategory;
  const { getCatalog, setSearchUrl } = useCatalog();
  const { cleanFilter, setSearchTerm } = useFilter();
  const { cleanSort } = useSort();
  const { commerceBanners, getCommerceContent } = useProductOptions();
  const { trackScreenView, trackLogEvent } = useAnalytics();
  // Becomes 'resultado-busca' when the filter is opened from the list, and keeps that value until
  // the screen is unmounted.
  const [listName, setListName] = useState('lista-premios');
  const [isWaiting, setIsWaiting] = useState(true);
  useStatusBarColor('rgba(0, 0, 0, 0.0)');

  // Clears what an earlier screen may have left before asking for the first page. The url goes to
  // getCatalog as an argument because a value just set in a provider isn't visible until the next
  // render.
  const begin = useEffectEvent(() => {
    cleanFilter();
    cleanSort();
    setSearchTerm('');
    setSearchUrl('search');
    void getCatalog('search', 0, PAGE_SIZE);
    void trackScreenView('page_view', 'explorar/lista-premios');
    // The wait ends with the banners' content, not with the list of rewards, which is requested
    // separately above.
    void getCommerceContent().then(() => setIsWaiting(false));
  });
  useEffect(() => begin(), []);

  const report = (label: string) => void trackLogEvent(category, ACTION, label);
  // Used by the header's arrow and by the back button, so that neither way out leaves this
  // screen's filters and sorting behind.
  const goBack = () => {
    report('voltar');
    cleanSort();
    cleanFilter();
    setSearchUrl('search?');
    navigation.goBack();
  };
  useBackButton(goBack);

  // Kept apart from the handler below because the empty state's button opens the same screen but
  // reports another label and leaves listName as it is.
  const openFilter = () =>
    navigation.navigate('Filter', { offset: 0, limit: PAGE_SIZE, contentEventCategory: category });
  const handleOnPressFilter = () => {
    setListName('resultado-busca');
    openFilter();
    report('filtrar');
  };

  return (
    <View style={{ flex: 1 }}>
      <Header
        titleCenter="Prêmios para trocar"
        iconLeft={{ iconSource: 'chevron-left', onPress: goBack }}
        iconRight={{
          iconSource: 'search',
          onPress: () => {
            report('buscar');
            navigation.navigate('Search', { analyticsCategory: 'resultado-busca' });
          },
        }}
      />
      <FoundRewards
        category={category}
        action={ACTION}
        listName={listName}
        isWaiting={isWaiting}
        header={<BannerCarousel contentPage={contentPage.CATALOG} banners={commerceBanners.slides} />}
        empty={
          <>
            <ErrorPrize label="Nenhum item encontrado para o filtro selecionado" />
            <Button
              text="Tentar outro filtro"
              style={{ width: ValuePx(185), alignSelf: 'center' }}
              onPress={() => {
                report('tentar-outro-filtro');
                openFilter();
              }}
            />
          </>
        }
        onPressFilter={handleOnPressFilter}
      />
    </View>
  );
}
