import type { ReactNode } from 'react';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import type { ProductPage, ProductPages } from './ProductPages';
import { ResultsShimmer } from './ResultsShimmer';

interface PagesStateProps<Page extends ProductPage> {
  pages: ProductPages<Page>;
  /** The list, once there are products. */
  children: ReactNode;
}

/** What stands in a product list's place while it loads, when it failed, and when it is empty. */
export function PagesState<Page extends ProductPage>({ pages, children }: PagesStateProps<Page>) {
  const { products, loading, error } = useContainer(pages, state => state);
  useRetryOnReturn(error && pages.retry);
  return (
    <LoadingState loading={loading} error={error} data={products.length > 0}>
      <LoadingState.Shimmer>
        <ResultsShimmer />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.Generic} onTap={pages.retry} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder type={Placeholder.Type.EmptySearch} />
      </LoadingState.EmptyState>
      {children}
    </LoadingState>
  );
}
