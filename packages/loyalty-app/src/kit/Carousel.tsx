import type { ReactElement } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';
import { Spared, useIsCovered } from './Spared';

export interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** Ends the row. */
  footer?: ReactElement;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A row that scrolls sideways and draws what is in sight. */
export function Carousel<Item>({ data, renderItem, footer, ...list }: CarouselProps<Item>) {
  const isCovered = useIsCovered();
  return (
    <FlatList
      {...list}
      horizontal
      tabIndex={0}
      data={data}
      extraData={isCovered}
      renderItem={({ item, index }) => <Spared isCovered={isCovered}>{renderItem(item, index)}</Spared>}
      keyExtractor={(_, index) => String(index)}
      initialNumToRender={4}
      windowSize={3}
      showsHorizontalScrollIndicator={false}
      ListFooterComponent={footer}
    />
  );
}
