import { type ComponentRef, type ReactNode, type RefObject, useRef, useState } from 'react';
import { FlatList, View } from 'react-native';
import { styled } from '~/app/core/theme';

export type CarouselRef = RefObject<ComponentRef<typeof View> | null>;

interface CarouselProps {
  data: readonly string[];
  /** Draws one page. The container is the carousel as a whole. */
  itemComponent: (entry: { item: string; index: number }, container: CarouselRef) => ReactNode;
  itemWidth: number;
}

/** Pictures that the customer swipes through, with a dot for each. */
export function ProductDetailHeaderCarousel({ data, itemComponent, itemWidth }: CarouselProps) {
  const container = useRef<ComponentRef<typeof View>>(null);
  const [active, setActive] = useState(0);
  return (
    <View ref={container} collapsable={false}>
      <FlatList
        tabIndex={0}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        data={data}
        keyExtractor={(address, index) => `${index}-${address}`}
        getItemLayout={(_, index) => ({ length: itemWidth, offset: itemWidth * index, index })}
        renderItem={entry => <View style={{ width: itemWidth }}>{itemComponent(entry, container)}</View>}
        onScroll={({ nativeEvent }) => setActive(Math.round(nativeEvent.contentOffset.x / itemWidth))}
      />
      {data.length > 1 && (
        <Dots aria-hidden>
          {data.map((_, index) => (
            <ProductDetailHeaderCarouselIndicator
              // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place in the row
              key={index}
              width={5}
              active={index === active}
            />
          ))}
        </Dots>
      )}
    </View>
  );
}

const Dots = styled(View)({ flexDirection: 'row', justifyContent: 'center', margin: 16 });

const ProductDetailHeaderCarouselIndicator = styled(View)<{ width: number; active: boolean }>(
  ({ color }, { width, active }) => ({
    width,
    padding: 3,
    margin: 5,
    borderRadius: 16,
    backgroundColor: active ? color.grayDark : color.grayLight,
  }),
);
