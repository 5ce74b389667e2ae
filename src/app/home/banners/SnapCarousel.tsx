/*
 * Shows cards in a horizontal list that moves one card per drag, with dots for the current one.
 * Scrolling runs follow, which updates the dot and widens the range of cards told they are near.
 * Ending a drag runs settle, which scrolls to the neighbour of the card where the drag began. Both
 * rely on the snapping functions and the column width.
 */
import { BRAND_TOKENS, useColumn } from '@zq-bc/design-system';
import { type ReactNode, useRef, useState } from 'react';
import { FlatList, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import { addTestId } from '~/app/core/format';
import { styled } from '~/app/core/theme';
import { snapIndex, snapOffset } from './snapping';

interface SnapCarouselProps<Item> {
  items: readonly Item[];
  keyOf: (item: Item) => string;
  /** `isNear` is false for cards that the customer hasn't come close to yet. */
  renderCard: (item: Item, isNear: boolean) => ReactNode;
  accessibilityLabel?: string;
  /** No card can be pressed yet: keyboards reach the row as a whole. */
  isWaiting?: boolean;
}

/**
 * The check is index <= limit, so a limit of 2 makes cards 0, 1 and 2 near. Others should take up
 * the same room, as BannerPlaceholder does, because the offsets assume equal cards.
 */
const FIRST_CARDS = 2;
const MORE_CARDS = 3;

/** Cards that stop in the middle of the screen, one by one, over a row of dots. */
export function SnapCarousel<Item>({
  items,
  keyOf,
  renderCard,
  accessibilityLabel,
  isWaiting,
}: SnapCarouselProps<Item>) {
  const { width } = useColumn();
  const list = useRef<FlatList<Item>>(null);
  // A ref, because a new drag start needs no render.
  const dragStart = useRef(0);
  const [activeIndex, setActiveIndex] = useState(0);
  const [limit, setLimit] = useState(FIRST_CARDS);
  const count = items.length;

  function follow({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const index = snapIndex(nativeEvent.contentOffset.x, count, width);
    // Reaching card 2 raises the limit from 2 to 5, so cards up to index 5 count as near. The
    // limit never shrinks, so a card once near stays so.
    if (index + 1 > limit) setLimit(limit + MORE_CARDS);
    setActiveIndex(index);
  }

  function settle({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { x } = nativeEvent.contentOffset;
    const start = snapIndex(dragStart.current, count, width);
    // Only the direction counts, not the distance. At width 360, a drag from 292 to 350 starts at
    // card 1 and goes to card 2, at offset 600. With no movement the target is the starting card.
    const target = start + Math.sign(x - dragStart.current);
    // Past either end there is no neighbour to scroll to.
    if (count < 2 || target < 0 || target >= count) return;
    list.current?.scrollToOffset({ offset: snapOffset(target, width), animated: true });
  }

  return (
    <View role="group" accessibilityLabel={accessibilityLabel}>
      <FlatList
        ref={list}
        tabIndex={isWaiting ? 0 : undefined}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={items}
        extraData={limit}
        keyExtractor={keyOf}
        renderItem={({ item, index }) => <>{renderCard(item, index <= limit)}</>}
        contentContainerStyle={{ paddingHorizontal: 12, alignItems: 'center' }}
        snapToOffsets={items.map((_, index) => snapOffset(index, width))}
        decelerationRate={0}
        scrollEventThrottle={16}
        onScroll={follow}
        onScrollBeginDrag={({ nativeEvent }) => {
          dragStart.current = nativeEvent.contentOffset.x;
        }}
        onScrollEndDrag={settle}
        {...addTestId('ad_banner_carousel_flatlist')}
      />
      <Footer>
        {items.map((item, index) => (
          <Dot key={keyOf(item)} isActive={index === activeIndex} />
        ))}
      </Footer>
    </View>
  );
}

/** Where a card will be. */
export const BannerPlaceholder = styled(View)(({ color }) => ({
  width: 300,
  height: 200,
  marginHorizontal: 4,
  borderRadius: 4,
  backgroundColor: color.grayLight,
}));
const Footer = styled(View)({ flexDirection: 'row', justifyContent: 'center', gap: 8, padding: 8 });
const Dot = styled(View)<{ isActive: boolean }>((_theme, { isActive }) => ({
  width: 6,
  height: 6,
  borderRadius: 3,
  backgroundColor: isActive ? BRAND_TOKENS.colorBackground400 : BRAND_TOKENS.colorBackground300,
}));
