import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, View } from 'react-native';

interface CarouselProps {
  items: string[];
  height: number;
  currentIndex: number;
  onIndexChange: (index: number) => void;
  renderItem: (item: string) => ReactNode;
}

/** One page an item. A swipe chooses the page that it lands on. */
export function Carousel({ items, height, currentIndex, onIndexChange, renderItem }: CarouselProps) {
  const pages = useRef<ScrollViewInstance>(null);
  /** Where the pages are, or are on their way to. */
  const shown = useRef(currentIndex);
  const [width, setWidth] = useState(0);
  useEffect(() => {
    if (!width || shown.current === currentIndex) return;
    shown.current = currentIndex;
    pages.current?.scrollTo({ x: currentIndex * width, animated: true });
  }, [currentIndex, width]);
  return (
    <ScrollView
      ref={pages}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      style={{ alignSelf: 'stretch', flexGrow: 0, height }}
      onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        const place = width ? contentOffset.x / width : 0;
        const page = Math.round(place);
        // Between two pages it is still on its way.
        if (Math.abs(place - page) > 0.02 || page === shown.current) return;
        shown.current = page;
        onIndexChange(page);
      }}
    >
      {items.map(item => (
        <View key={item} style={{ width, height, alignItems: 'center', justifyContent: 'center' }}>
          {renderItem(item)}
        </View>
      ))}
    </ScrollView>
  );
}
