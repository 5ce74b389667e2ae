import type { ReactNode } from 'react';
import { Disclaimer } from '~/app/components/disclaimer';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { ListFooter } from './ListFooter';
import type { ProductPage, ProductPages } from './ProductPages';

interface PagesFooterProps<Page extends ProductPage> {
  pages: ProductPages<Page>;
  /** Stands before the legal notice. */
  children?: ReactNode;
}

/** The end of a product list: the next page, or the legal notice after the last one. */
export function PagesFooter<Page extends ProductPage>({ pages, children }: PagesFooterProps<Page>) {
  const isLoadingMore = useContainer(pages, state => state.isLoadingMore);
  const hasMoreFailed = useContainer(pages, state => state.hasMoreFailed);
  const hasNextPage = useContainer(pages, state => state.last?.pagination.hasNextPage);
  return (
    <ListFooter {...{ isLoadingMore, hasMoreFailed, hasNextPage }} onLoadMore={pages.loadMore}>
      {children}
      <Disclaimer string={Localized.strings.searchResult.appDisclaimer} />
    </ListFooter>
  );
}
