import { useCallback, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Root, VSeparator } from '~/app/components/layout';
import { LoadingState } from '~/app/components/loading-state';
import { LongList } from '~/app/components/long-list';
import { Placeholder } from '~/app/components/placeholder';
import { Container } from '~/app/core/container';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { formatTargets, TradePosition, TradeProvider } from '../trade';
import { BannerSQAComponent, BannerSQAShimmer } from './BannerSQAComponent';

/** All combos that advertisers offer, one under the other. */
export function SQAListPage() {
  const trade = Container.get(TradeProvider);
  const loaded = useContainer(trade, state => state.homeSlots);
  const [isLoading, setLoading] = useState(true);
  const [emptySlots, setEmptySlots] = useState<readonly string[]>([]);
  const load = useCallback(() => {
    setLoading(true);
    void trade.loadHomeSlots().then(() => setLoading(false));
  }, [trade]);
  useEffect(load, [load]);
  useRetryOnReturn(!isLoading && loaded.length === 0 && load);

  const slots = loaded.filter(
    ({ id, position }) => position === TradePosition.SQA && !emptySlots.includes(id),
  );
  return (
    <Root>
      <LongList
        data={trade.sortByOrder(slots)}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <Row>
            <BannerSQAComponent
              slot={item.slot}
              type={item.format}
              targets={formatTargets(item)}
              onAdFailedToLoad={() => setEmptySlots(ids => [...ids, item.id])}
            />
          </Row>
        )}
        ItemSeparatorComponent={VSeparator}
        ListHeaderComponent={VSeparator}
        ListFooterComponent={VSeparator}
        ListEmptyComponent={<NoCombos isLoading={isLoading} hasFailed={loaded.length === 0} onRetry={load} />}
      />
    </Root>
  );
}

interface NoCombosProps {
  isLoading: boolean;
  hasFailed: boolean;
  onRetry: () => void;
}

const NoCombos = ({ isLoading, hasFailed, onRetry }: NoCombosProps) => (
  <LoadingState loading={isLoading} error={hasFailed} data={false}>
    <LoadingState.Shimmer>
      <Row>
        <BannerSQAShimmer />
      </Row>
    </LoadingState.Shimmer>
    <LoadingState.ErrorPlaceholder>
      <Placeholder type={Placeholder.Type.Generic} onTap={onRetry} />
    </LoadingState.ErrorPlaceholder>
    <LoadingState.EmptyState>
      <Placeholder type={Placeholder.Type.EmptyComboProduct} title={Localized.strings.sqa.noCombos} />
    </LoadingState.EmptyState>
  </LoadingState>
);

const Row = styled(View)(theme => ({ paddingHorizontal: theme.spacing.gutter }));
