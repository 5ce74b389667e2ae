import { FlashList, type ListRenderItemInfo } from '@shopify/flash-list';
import { useState } from 'react';
import { Platform, View } from 'react-native';
import { tagifyOptions } from '~/app/core/analytics';
import { styled } from '~/app/core/theme';
import { ViewItemListWrapper } from '../../list-analytics';
import { keyOfProduct, type Product } from '../../Product';
import { ProductItemVatro, type ProductItemVatroProps } from '../../product-card';
import { PagesFooter, type ProductPages } from '../../product-list';
import type { SearchResult } from './loadResults';
import { ResultsHeader, type ResultsHeaderProps } from './ResultsHeader';
import { SponsoredCell } from './SponsoredCell';
import type { SponsoredRow } from './useListingSlots';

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

const keyOfRow = (row: Row, index: number) => (isAd(row) ? row.slot : keyOfProduct(row, index));
/** An ad keeps its cell: it would be loaded anew in another one. */
const typeOfRow = (row: Row) => (isAd(row) ? row.slot : 'product');

/** Two columns of products, the advertised ones first. */
export function ResultsGrid(props: ResultsGridProps) {
  const {
    pages,
    products,
    productsZolt,
    sponsored,
    disableProductTap,
    onProductTap,
    categoryId,
    categoryName,
  } = props;
  const { term, screenName, hideBrand, hidePrice, pageOrigin, deviceId } = props;
  const [emptySlots, setEmptySlots] = useState<readonly string[]>([]);
  const ads = sponsored.filter(({ slot }) => !emptySlots.includes(slot));
  const rows: readonly Row[] = [...ads, ...products];
  const onTap = disableProductTap ? undefined : onProductTap;
  const card = { term: term ?? undefined, screenName, hideBrand, hidePrice, pageOrigin, deviceId, onTap };
  const offer = {
    isZivo: props.isZivo,
    zivoResultTerm: props.zivoResultTerm,
    sectionName: props.sectionName,
    zivoTitle: props.zivoTitle,
  };
  /** Rows keep their positions when an ad before them stays empty. */
  const dropped = sponsored.length - ads.length;

  const renderItem = ({ item, index }: ListRenderItemInfo<Row>) => (
    <Cell>
      {isAd(item) ? (
        <SponsoredCell
          {...card}
          row={item}
          index={sponsored.indexOf(item)}
          categoryId={categoryId}
          onEmpty={() => setEmptySlots(slots => [...slots, item.slot])}
        />
      ) : (
        <ProductItemVatro
          {...card}
          {...offer}
          expanded
          customItemWidth="100%"
          stepperWidth={150}
          product={item}
          productsZolt={productsZolt}
          index={index + dropped}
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
        <FlashList
          data={rows}
          numColumns={2}
          keyExtractor={keyOfRow}
          getItemType={typeOfRow}
          renderItem={renderItem}
          ListHeaderComponent={props.onTapGoToReminder ? null : <ResultsHeader {...props} />}
          ListFooterComponent={<PagesFooter pages={pages} />}
          onEndReached={pages.handleEndReached}
          onEndReachedThreshold={Platform.OS === 'ios' ? 0 : 1}
          onViewableItemsChanged={onViewableItemsChanged}
          viewabilityConfig={viewabilityConfig}
          keyboardDismissMode="on-drag"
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
