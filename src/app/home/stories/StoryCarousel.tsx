import { useColumn, Window } from '@zq-bc/design-system';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { AccessibilityInfo, AppState, FlatList, Platform, View } from 'react-native';
import { SafeRoom } from '~/app/components/foot-room';
import { Container } from '~/app/core/container';
import { useVisitEffect } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { StoryCarouselItem } from './StoryCarouselItem';
import { StoryContentSheet } from './StoryContentSheet';
import { StoryProvider, type StoryRecord } from './StoryProvider';

const GAP = 4;
/** A list that hasn't moved for so long has come to rest. */
const REST = 120;

/** Plays the stories one after the other, over the whole screen. */
export function StoryCarousel() {
  const slotSelected = useContainer(StoryProvider, state => state.slotSelected);
  const isVisible = useContainer(StoryProvider, state => state.storyCarouselModalVisible);
  const close = () => Container.get(StoryProvider).hideStoryCarousel();
  useVisitEffect(() => close);

  return (
    <Window
      aria-label={Localized.strings.home.stories.title}
      transparent
      visible={isVisible}
      animationType="fade"
      onRequestClose={close}
    >
      {isVisible && (
        <StoryContentSheet onDismiss={close}>
          <SafeRoom style={{ flex: 1, backgroundColor: 'black' }}>
            <Player firstSlot={slotSelected} onClose={close} />
          </SafeRoom>
        </StoryContentSheet>
      )}
    </Window>
  );
}

/** Whether somebody hears the app. In browsers nobody can tell. */
function useHasReader(): boolean {
  const [hasReader, setHasReader] = useState(false);
  useEffect(() => {
    if (Platform.OS !== 'web') void AccessibilityInfo.isScreenReaderEnabled().then(setHasReader);
  }, []);
  return hasReader;
}

interface PlayerProps {
  firstSlot: string | null;
  onClose: () => void;
}

function Player({ firstSlot, onClose }: PlayerProps) {
  // Stories that come in, or are marked as seen, don't move those of an open viewer.
  const [stories] = useState<readonly StoryRecord[]>(() => Container.get(StoryProvider).state.stories);
  const { width } = useColumn();
  const page = width + GAP;
  const first = stories.findIndex(({ slot }) => slot === firstSlot);
  const [active, setActive] = useState<number | null>(first);
  const [focus, setFocus] = useState(first);
  const hasReader = useHasReader();
  const list = useRef<FlatList<StoryRecord>>(null);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);

  function select(index: number | null) {
    setActive(index);
    if (index !== null) setFocus(index);
  }
  function show(index: number) {
    if (index < 0 || index >= stories.length) return;
    list.current?.scrollToOffset({ offset: index * page, animated: true });
    select(index);
  }

  useEffect(() => {
    const provider = Container.get(StoryProvider);
    provider.setIndexSelectedStory(active);
    if (active !== null) provider.setViewedStory(active);
    return () => provider.setIndexSelectedStory(null);
  }, [active]);

  const followApp = useEffectEvent((isInFront: boolean) => select(isInFront ? focus : null));
  useEffect(() => {
    const listener = AppState.addEventListener('change', state => followApp(state === 'active'));
    return () => listener.remove();
  }, []);

  function settle(offset: number) {
    clearTimeout(resting.current);
    resting.current = setTimeout(() => select(Math.round(offset / page)), REST);
  }
  useEffect(() => () => clearTimeout(resting.current), []);

  return (
    <View style={{ flex: 1, backgroundColor: 'black' }}>
      <FlatList
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        data={stories}
        initialNumToRender={stories.length}
        initialScrollIndex={first}
        getItemLayout={(_, index) => ({ length: page, offset: page * index, index })}
        snapToInterval={page}
        disableIntervalMomentum
        decelerationRate="fast"
        scrollEventThrottle={16}
        keyExtractor={({ slot }) => slot}
        onScrollBeginDrag={() => select(null)}
        // Screen readers and keyboards scroll without dragging.
        onScroll={({ nativeEvent }) => settle(nativeEvent.contentOffset.x)}
        onScrollEndDrag={({ nativeEvent }) => settle(nativeEvent.contentOffset.x)}
        renderItem={({ item, index }) => (
          <View style={{ width, marginRight: GAP }}>
            <StoryCarouselItem
              story={item}
              position={index}
              active={index === active}
              staysOn={hasReader}
              isCurrentFocus={index === focus}
              onNextStory={next => (next < stories.length ? show(next) : onClose())}
              onRequestChangeStory={show}
              onRequestClose={onClose}
            />
          </View>
        )}
      />
    </View>
  );
}
