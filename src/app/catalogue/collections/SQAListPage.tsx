import { FlashList } from '@shopify/flash-list';
import { useEffect } from 'react';
import { View } from 'react-native';
import { Root, VSeparator } from '~/app/components/layout';
import { Container } from '~/app/core/container';
import { useContainer } from '~/app/core/StateContainer';
import { styled } from '~/app/core/theme';
import { formatTargets, TradePosition, TradeProvider } from '../trade';
import { BannerSQAComponent } from './BannerSQAComponent';

/** All combos that advertisers offer, one under the other. */
export function SQAListPage() {
  const trade = Container.get(TradeProvider);
  const loaded = useContainer(trade, state => state.homeSlots);
  useEffect(() => void trade.loadHomeSlots(), [trade]);
  const slots = trade.sortByOrder(loaded.filter(({ position }) => position === TradePosition.SQA));
  return (
    <Root>
      <FlashList
        data={slots}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <Row>
            <BannerSQAComponent slot={item.slot} type={item.format} targets={formatTargets(item)} />
          </Row>
        )}
        ItemSeparatorComponent={VSeparator}
        ListHeaderComponent={VSeparator}
        ListFooterComponent={VSeparator}
      />
    </Root>
  );
}

const Row = styled(View)(theme => ({ minHeight: 340, paddingHorizontal: theme.spacing.gutter }));
