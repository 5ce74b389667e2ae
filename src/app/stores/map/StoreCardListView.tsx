import { type Ref, useEffect, useRef } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '~/app/core/theme';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface StoreCardListViewProps<Item> extends Omit<FlatListProps<Item>, 'onMomentumScrollEnd'> {
  ref?: Ref<FlatList<Item>>;
  /** Called with the offset at which a swipe came to rest. */
  onSettle?: (offset: number) => void;
}

const isWeb = Platform.OS === 'web';
const QUIET = 150;

// Browsers snap by style alone.
const snapping = isWeb ? ({ scrollSnapType: 'x mandatory' } as ViewStyle) : undefined;
const snapped = isWeb ? ({ scrollSnapAlign: 'center' } as ViewStyle) : undefined;
// So they stop at the last card that is drawn. On phones one and a half are in sight.
const drawn = isWeb
  ? { initialNumToRender: Number.POSITIVE_INFINITY }
  : { initialNumToRender: 2, windowSize: 5 };

// The list is as high as the highest card that is drawn, which comes and goes: the others stay where they are.
const atFoot: ViewStyle = { justifyContent: 'flex-end' };

/** Browsers don't tell when a swipe has come to rest. */
function useQuietScroll(onSettle?: (offset: number) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return ({ nativeEvent: { contentOffset } }: ScrollEvent) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => onSettle?.(contentOffset.x), QUIET);
  };
}

/** Cards side by side along the lower edge of a map. */
export function StoreCardListView<Item>(props: StoreCardListViewProps<Item>) {
  const { onSettle, style, renderItem, ...list } = props;
  const { spacing } = useTheme();
  const follow = useQuietScroll(onSettle);
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      {...drawn}
      snapToAlignment="start"
      {...list}
      renderItem={item => <View style={[atFoot, snapped]}>{renderItem?.(item)}</View>}
      scrollEventThrottle={16}
      onScroll={isWeb ? follow : undefined}
      onMomentumScrollEnd={({ nativeEvent }) => onSettle?.(nativeEvent.contentOffset.x)}
      style={[
        {
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: 0,
          marginBottom: spacing.xLarge,
        },
        snapping,
        style,
      ]}
    />
  );
}
