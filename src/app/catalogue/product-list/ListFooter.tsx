import { Announced } from '@zq-bc/design-system';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { PaginatedLoading } from '~/app/components/loading';
import { Body } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface ListFooterProps {
  isLoadingMore?: boolean;
  hasMoreFailed?: boolean;
  hasNextPage?: boolean;
  onLoadMore: () => void;
  /** Stands there once everything is listed. */
  children?: ReactNode;
}

/** The end of a list: the next page on its way, or the way on when it didn't come. */
export function ListFooter({
  isLoadingMore,
  hasMoreFailed,
  hasNextPage,
  onLoadMore,
  children,
}: ListFooterProps) {
  if (isLoadingMore) return <PaginatedLoading />;
  if (!hasMoreFailed) return hasNextPage ? null : children;
  return (
    <Announced>
      <Failure>
        <Body center>{Localized.strings.searchResult.moreFailed}</Body>
        <Button.Primary text={Localized.strings.placeholder.error.button} onTap={onLoadMore} />
      </Failure>
    </Announced>
  );
}

const Failure = styled(View)(theme => ({
  alignItems: 'center',
  gap: theme.spacing.medium,
  padding: theme.spacing.large,
}));
