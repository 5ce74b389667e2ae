/*
 * Loads an accelerator's products page by page and shows them in a grid. ProductPages holds the
 * pages and asks for the next one when the grid nears its end; the component reads its state
 * through useContainer. Each new page is also handed to the parent through onSuccess.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';
import { ANALYTICS_STRINGS } from '~/app/core/analytics';
import { useContainer } from '~/app/core/StateContainer';
import type { Product } from '../Product';
import { PagesFooter, PagesState, ProductGrid, ProductPages } from '../product-list';
import { useProductsZolt } from '../showcase/useProductsZolt';
import { loadSelection, type Selection, type SelectionQuestion } from './loadSelection';

interface SearchResultsListZoltProps {
  /** What is searched; another question starts the list anew. */
  question: SelectionQuestion;
  isBlackFriday?: boolean;
  hidePrice?: boolean;
  screenName: string;
  /** Called with each page that comes. */
  onSuccess: (page: Selection) => void;
  onProductTap?: (product: Product, index?: number) => void;
  onLinkTapFlashMessage: () => void;
}

/**
 * Copies the page and its products instead of changing what loadSelection returned.
 */
const inSeason = (page: Selection): Selection => ({
  ...page,
  products: page.products.map(product => ({ ...product, isBlackFriday: true })),
});

/** The products that earn an accelerator's points. */
export function SearchResultsListZolt({
  question,
  isBlackFriday,
  onSuccess,
  ...props
}: SearchResultsListZoltProps) {
  // Made once for each mounted component; the initializer keeps later renders from creating
  // another one.
  const [pages] = useState(() => new ProductPages<Selection>());
  const { products, last } = useContainer(pages, state => state);
  const productsZolt = useProductsZolt(products.map(({ sku }) => sku));

  // The question is compared by identity, so the parent must keep the same object between renders;
  // a new one with equal contents would load the list again from the start.
  useEffect(() => {
    void pages.start(async page => {
      const answer = await loadSelection(question, page);
      // An answer without a page is passed on as it is, since inSeason needs products to copy.
      return answer && isBlackFriday ? inSeason(answer) : answer;
    });
    // Runs before the next start as well as on unmount, so the old question's loading is stopped
    // first.
    return pages.stop;
  }, [pages, question, isBlackFriday]);

  // Calls the newest onSuccess without making it a dependency; otherwise a new callback from the
  // parent would report the same page again.
  const reportPage = useEffectEvent(onSuccess);
  useEffect(() => {
    if (last) reportPage(last);
  }, [last]);

  return (
    <PagesState pages={pages}>
      <ProductGrid
        data={products}
        card={{
          hideBrand: true,
          hidePrice: props.hidePrice,
          screenName: props.screenName,
          pageOrigin: ANALYTICS_STRINGS.ZOLT.MECHANIC_1.ACCELERATOR_DETAIL.OPEN_SCREEN,
          productsZolt,
          onTap: props.onProductTap,
          onLinkTapFlashMessage: props.onLinkTapFlashMessage,
        }}
        onEndReached={pages.handleEndReached}
        onEndReachedThreshold={Platform.OS === 'ios' ? 0 : 1}
        contentContainerStyle={{ paddingTop: 24 }}
        ListFooterComponent={<PagesFooter pages={pages} />}
      />
    </PagesState>
  );
}
