/*
 * Shows recommended rewards in a carousel that ends with a card leading to the catalogue. Rewards
 * without a price are dropped first, and the cards, page numbers and reports all use that
 * shortened list, so an index means the same place in each. The list is reported on mount. A tap
 * clears the product detail state, reports itself and then pushes the reward's page.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { push } from '../core/navigation';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { useProductDetail } from '../providers/ProductDetailProvider';
import type {
  ProductRecommendations as Recommendations,
  RecommendedProduct,
} from '../providers/ProductOptionsProvider';
import { Carousel } from './Carousel';
import { MoreProductsCard } from './MoreProductsCard';
import { RewardCard } from './RewardCard';
import { Text } from './Text';
import { useThemeContext, ValuePx } from './theme';

export interface ProductRecommendationsProps {
  /** The page that shows them. */
  contentPage?: string;
  productData: Recommendations;
  isLoading?: boolean;
}

/**
 * Maps the showing page to the category used in reports. A page that isn't listed gives undefined,
 * which the Partial type makes visible to callers.
 */
const categories: Partial<Record<string, string>> = {
  home: 'home',
  pdp: 'página-detalhe-produto',
  explore: 'explorar',
  'not-found-explore': 'erro-nao-encontrado-explorar',
  catalog: 'catalogo',
  joinZolt: 'junte-zolt',
};
const TAP_TOKEN = 'k3w5z2';

/**
 * A minimum of 800 and a maximum of 1000 give a price of 800 and an old price of 1000. If both are
 * 800 there is no old price, and a maximum alone becomes the price. A minimum of 0 also falls
 * through to the maximum. Number makes "800" and 800 count as equal, so a mere difference of type
 * isn't taken for a sale.
 */
function pricesOf({ minActivePrice, maxActivePrice }: RecommendedProduct) {
  const price = minActivePrice || maxActivePrice || undefined;
  const isSale = minActivePrice && Number(minActivePrice) !== Number(maxActivePrice);
  return { price, oldPrice: (isSale && maxActivePrice) || undefined };
}

/** Rewards that may please as well, and a way to all others. */
export function ProductRecommendations({
  contentPage = '',
  productData: { configuration, products },
  isLoading = false,
}: ProductRecommendationsProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  const { analyticsZQEvent, trackLogEvent, trackAdjustEvent } = useAnalytics();
  const { setProductDetail, setProductDetailFormatted } = useProductDetail();
  // Null and undefined both count as no price, while 0 stays in. Anything that isn't an array
  // becomes an empty list, because this runs before the early return below.
  const priced = (Array.isArray(products) ? products : []).filter(
    ({ minActivePrice, maxActivePrice }) => (minActivePrice ?? maxActivePrice ?? null) !== null,
  );
  // Two cards make a page, and the added 1 is the closing card. Five rewards make six cards and 3
  // pages; the reward at index 4 is on page 3, together with the closing card. Six rewards need 4
  // pages.
  const pageCount = Math.ceil((priced.length + 1) / 2);
  const listName = configuration?.displayCollectionName;

  // The index counts from zero within the priced rewards, not within the products as they came in.
  const itemOf = (product: RecommendedProduct, index: number) => ({
    item_id: product.id,
    item_name: product.displayName,
    item_category: undefined,
    item_brand: product.brand,
    index,
    dimension3: undefined,
    dimension4: true,
    item_list_name: listName,
  });

  // Spreading the array into an object gives items the keys "0", "1" and so on. An empty array is
  // still reported, with no items.
  const reportShown = useEffectEvent(() => {
    if (!Array.isArray(products)) return;
    void analyticsZQEvent('view_item_list', {
      screenName: '/zolt/home',
      items: { ...priced.map(itemOf) },
      item_list: 'Resultado de Busca',
    });
  });
  // The empty dependency list makes this run on mount only, so later renders don't report the list
  // again.
  useEffect(() => reportShown(), []);

  // How much is reported depends on the page. Pages outside the three send nothing, "pdp" sends
  // only the general interaction, and "home" and "explore" add a log event and an interaction that
  // carries the item.
  function reportTap(product: RecommendedProduct, index: number) {
    if (!['explore', 'home', 'pdp'].includes(contentPage)) return;
    void analyticsZQEvent('interaction', {
      screenName: '/zolt/home',
      eventCategory: `vitrine_${listName ?? ''}`,
      eventAction: 'clicou',
      eventLabel: 'produto',
    });
    if (contentPage === 'pdp') return;
    void trackLogEvent(contentPage, `clique:card-produto:${contentPage}`, product.displayName);
    const screenName = contentPage === 'explore' ? '/zolt/trocar-zolt' : '/zolt/home';
    void analyticsZQEvent('interaction', { screenName, ...itemOf(product, index) });
  }

  function open(product: RecommendedProduct, index: number) {
    // The reward's page doesn't begin with the one before.
    setProductDetailFormatted([]);
    setProductDetail({});
    // The reports are started but not awaited, so navigation doesn't wait for them.
    reportTap(product, index);
    void trackAdjustEvent(TAP_TOKEN);
    push('ProductDetail', { id: product.id });
  }

  // Two names are derived from the page. From "explore" the click is logged as
  // "clique:botao:explore", while the catalogue is handed "clique:botao:resultado-busca". From
  // "home" both end in "home", and from other pages both end in "resultado-busca".
  function openCatalog() {
    const category = categories[contentPage];
    const page = ['home', 'explore'].includes(contentPage) ? contentPage : 'resultado-busca';
    void trackLogEvent(category, `clique:botao:${page}`, 'ver-mais-produtos-carrossel');
    push('Catalog', {
      contentEventCategory: category,
      contentEventAction: `clique:botao:${contentPage === 'home' ? 'home' : 'resultado-busca'}`,
    });
  }

  // Has to stay below the hooks, since React needs them in the same order on each render. The
  // check looks at the products as given: if none of them has a price, the title and the closing
  // card still show.
  if (!configuration || !products?.length || isLoading) return null;
  // Shared by the reward cards and the closing card, so the row has one frame style.
  const border = { borderWidth: 2, borderColor: greys.grey2 };
  return (
    <View style={{ width: '100%', marginBottom: ValuePx(32) }}>
      <Text type="h4" role="heading" aria-level={2} style={{ marginLeft: ValuePx(16) }}>
        {listName}
      </Text>
      <Carousel
        data={priced}
        style={{ marginTop: ValuePx(8) }}
        renderItem={(product, index) => (
          <RewardCard
            reward={product}
            {...pricesOf(product)}
            index={index}
            imageUrl={product.thumbImageURLs}
            name={product.displayName}
            partner={product.brand}
            accessibilityPagination={`Página ${Math.ceil((index + 1) / 2)} de ${pageCount}`}
            style={[border, { marginLeft: ValuePx(index === 0 ? 16 : 8), marginRight: 4 }]}
            onPress={() => open(product, index)}
          />
        )}
        footer={
          <MoreProductsCard
            icon="gifts"
            textButton={configuration.textButton}
            accessibilityPagination={`Página ${pageCount} de ${pageCount}`}
            style={[border, { marginLeft: ValuePx(8) }]}
            onPress={openCatalog}
          />
        }
      />
    </View>
  );
}
