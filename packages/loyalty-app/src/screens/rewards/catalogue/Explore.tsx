/*
 * Offers several ways into the catalogue: price ranges, partners, the whole list and a search.
 * Prices and partners come together from one provider, banners and recommendations from another,
 * so each half waits by itself. Pressing a price or a partner starts a new shared search, narrows
 * it and then opens the search screen. The prices and partners are asked for at each focus while
 * both are missing, the other content once on mount.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { contentPage } from '../../../core/content';
import { isStandAlone } from '../../../core/settings';
import { BannerCarousel } from '../../../kit/BannerCarousel';
import { Button } from '../../../kit/Button';
import { Carousel } from '../../../kit/Carousel';
import { ErrorApi } from '../../../kit/ErrorApi';
import { FilterCard } from '../../../kit/FilterCard';
import { Header } from '../../../kit/Header';
import { Link } from '../../../kit/Link';
import { ListWithIcon } from '../../../kit/ListWithIcon';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { ProductRecommendations } from '../../../kit/ProductRecommendations';
import { Text } from '../../../kit/Text';
import { useAnalytics } from '../../../providers/AnalyticsProvider';
import { useAuth } from '../../../providers/AuthProvider';
import { type Refinement, useCatalog } from '../../../providers/CatalogProvider';
import { useFilter } from '../../../providers/FilterProvider';
import { useproductCategories as useProductCategories } from '../../../providers/ProductCategoriesProvider';
import { useProductOptions } from '../../../providers/ProductOptionsProvider';
import type { ScreenProps } from '../../../routes/family';
import { PartnerTile } from './PartnerTile';
import { useNewSearch, useRefine } from './useRefine';

/** Ways into the catalogue: by price, by partner, or to all of it */
export function Explore({ navigation }: ScreenProps) {
  const { priceCarousel, partnersCarousel, loading, getPriceAndPartners } = useProductCategories();
  // The rest object keeps this provider's loading flag apart from the one taken from the product
  // categories above, which bears the same name.
  const { commerceBanners, productRecommendations, getCommerceContent, ...options } = useProductOptions();
  const { updateFilter } = useFilter();
  const { setSearchUrl } = useCatalog();
  const { trackScreenView, trackLogEvent, analyticsZQEvent } = useAnalytics();
  const beginAnew = useNewSearch();
  const refine = useRefine();
  // Visitors of the programme's own app have no tabs to leave it by.
  const isTab = useAuth().isLogged === true && isStandAlone();
  // True when both lists are empty. One filled list is enough to show the carousels: 4 prices and
  // 0 partners give false.
  const isEmpty = priceCarousel.length === 0 && partnersCarousel.length === 0;

  // Runs on mount alone, so returning to the screen neither reports the view again nor reloads the
  // banners.
  const begin = useEffectEvent(() => {
    void trackScreenView('page_view', 'explorar');
    void getCommerceContent();
  });
  useEffect(() => begin(), []);
  // Tells "not asked yet" from "asked and got nothing". In the first render the lists are empty
  // and loading may still be false, so without this flag the error would show before the request
  // had been made.
  const [wasAsked, setWasAsked] = useState(false);
  // Runs each time the screen comes into focus. With something in either list it asks for nothing,
  // and after a failure a return to the screen is a new try.
  const load = useEffectEvent(() => {
    if (isEmpty) void getPriceAndPartners();
    setWasAsked(true);
  });
  // useFocusEffect runs its callback again whenever the function changes, so useCallback keeps it
  // the same across renders. The effect event inside still reads the current isEmpty.
  useFocusEffect(useCallback(() => load(), []));

  // Sends the second of the two reports made for a choice; the handlers below send the first
  // through trackLogEvent.
  const reportChoice = (eventCategory: string, eventLabel: string) =>
    void analyticsZQEvent('interaction', {
      screenName: '/zolt/explorar',
      eventCategory,
      eventAction: 'clicou',
      eventLabel,
    });

  // Sets the filter and the url directly where the partner handler uses refine. The url is
  // replaced as a whole: a link of '?a=b' gives 'search?a=b'. That suits a search just begun anew,
  // which has no earlier refinements to keep.
  const handlePressPriceCarousel = ({ label, link }: Refinement) => {
    beginAnew();
    updateFilter(label, link);
    setSearchUrl(`search${link}`);
    void trackLogEvent('explorar', 'clique:card:filtrar', `filtrar-por-categorias:${label}`);
    reportChoice('preco', label);
    navigation.navigate('Search', { analyticsCategory: label });
  };

  const handlePressPartnerCarousel = (partner: Refinement) => {
    void trackLogEvent('explorar', 'clique:card:filtrar', `filtrar-por-parceiro:${partner.label}`);
    reportChoice('parceiros', partner.label);
    // Comes before refine, so that the partner narrows a new search and not the one the member
    // made last.
    beginAnew();
    refine(partner);
    navigation.navigate('Search', { analyticsCategory: partner.label });
  };

  // Picks one of three views: loading bars while nothing is there and an answer may still come, an
  // error with another try when nothing came, or the two carousels.
  const renderCarousels = () => {
    // Loading counts only while both lists are empty, so a later request wouldn't replace
    // carousels already on view.
    if (isEmpty && (loading || !wasAsked)) return <LoadingSticks />;
    // Reached once the lists were asked for and nothing is loading. A failed request and an answer
    // without entries look the same here.
    if (isEmpty) return <ErrorApi hasButton buttonAction={() => void getPriceAndPartners()} />;
    return (
      <>
        <View style={{ gap: 16 }}>
          <Title>Por faixa de pontos</Title>
          <Carousel
            data={priceCarousel}
            renderItem={price => (
              <FilterCard
                text={price.label}
                style={{ marginLeft: 16 }}
                onPress={() => handlePressPriceCarousel(price)}
              />
            )}
          />
        </View>
        <View style={{ gap: 16 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' }}>
            <Title>Por parceiro</Title>
            <Link
              iconRight
              icon="chevron-right"
              text="Ver todos"
              buttonStyle={{ width: 'auto', paddingHorizontal: 16 }}
              onPress={() => navigation.navigate('AllPartners')}
            />
          </View>
          <Carousel
            data={partnersCarousel}
            renderItem={partner => (
              <View style={{ marginLeft: 16 }}>
                <PartnerTile partner={partner} size={112} onPress={handlePressPartnerCarousel} />
              </View>
            )}
          />
        </View>
      </>
    );
  };

  // Only the middle part depends on renderCarousels. The header, the banners and the links below
  // stay usable while prices and partners load or fail. A tab gets no back arrow, as it is left by
  // the tabs.
  return (
    <View style={{ flex: 1 }}>
      <Header
        titleCenter="Trocar zolt"
        iconLeft={isTab ? undefined : { iconSource: 'chevron-left', onPress: navigation.goBack }}
        iconRight={{ iconSource: 'search', onPress: () => navigation.navigate('Search', {}) }}
      />
      <ScrollView contentContainerStyle={{ gap: 24, paddingBottom: 32 }}>
        <BannerCarousel
          contentPage={contentPage.EXPLORE}
          banners={commerceBanners.slides}
          isLoading={options.loading}
        />
        {renderCarousels()}
        <View style={{ paddingHorizontal: 16 }}>
          <Button
            text="Ver todos os prêmios"
            onPress={() => navigation.navigate('Catalog', { contentEventCategory: 'explorar' })}
          />
        </View>
        <ProductRecommendations
          contentPage={contentPage.EXPLORE}
          productData={productRecommendations}
          isLoading={options.loading}
        />
        <View>
          {[
            ['Vale-compras', 'ShoppingVouchers'] as const,
            ['Zolt para empresas', 'ZoltForBusiness'] as const,
          ].map(([title, route]) => (
            <ListWithIcon
              key={route}
              isIconRight
              withSeparator
              title={title}
              iconSourceRight={{ icon: 'chevron-right', size: 20 }}
              onPress={() => navigation.navigate(route)}
            />
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

/**
 * Marked as a level 2 heading for screen readers. Its padding of 16 lines it up with the left
 * margin of the first card in a carousel.
 */
const Title = ({ children }: { children: string }) => (
  <Text type="h4" role="heading" aria-level={2} style={{ paddingHorizontal: 16 }}>
    {children}
  </Text>
);
