import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { Disclaimer } from '~/app/components/disclaimer';
import { PaginatedLoading } from '~/app/components/loading';
import { Body } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { SearchPages } from './SearchPages';

/** The end of the list: the next page on its way, the way on when it didn't come, or the legal notice. */
export function ResultsFooter({ pages }: { pages: SearchPages }) {
  const isLoadingMore = useContainer(pages, state => state.isLoadingMore);
  const hasMoreFailed = useContainer(pages, state => state.hasMoreFailed);
  const hasNextPage = useContainer(pages, state => state.result?.pagination.hasNextPage);
  const { appDisclaimer, moreFailed } = Localized.strings.searchResult;
  if (isLoadingMore) return <PaginatedLoading />;
  if (hasMoreFailed) {
    return (
      <Failure role="alert">
        <Body center>{moreFailed}</Body>
        <Button.Primary text={Localized.strings.placeholder.error.button} onTap={pages.loadMore} />
      </Failure>
    );
  }
  return hasNextPage ? null : <Disclaimer string={appDisclaimer} />;
}

const Failure = styled(View)(theme => ({
  alignItems: 'center',
  gap: theme.spacing.medium,
  padding: theme.spacing.large,
}));
