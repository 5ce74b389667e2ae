import { isMotionReduced } from '@zq-bc/design-system';
import {
  Children,
  isValidElement,
  type ReactElement,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import { type IconName, KitIcon } from './KitIcon';
import { styled, useThemeContext, ValuePx } from './theme';

export interface SwiperHandle {
  scrollTo(index: number, animated?: boolean): void;
}

export interface SwiperProps {
  ref?: Ref<SwiperHandle>;
  /** The pages, one a child. */
  children?: ReactNode;
  /** What is drawn in the control; one with an `onPress` of its own is left alone. */
  nextButton?: ReactElement;
  prevButton?: ReactElement;
  dot?: ReactElement;
  dotColor?: string;
  /** Of all dots. */
  dotStyle?: StyleProp<ViewStyle>;
  activeDot?: ReactElement;
  activeDotStyle?: StyleProp<ViewStyle>;
  activeDotColor?: string;
  showsButtons?: boolean;
  showsPagination?: boolean;
  autoplay?: boolean;
  /** Seconds that a page stays. */
  autoplayTimeout?: number;
  /** After the last page comes the first. */
  loop?: boolean;
  onIndexChanged?: (index: number) => void;
  buttonWrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Pages to swipe through. */
export function Swiper({
  ref,
  children,
  nextButton,
  prevButton,
  dot,
  dotColor,
  dotStyle,
  activeDot,
  activeDotStyle,
  activeDotColor,
  showsButtons = false,
  showsPagination = true,
  autoplay = false,
  autoplayTimeout = 5,
  loop = true,
  onIndexChanged,
  buttonWrapperStyle,
  style,
}: SwiperProps) {
  const { greys, brands } = useThemeContext().theme.colorsZolt;
  const pages = Children.toArray(children);
  const scroller = useRef<ScrollViewInstance>(null);
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);
  /** Whoever has taken hold of the pages reads at their own pace. */
  const [isHeld, setHeld] = useState(false);
  const last = pages.length - 1;

  const scrollTo = (page: number, animated = true) =>
    scroller.current?.scrollTo({ x: page * width, animated });
  useImperativeHandle(ref, () => ({ scrollTo }));

  const turn = (by: number) => scrollTo((index + by + pages.length) % pages.length);
  const follow = (x: number) => {
    const page = Math.min(Math.max(Math.round(x / width), 0), last);
    if (page === index) return;
    setIndex(page);
    onIndexChanged?.(page);
  };

  const turnByItself = useEffectEvent(() => turn(1));
  const isPlaying = autoplay && !isHeld && width > 0 && (loop ? last > 0 : index < last);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page has its time
  useEffect(() => {
    if (!isPlaying) return;
    const timer = setTimeout(() => {
      if (isMotionReduced()) setHeld(true);
      else turnByItself();
    }, autoplayTimeout * 1000);
    return () => clearTimeout(timer);
  }, [isPlaying, autoplayTimeout, index]);

  // The page on show stays when the phone is turned.
  const keepPage = useEffectEvent(() => scrollTo(index, false));
  useEffect(() => {
    if (width > 0) keepPage();
  }, [width]);

  const hold = () => setHeld(true);
  return (
    <View style={[{ flex: 1, justifyContent: 'center' }, style]} onTouchStart={hold} onFocus={hold}>
      <ScrollView
        ref={scroller}
        testID="pages"
        tabIndex={0}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onLayout={({ nativeEvent: { layout } }) => setWidth(layout.width)}
        onScroll={({ nativeEvent }) => width > 0 && follow(nativeEvent.contentOffset.x)}
      >
        {width > 0 &&
          pages.map((page, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages keep their order
            <View key={position} style={{ width, flexGrow: 1, flexShrink: 1 }}>
              {page}
            </View>
          ))}
      </ScrollView>
      {showsPagination && last > 0 && (
        <Dots>
          {pages.map((_, position) => {
            const isActive = position === index;
            const own = isActive ? activeDot : dot;
            const look = isActive
              ? [
                  dotShape,
                  { width: ValuePx(16), backgroundColor: activeDotColor ?? brands.primary },
                  dotStyle,
                  activeDotStyle,
                ]
              : [dotShape, { backgroundColor: dotColor ?? greys.grey3 }, dotStyle];
            // biome-ignore lint/suspicious/noArrayIndexKey: the pages keep their order
            return <View key={position}>{own ?? <View style={look} />}</View>;
          })}
        </Dots>
      )}
      {showsButtons && last > 0 && (
        <Controls style={buttonWrapperStyle}>
          <Control
            isShown={loop || index > 0}
            content={prevButton}
            icon="chevron-left"
            label="anterior"
            onPress={() => turn(-1)}
          />
          <Control
            isShown={loop || index < last}
            content={nextButton}
            icon="chevron-right"
            label="próximo"
            onPress={() => turn(1)}
          />
        </Controls>
      )}
    </View>
  );
}

interface ControlProps {
  isShown: boolean;
  content?: ReactElement;
  icon: IconName;
  label: string;
  onPress: () => void;
}

function Control({ isShown, content, icon, label, onPress }: ControlProps) {
  const { greys } = useThemeContext().theme.colorsZolt;
  if (!isShown) return <View />;
  if (isValidElement<{ children?: ReactNode; onPress?: unknown }>(content)) {
    const { children, onPress: ownPress } = content.props;
    if (ownPress || !children) return content;
  }
  return (
    <Pressable
      role="button"
      accessibilityLabel={content ? undefined : label}
      accessibilityHint="botão"
      onPress={onPress}
      style={
        !content && { width: ValuePx(40), height: '80%', alignItems: 'center', justifyContent: 'center' }
      }
    >
      {content ?? (
        <ChevronIconContainer>
          <KitIcon source={icon} color={greys.white} />
        </ChevronIconContainer>
      )}
    </Pressable>
  );
}

const dotShape = {
  width: ValuePx(8),
  height: ValuePx(8),
  margin: ValuePx(3),
  borderRadius: ValuePx(4),
};
const Dots = styled(View)({
  position: 'absolute',
  bottom: 25,
  left: 0,
  right: 0,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
});
const Controls = styled(View)({
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  pointerEvents: 'box-none',
});
const ChevronIconContainer = styled(View)({
  width: ValuePx(24),
  height: ValuePx(24),
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: ValuePx(20),
  backgroundColor: 'rgba(0, 0, 0, 0.4)',
});
