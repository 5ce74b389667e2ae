import { FlatList, type FlatListProps, View } from 'react-native';
import { SparedCell } from '~/app/components/lazy-section';
import { useTheme } from '~/app/core/theme';
import { CarouselTitle, type CarouselTitleProps } from './CarouselTitle';
import { keyOfItem } from './keyOfItem';

interface HorizontalCarouselProps<Item> extends Omit<FlatListProps<Item>, 'data' | 'horizontal'> {
  data?: readonly Item[] | null;
  title?: CarouselTitleProps;
  /** The gap between two items. */
  widthSeparatorSize?: number;
  noPaddingHorizontal?: boolean;
}

/** A row that scrolls sideways, under a title. Without items it shows nothing. */
export function HorizontalCarousel<Item>({
  data,
  title,
  widthSeparatorSize,
  noPaddingHorizontal,
  ...list
}: HorizontalCarouselProps<Item>) {
  const { spacing } = useTheme();
  if (!data?.length) return null;
  const width = widthSeparatorSize ?? spacing.small;
  return (
    <>
      {title && <CarouselTitle {...title} />}
      <FlatList
        showsHorizontalScrollIndicator={false}
        removeClippedSubviews
        initialNumToRender={7}
        maxToRenderPerBatch={7}
        windowSize={15}
        keyExtractor={(item, position) => keyOfItem(item, position, title?.text)}
        ItemSeparatorComponent={() => <View style={{ width, height: 1 }} />}
        contentContainerStyle={{
          paddingHorizontal: noPaddingHorizontal ? 0 : spacing.large,
          paddingBottom: spacing.large,
        }}
        {...list}
        horizontal
        data={data}
        CellRendererComponent={SparedCell}
      />
    </>
  );
}
