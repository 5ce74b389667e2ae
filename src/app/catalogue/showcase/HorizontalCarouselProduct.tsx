import { useColumn } from '@zq-bc/design-system';
import { FlatList, type FlatListProps } from 'react-native';
import { SparedCell, SparedCells } from '~/app/components/lazy-section';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { listEvents } from '../list-analytics/listEvents';
import type { Product } from '../Product';
import { CarouselTitle, type CarouselTitleProps } from './CarouselTitle';
import { keyOfItem } from './keyOfItem';
import { useSeenItems } from './useSeenItems';

interface HorizontalCarouselProductProps extends Omit<FlatListProps<Product>, 'data' | 'horizontal'> {
  data: readonly Product[];
  title?: CarouselTitleProps;
}

const halfVisible = { itemVisiblePercentThreshold: 50 };

/** A row of products that stops at a card, and tells analytics which ones the customer has seen. */
export function HorizontalCarouselProduct({ data, title, ...list }: HorizontalCarouselProductProps) {
  const { spacing } = useTheme();
  const { width } = useColumn();
  const { place, onViewableItemsChanged } = useSeenItems(positions =>
    listEvents.showcaseSeen(title?.text, data, positions),
  );
  if (data.length === 0) return null;
  const { carouselProducts } = Localized.strings.automationTestId.cardProduct;
  return (
    <SparedCells place={place}>
      {title && <CarouselTitle {...title} />}
      <FlatList
        accessible={false}
        accessibilityHint={carouselProducts}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: spacing.large }}
        snapToAlignment="start"
        snapToInterval={width - 2 * spacing.large}
        decelerationRate="fast"
        initialNumToRender={3}
        maxToRenderPerBatch={3}
        windowSize={3}
        keyExtractor={(item, position) => keyOfItem(item, position, title?.text)}
        onViewableItemsChanged={onViewableItemsChanged}
        viewabilityConfig={halfVisible}
        {...addTestId(carouselProducts)}
        {...list}
        horizontal
        data={data}
        CellRendererComponent={SparedCell}
      />
    </SparedCells>
  );
}
