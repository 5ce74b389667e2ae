import { type ReactNode, useId, useLayoutEffect, useRef, useState } from 'react';
import {
  type AccessibilityActionEvent,
  Animated,
  type KeyDownEvent,
  Platform,
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { styled } from '../theme/styled';
import { WheelRow } from './WheelRow';

const isBrowser = Platform.OS === 'web';

/** By how many rows a key turns the wheel. */
const keys: Record<string, number> = {
  ArrowDown: 1,
  ArrowUp: -1,
  PageDown: 5,
  PageUp: -5,
  End: Number.POSITIVE_INFINITY,
  Home: Number.NEGATIVE_INFINITY,
};

export interface WheelProps {
  items: readonly { label: string }[];
  /** The row that the wheel stands on when it is first drawn. */
  initialIndex?: number;
  /** Told each time that another row comes to the middle, so what the wheel shows is always known. */
  onSelect: (index: number) => void;
  /** The wheel is five rows high. */
  rowHeight?: number;
  /** Rows get smaller and paler with their distance from the middle. */
  recedes?: boolean;
  accessibilityLabel?: string;
  testID?: string;
  rowTestID?: string;
  style?: StyleProp<ViewStyle>;
  rowStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Lies over the rows and lets touches through. */
  children?: ReactNode;
}

/** A column of rows that turns under the finger, the mouse wheel, the arrow keys or a screen reader. */
export function Wheel({
  items,
  initialIndex = 0,
  onSelect,
  rowHeight = 40,
  recedes = false,
  accessibilityLabel,
  testID,
  rowTestID,
  style,
  rowStyle,
  textStyle,
  children,
}: WheelProps) {
  const id = useId();
  const last = items.length - 1;
  const limit = (row: number) => Math.max(0, Math.min(last, row));
  const [start] = useState(() => (initialIndex <= last ? Math.max(0, initialIndex) : 0));
  const [index, setIndex] = useState(start);
  const [offset] = useState(() => new Animated.Value(start * rowHeight));
  const scroller = useRef<ScrollViewInstance>(null);
  const current = useRef(start);
  /** Where the wheel is turning to by itself; the rows that it passes on the way aren't meant. */
  const goal = useRef<number>(undefined);

  const select = (row: number) => {
    if (row === current.current) return;
    current.current = row;
    setIndex(row);
    onSelect(row);
  };
  const turn = (to: number) => {
    const row = limit(to);
    if (row === current.current) return;
    goal.current = row;
    select(row);
    scroller.current?.scrollTo({ y: row * rowHeight, animated: true });
  };
  const follow = (y: number) => {
    const row = limit(Math.round(y / rowHeight));
    if (goal.current !== undefined && goal.current !== row) return;
    goal.current = undefined;
    select(row);
  };
  const takeOver = () => {
    goal.current = undefined;
  };

  // Browsers know no first offset.
  useLayoutEffect(() => {
    if (isBrowser) scroller.current?.scrollTo({ y: start * rowHeight, animated: false });
  }, [start, rowHeight]);

  const rowId = (row: number) => `${id}-${row}`;
  const names = { accessibilityLabel, testID };
  const inBrowser = isBrowser && {
    ...names,
    role: 'listbox',
    tabIndex: 0,
    'aria-activedescendant': rowId(index),
    onKeyDown: (press: KeyDownEvent) => {
      const step = keys[press.nativeEvent.key];
      if (!step) return;
      press.preventDefault();
      turn(current.current + step);
    },
    onWheel: takeOver,
    onTouchMove: takeOver,
    style: styles.snapping,
  };
  const onPhone: ViewProps | false = !isBrowser && {
    ...names,
    accessible: true,
    // An iPhone doesn't turn what `role` calls a slider.
    accessibilityRole: 'adjustable',
    accessibilityValue: { text: items[index]?.label },
    // An iPhone turns it without them, and would read them out.
    accessibilityActions:
      Platform.OS === 'android' ? [{ name: 'increment' }, { name: 'decrement' }] : undefined,
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      turn(current.current + (nativeEvent.actionName === 'increment' ? 1 : -1)),
  };

  return (
    <Frame {...onPhone} style={[{ height: rowHeight * 5 }, style]}>
      <Animated.ScrollView
        ref={scroller}
        nestedScrollEnabled
        // Android's screen reader would stop at each row.
        importantForAccessibility={Platform.OS === 'android' ? 'no-hide-descendants' : undefined}
        showsVerticalScrollIndicator={false}
        snapToInterval={rowHeight}
        decelerationRate="fast"
        scrollEventThrottle={16}
        contentOffset={{ x: 0, y: start * rowHeight }}
        contentContainerStyle={{ paddingVertical: rowHeight * 2 }}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
          useNativeDriver: !isBrowser,
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { y: number } } }) =>
            follow(nativeEvent.contentOffset.y),
        })}
        onMomentumScrollEnd={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        onScrollBeginDrag={takeOver}
        {...(inBrowser as object)}
      >
        {items.map(({ label }, row) => (
          <WheelRow
            // biome-ignore lint/suspicious/noArrayIndexKey: a row is its place on the wheel
            key={row}
            id={rowId(row)}
            label={label}
            selected={row === index}
            height={rowHeight}
            offset={recedes ? offset : undefined}
            row={row}
            onPress={turn}
            testID={rowTestID}
            style={rowStyle}
            textStyle={textStyle}
          />
        ))}
      </Animated.ScrollView>
      <View style={[StyleSheet.absoluteFill, { pointerEvents: 'none' }]}>{children}</View>
    </Frame>
  );
}

const Frame = styled(View)({ overflow: 'hidden' });

const styles = StyleSheet.create({
  snapping: { scrollSnapType: 'y mandatory', overscrollBehavior: 'contain' } as ViewStyle,
});
