import type { ReactElement } from 'react';
import { FlatList, type StyleProp, type ViewStyle } from 'react-native';

export interface CarouselProps<Item> {
  data: readonly Item[];
  renderItem: (item: Item, index: number) => ReactElement | null;
  /** Ends the row. */
  footer?: ReactElement;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** A row that scrolls sideways and draws what is in sight. */
export const Carousel = <Item,>({ data, renderItem, footer, ...list }: CarouselProps<Item>) => (
  <FlatList
    {...list}
    horizontal
    tabIndex={0}
    data={data}
    renderItem={({ item, index }) => renderItem(item, index)}
    keyExtractor={(_, index) => String(index)}
    initialNumToRender={4}
    showsHorizontalScrollIndicator={false}
    ListFooterComponent={footer}
  />
);
