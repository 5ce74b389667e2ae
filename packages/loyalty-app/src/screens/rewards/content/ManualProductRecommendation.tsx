/*
 * Fetches the content page named by the route, picks one recommendation list out of its regions
 * and shows the rewards in two columns. A single state object goes from loading to either a list
 * or a failure, and each step starts from `initial`, so nothing of an earlier try remains. The
 * first load runs on mount, and the button after a failure calls the same `load`. An empty list
 * and a failed request show the same text; only the failure adds the button.
 */
import { useColumn } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useState } from 'react';
import { FlatList, View } from 'react-native';
import { apiClient } from '../../../core/clients';
import { getImageUrl } from '../../../core/formats';
import { Button } from '../../../kit/Button';
import { Header } from '../../../kit/Header';
import { LoadingSticks } from '../../../kit/LoadingSticks';
import { RewardCard } from '../../../kit/RewardCard';
import { Text } from '../../../kit/Text';
import { useThemeContext } from '../../../kit/theme';
import { useApiConfig } from '../../../providers/ApiConfigProvider';
import type { ContentPage, RecommendedProduct } from '../../../providers/ProductOptionsProvider';
import type { ScreenProps } from '../../../routes/family';

/**
 * Has to equal the component's `name` in the content exactly; without a match the list counts as
 * empty.
 */
const NAME = '_ZoltManualProductRecommendation';

/** The list in a content page: its title, and its rewards */
function findList({ regions }: Partial<ContentPage>) {
  // Regions may be missing, and a region's components may be something other than an array; both
  // add nothing, so the search below runs over one flat list.
  const components = (regions ?? []).flatMap(region =>
    Array.isArray(region.components) ? region.components : [],
  );
  // The first component of that name wins. Without one, or without its configuration, the title is
  // empty and `products` is undefined, which becomes an empty array below.
  const { displayCollectionName = '', products } =
    components.find(({ name }) => name === NAME)?.configuration ?? {};
  return {
    title: displayCollectionName,
    products: Array.isArray(products) ? (products as unknown as RecommendedProduct[]) : [],
  };
}

/** Nothing for a reward that costs what it always did */
const oldPriceOf = ({ minActivePrice, maxActivePrice }: RecommendedProduct) =>
  minActivePrice && maxActivePrice && Number(minActivePrice) !== Number(maxActivePrice)
    ? maxActivePrice
    : undefined;

const initial = {
  title: '',
  products: [] as RecommendedProduct[],
  isLoading: false,
  hasFailed: false,
};

/** Rewards that the programme's editors have put together */
export function ManualProductRecommendation({
  route,
  navigation,
}: ScreenProps<{ contentId?: string; titlePage?: string } | undefined>) {
  const contentId = route.params?.contentId;
  const { productsUrl } = useApiConfig().config;
  const { brands } = useThemeContext().theme.colorsZolt;
  const { width } = useColumn();
  // Loading is true from the first render when there is an id, so the text for an empty list
  // doesn't flash up before the request starts. Without an id nothing is fetched, and that text
  // stays.
  const [{ title, products, isLoading, hasFailed }, setState] = useState({
    ...initial,
    isLoading: Boolean(contentId),
  });

  const load = async () => {
    if (!contentId) return;
    setState({ ...initial, isLoading: true });
    try {
      // Encoded, so that a slash or question mark in the id stays within its one path segment.
      const { data } = await apiClient.get<ContentPage>(`content/${encodeURIComponent(contentId)}`);
      // Title and products replace the empty ones, while both flags fall back to false from
      // `initial`.
      setState({ ...initial, ...findList(data) });
    } catch {
      // An error thrown by `findList` on an odd reply ends here as well, not only a failed
      // request.
      setState({ ...initial, hasFailed: true });
    }
  };
  // An Effect Event can be called from the effect below without being its dependency, so the
  // request goes out on mount and not after each render.
  const begin = useEffectEvent(() => void load());
  useEffect(() => begin(), []);

  // The 48 are the list's padding of 16 on both sides and the gap of 16 between the columns: a
  // width of 360 leaves 156 for each card. Change them together.
  const cardWidth = (width - 48) / 2;
  // One price is enough to be shown, as the card falls back from the lower to the higher. With 900
  // and 1200 it shows 900, and 1200 as the old price; with 900 twice there is no old price.
  const priced = products.filter(({ minActivePrice, maxActivePrice }) => minActivePrice || maxActivePrice);

  return (
    <View style={{ flex: 1 }}>
      <Header
        titleCenter={title}
        iconLeft={{ iconSource: 'chevron-left', onPress: navigation.goBack }}
        iconRight={{
          iconSource: 'search',
          onPress: () => navigation.navigate('Search', { analyticsCategory: 'produtos-recomendados' }),
        }}
        style={{ backgroundColor: brands.primary }}
      />
      {isLoading ? (
        <LoadingSticks />
      ) : products.length === 0 ? (
        <View style={{ flex: 1, justifyContent: 'center', gap: 24, padding: 24 }}>
          <Text align="center" colorName="grey5">
            As buscas que você fizer aparecerão aqui
          </Text>
          {hasFailed && <Button text="Tentar novamente" onPress={() => void load()} />}
        </View>
      ) : (
        <FlatList
          numColumns={2}
          data={priced}
          keyExtractor={({ id }) => id}
          contentContainerStyle={{ gap: 16, padding: 16 }}
          columnWrapperStyle={{ gap: 16 }}
          renderItem={({ item }) => (
            <RewardCard
              big
              reward={item}
              name={item.displayName}
              price={item.minActivePrice || item.maxActivePrice || undefined}
              oldPrice={oldPriceOf(item)}
              imageUrl={getImageUrl(productsUrl, item.thumbImageURLs)}
              style={{ width: cardWidth }}
              onPress={() => navigation.navigate('ProductDetail', { id: item.id })}
            />
          )}
        />
      )}
    </View>
  );
}
