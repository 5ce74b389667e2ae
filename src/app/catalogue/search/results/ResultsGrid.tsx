import type { ListRenderItemInfo } from '@shopify/flash-list';
import { Platform, View } from 'react-native';
import { LongList } from '~/app/components/long-list';
import { tagifyOptions } from '~/app/core/analytics';
import { styled } from '~/app/core/theme';
import { ViewItemListWrapper } from '../../list-analytics';
import { keysOf, type Product } from '../../Product';
import { ProductItemVatro, type ProductItemVatroProps, useCardColumns } from '../../product-card';
import { PagesFooter, type ProductPages } from '../../product-list';
import type { SponsoredRow } from '../../trade';
import type { SearchResult } from './loadResults';
import { ResultsHeader, type ResultsHeaderProps } from './ResultsHeader';
import { SponsoredCell } from './SponsoredCell';

type CardContext = Pick<
  ProductItemVatroProps,
  | 'deviceId'
  | 'hideBrand'
  | 'hidePrice'
  | 'isZivo'
  | 'pageOrigin'
  | 'screenName'
  | 'sectionName'
  | 'term'
  | 'zivoResultTerm'
  | 'zivoTitle'
>;

export interface ResultsGridProps extends CardContext, ResultsHeaderProps {
  pages: ProductPages<SearchResult>;
  products: readonly Product[];
  /** Listed products that earn more loyalty points. */
  productsZolt: readonly number[];
  sponsored: readonly SponsoredRow[];
  categoryId?: number | string | null;
  categoryName?: string;
  disableProductTap?: boolean;
  /** The list serves to choose a product for a reminder, so nothing in it leads elsewhere. */
  onTapGoToReminder?: boolean;
  onProductTap: (product: Product, position?: number) => void;
}

type Row = Product | SponsoredRow;
const isAd = (row: Row): row is SponsoredRow => 'isSponsored' in row && row.isSponsored;

/** Columns of products, the advertised ones first. */
export function ResultsGrid(props: ResultsGridProps) {
  const { pages, products, productsZolt, sponsored, disableProductTap, onProductTap, categoryName } = props;
  const { term, screenName, hideBrand, hidePrice, pageOrigin, deviceId } = props;
  const columns = useCardColumns();
  const rows: readonly Row[] = [...sponsored, ...products];
  const keys = [...sponsored.map(({ slot }) => slot), ...keysOf(products)];
  const onTap = disableProductTap ? undefined : onProductTap;
  const card = { term: term ?? undefined, screenName, hideBrand, hidePrice, pageOrigin, deviceId, onTap };
  const offer = {
    isZivo: props.isZivo,
    zivoResultTerm: props.zivoResultTerm,
    sectionName: props.sectionName,
    zivoTitle: props.zivoTitle,
  };
  const renderItem = ({ item, index }: ListRenderItemInfo<Row>) => (
    <Cell>
      {isAd(item) ? (
        <SponsoredCell {...card} row={item} index={index} />
      ) : (
        <ProductItemVatro
          {...card}
          {...offer}
          expanded
          customItemWidth="100%"
          stepperWidth={150}
          product={item}
          productsZolt={productsZolt}
          index={index}
          sponsoredLength={sponsored.length}
        />
      )}
    </Cell>
  );

  return (
    <ViewItemListWrapper
      data={rows}
      item_list_name={term ? tagifyOptions.itemListNameEventSearch : categoryName}
      item_list_id={term ? 'vitrine' : 'categoria'}
    >
      {({ onViewableItemsChanged, viewabilityConfig }) => (
        <LongList
          data={rows}
          numColumns={columns}
          keyExtractor={(_row, index) => keys[index] ?? ''}
          getItemType={row => (isAd(row) ? 'ad' : 'product')}
          renderItem={renderItem}
          ListHeaderComponent={props.onTapGoToReminder ? null : <ResultsHeader {...props} />}
          ListFooterComponent={<PagesFooter pages={pages} />}
          onEndReached={pages.handleEndReached}
          onEndReachedThreshold={Platform.OS === 'ios' ? 0 : 1}
          onViewableItemsChanged={onViewableItemsChanged}
          viewabilityConfig={viewabilityConfig}
          // A browser takes any scrolling for a drag, also that of a list which gets more rows while somebody types.
          keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
          keyboardShouldPersistTaps="handled"
        />
      )}
    </ViewItemListWrapper>
  );
}

const Cell = styled(View)(theme => ({
  flexGrow: 1,
  alignItems: 'center',
  paddingBottom: theme.spacing.small,
}));
