import { useColumn } from '@zq-bc/design-system';
import { type Ref, useEffect, useEffectEvent } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';
import { contentPage } from '../core/content';
import { getImageUrl } from '../core/formats';
import { navigate } from '../core/navigation';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { useApiConfig } from '../providers/ApiConfigProvider';
import { type CatalogProduct, useCatalog } from '../providers/CatalogProvider';
import { useFilter } from '../providers/FilterProvider';
import { useSort } from '../providers/SortProvider';
import { PaginationItems } from './PaginationItems';
import { RewardCard } from './RewardCard';
import { Spared, useIsCovered } from './Spared';

type ListProps = Omit<
  FlatListProps<CatalogProduct>,
  'data' | 'renderItem' | 'keyExtractor' | 'numColumns' | 'ListFooterComponent'
>;

/** The list scrolls: what stands above the rewards is its `ListHeaderComponent`. */
export interface CatalogListProps extends ListProps {
  ref?: Ref<FlatList<CatalogProduct>>;
  loading?: boolean;
  contentEventCategory?: string;
  contentEventAction?: string;
  analyticsCategory?: string;
  /** The page that shows the list; the shop hears of "explore". */
  origin?: string;
}

const PAGE_SIZE = 12;

const priceOf = ({ minActivePrice, maxActivePrice }: CatalogProduct) => minActivePrice || maxActivePrice;
/** 1000 of "1000.00". */
const wholeNumber = (price?: number | string | null) => Number.parseInt(String(price), 10);

/** A reward as the shop's own events tell of it. */
const prepareZqBody = (product: CatalogProduct, index: number, item_list_name: string) => ({
  item_id: product.repositoryId,
  price: wholeNumber(priceOf(product)),
  item_name: product.displayName,
  item_category: product.category,
  item_brand: product.brand,
  index,
  dimension3: product.category,
  dimension4: product.availabilityStatus,
  item_list_name,
});

/** Name and prices are those of the first variant; a reward without variants has its own. */
function offerOf(product: CatalogProduct) {
  const [sku] = product.childSkus ?? [];
  const name = sku?.displayName || product.displayName;
  if (!sku) return { name, price: wholeNumber(priceOf(product)) };
  const { listPrice, salePrice } = sku;
  return salePrice
    ? { name, oldPrice: wholeNumber(listPrice), price: wholeNumber(salePrice) }
    : { name, price: wholeNumber(listPrice ?? priceOf(product)) };
}

/** The rewards that the search has found, in pages of twelve. */
export function CatalogList({
  ref,
  loading,
  contentEventCategory,
  contentEventAction,
  analyticsCategory,
  origin = '',
  ...list
}: CatalogListProps) {
  const { catalogData, lastRecNum, totalNumRecs, searchUrl, offset, setOffset, getCatalog } = useCatalog();
  const { searchTerm } = useFilter();
  const { sortType } = useSort();
  const { productsUrl } = useApiConfig().config;
  const { trackLogEvent, trackLogExtraEvent, analyticsZQEvent, sanitize } = useAnalytics();
  const isCovered = useIsCovered();
  const { width } = useColumn();
  const cardWidth = (width - 48) / 2;
  const scale = cardWidth / 156;
  const isOnExplore = origin === contentPage.EXPLORE;
  const viewed = Math.min(lastRecNum, totalNumRecs);

  const reportShown = useEffectEvent(() => {
    const itemAnalitycs = catalogData.slice(offset).map(product => ({
      item_category: 'produto',
      item_name: sanitize(product.displayName),
      item_id: product.repositoryId,
      price: Number.parseFloat(String(priceOf(product))),
    }));
    void trackLogExtraEvent('view_item_list', {
      item_list_id: undefined,
      item_list_name: analyticsCategory,
      items: itemAnalitycs,
    });
    if (!isOnExplore) return;
    const items = catalogData.map((product, index) => prepareZqBody(product, index, 'premios para trocar'));
    void analyticsZQEvent('view_item_list', {
      screenName: '/zolt/home',
      items: { ...items },
      item_list: 'Resultado de Busca',
    });
  });
  useEffect(() => {
    if (catalogData.length > 0) reportShown();
  }, [catalogData]);

  function loadMore() {
    void trackLogEvent(contentEventCategory, contentEventAction, 'carregar-mais');
    if (viewed === totalNumRecs) return;
    setOffset(offset + PAGE_SIZE);
    void getCatalog(searchUrl, offset + PAGE_SIZE, PAGE_SIZE, sortType.value, searchTerm);
  }

  function open(product: CatalogProduct, index: number) {
    if (isOnExplore) {
      const items = [prepareZqBody(product, index, 'explorar premios')];
      void analyticsZQEvent('select_content', { screenName: '/zolt/trocar-zolt', items });
    }
    void trackLogEvent(contentEventCategory, contentEventAction, product.displayName);
    const skuRepositoryId = product.childSkus?.[0]?.repositoryId;
    navigate('ProductDetail', { id: product.repositoryId, skuRepositoryId });
  }

  return (
    <FlatList
      showsVerticalScrollIndicator={false}
      {...list}
      ref={ref}
      numColumns={2}
      data={catalogData}
      keyExtractor={({ repositoryId }, index) => `${repositoryId}${index}`}
      extraData={isCovered}
      windowSize={3}
      renderItem={({ item, index }) => (
        <Spared isCovered={isCovered}>
          <RewardCard
            big
            reward={item}
            {...offerOf(item)}
            partner={item.brand}
            availability={item.availabilityStatus}
            imageUrl={getImageUrl(productsUrl, item.primaryMediumImageURL)}
            imageStyle={{ height: 95 * scale, borderTopLeftRadius: 8, borderTopRightRadius: 8 }}
            style={{
              width: cardWidth,
              minHeight: 248 * scale,
              marginTop: 16,
              marginLeft: 16,
              marginRight: index % 2 === 0 ? 0 : 16,
            }}
            onPress={() => open(item, index)}
          />
        </Spared>
      )}
      ListFooterComponent={
        catalogData.length > 0 ? (
          <View style={{ paddingBottom: 48 }}>
            <PaginationItems
              viewedItems={viewed}
              totalItems={totalNumRecs}
              loading={loading}
              disabled={viewed === totalNumRecs}
              onPress={loadMore}
            />
          </View>
        ) : undefined
      }
    />
  );
}
