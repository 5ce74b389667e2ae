import { Disclaimer } from '~/app/components/disclaimer';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { ListFooter } from '../../product-list';
import type { SearchPages } from './SearchPages';

/** The end of the results: the next page, or the legal notice after the last one. */
export function ResultsFooter({ pages }: { pages: SearchPages }) {
  const isLoadingMore = useContainer(pages, state => state.isLoadingMore);
  const hasMoreFailed = useContainer(pages, state => state.hasMoreFailed);
  const hasNextPage = useContainer(pages, state => state.result?.pagination.hasNextPage);
  return (
    <ListFooter {...{ isLoadingMore, hasMoreFailed, hasNextPage }} onLoadMore={pages.loadMore}>
      <Disclaimer string={Localized.strings.searchResult.appDisclaimer} />
    </ListFooter>
  );
}
