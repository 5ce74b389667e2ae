import { Announced } from '@zq-bc/design-system';
import { View } from 'react-native';
import { DividerGray } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { Shimmer } from '~/app/components/shimmer';
import { Body } from '~/app/components/typography';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { PaginationCount } from './useSearchPages';

interface PaginationCounterProps {
  count?: PaginationCount;
  term?: string | null;
}

/** How many products were found. */
export function PaginationCounter({ count, term }: PaginationCounterProps) {
  const isNewLayout = useContainer(SearchProvider, state => state.nssBottomsheetSortEnable);
  const { loading = true, hasErrors, hasData, pagination } = count ?? {};
  const total = pagination?.total ?? 0;
  const classicText = Localized.strings.catalogue.results(total, term);
  return (
    <LoadingState loading={loading} error={hasErrors} data={hasData || !loading}>
      <LoadingState.Shimmer>
        <Line>
          <Shimmer.Text height={20} minWidth={80} maxWidth={120} />
        </Line>
        <DividerGray />
      </LoadingState.Shimmer>
      {pagination && (
        <>
          {isNewLayout && <DividerGray />}
          <Line>
            <Announced>
              <Body>{isNewLayout ? Localized.strings.searchResult.resultsFound(total) : classicText}</Body>
            </Announced>
          </Line>
          <DividerGray />
        </>
      )}
    </LoadingState>
  );
}

const Line = styled(View)(theme => ({
  minHeight: 40,
  justifyContent: 'center',
  paddingHorizontal: theme.spacing.gutter,
}));
