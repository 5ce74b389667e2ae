import { useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { Cell } from '~/app/components/cell';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { LongList } from '~/app/components/long-list';
import { Placeholder } from '~/app/components/placeholder';
import { Rating } from '~/app/components/ratings';
import { Shimmer } from '~/app/components/shimmer';
import { Spinner } from '~/app/components/spinner';
import { Container } from '~/app/core/container';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { RatingsProvider, type RatingsTab } from './RatingsProvider';

const PAUSE = 500;
const ENOUGH_FOR_MORE = 5;

interface RatingsListProps {
  tabName: RatingsTab;
  /** The product's code as text. */
  sku: string;
  isVisible: boolean;
}

/** One tab's ratings, which come page by page. */
export function RatingsList({ tabName, sku, isVisible }: RatingsListProps) {
  const ratings = Container.get(RatingsProvider);
  const { hasMoreData, data } = useContainer(ratings, state => state.listOpinionsProduct[tabName]);
  const isOfProduct = useContainer(ratings, state => !state.sku || state.sku === sku);
  const loading = useContainer(ratings, state => state.loading);
  const error = useContainer(ratings, state => state.error);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const shown = isOfProduct ? data : [];

  const loadFirstPage = () => void ratings.fetchMoreRatings(sku, tabName, true);
  const wasShown = useRef(false);
  const handleShown = useEffectEvent(() => {
    const isMissing = shown.length === 0 && hasMoreData;
    if (!wasShown.current || isMissing) loadFirstPage();
    wasShown.current = true;
  });
  useEffect(() => {
    if (isVisible) handleShown();
  }, [isVisible]);
  useEffect(() => () => clearTimeout(timer.current), []);

  const loadNextPage = () => {
    const { listOpinionsProduct, loading: isBusy } = ratings.state;
    const held = listOpinionsProduct[tabName];
    if (!held.hasMoreData || isBusy || held.data.length < ENOUGH_FOR_MORE) return;
    void ratings.fetchMoreRatings(sku, tabName, false);
  };
  const handleEnd = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(loadNextPage, PAUSE);
  };

  const isEmpty = shown.length === 0;
  useRetryOnReturn(isVisible && isEmpty && error && loadFirstPage);
  return (
    <LoadingState loading={!error && (loading || hasMoreData)} error={isEmpty && error} data={!isEmpty}>
      <LoadingState.Shimmer>
        <LoadingRatings />
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Placeholder type={Placeholder.Type.ErrorRatings} titleFontSize={16} onTap={loadFirstPage} />
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Placeholder type={Placeholder.Type.EmptyRatings} titleFontSize={16} />
      </LoadingState.EmptyState>
      <LongList
        tabIndex={0}
        data={shown}
        keyExtractor={({ id }, position) => `${id}-${position}`}
        renderItem={({ item }) => (
          <Row>
            <Rating name={item.name} date={item.created_at} rate={item.rate} opinion={item.opinion} />
          </Row>
        )}
        ItemSeparatorComponent={DividerGray}
        ListHeaderComponent={<VSeparator />}
        ListFooterComponent={loading ? <Spinner size="large" /> : null}
        onEndReached={handleEnd}
        onEndReachedThreshold={0.001}
        showsVerticalScrollIndicator={false}
      />
    </LoadingState>
  );
}

const LoadingRatings = () => (
  <Shimmer>
    {['name', 'stars', 'opinion', 'more'].map(row => (
      <Cell key={row}>
        <Shimmer.Text minWidth={20} maxWidth={50} />
        <VSeparator small />
        <Shimmer.Text minWidth={50} maxWidth={70} />
        <VSeparator small />
        <Shimmer.Text minWidth={50} maxWidth={70} />
      </Cell>
    ))}
  </Shimmer>
);

const Row = styled(View)(theme => ({ paddingHorizontal: theme.spacing.gutter }));
