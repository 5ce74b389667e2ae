import { BRAND_TOKENS, useColumn } from '@zq-bc/design-system';
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, Animated, type HostInstance, View } from 'react-native';
import { AssetImage } from '~/app/components/asset-image';
import { Image } from '~/app/components/image';
import { Inert } from '~/app/components/inert';
import { NativeAd } from '~/app/components/native-ad';
import { Touchable } from '~/app/components/touchable';
import { styledText } from '~/app/components/typography';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';
import { handOnFocus } from '~/platform/focusView';
import { StoryItemContent, storyAd } from './StoryItemContent';
import { INDEX_TYPE_STORY_PAGE, type StoryRecord } from './StoryProvider';
import { useStoryClock } from './useStoryClock';

interface StoryCarouselItemProps {
  story: StoryRecord;
  position: number;
  /** It is the story that plays. */
  active: boolean;
  /** Only the customer leads on: who hears the buttons one by one needs longer than a story takes. */
  staysOn?: boolean;
  /** It is the story that played last, and the only one that can be reached. */
  isCurrentFocus: boolean;
  onNextStory: (index: number) => void;
  onRequestChangeStory: (index: number) => void;
  onRequestClose: () => void;
}

/** How long a story is on its way. Android leads no screen reader to what isn't in sight yet. */
const ARRIVAL = 400;

/** Leads the focus on to a story that comes to the front, since the one before is out of its reach. */
function useFocusInFront(isInFront: boolean) {
  const frame = useRef<HostInstance>(null);
  const wasInFront = useRef(isInFront);
  useEffect(() => {
    const hasCome = isInFront && !wasInFront.current;
    wasInFront.current = isInFront;
    if (!hasCome) return;
    const timer = setTimeout(() => handOnFocus(frame.current), ARRIVAL);
    return () => clearTimeout(timer);
  }, [isInFront]);
  return frame;
}

/** One story with the time that it has left. It is fetched when it first plays. */
export function StoryCarouselItem({
  story,
  position,
  active,
  staysOn,
  isCurrentFocus,
  ...props
}: StoryCarouselItemProps) {
  const { brandLogo, brandName, term, slot, pages } = story;
  const { width } = useColumn();
  const frame = useFocusInFront(isCurrentFocus);
  const [wasActive, setWasActive] = useState(active);
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  const [duration, setDuration] = useState<number>();
  const [isHeld, setIsHeld] = useState(false);
  if (active && !wasActive) setWasActive(true);

  const fail = () => {
    setDuration(undefined);
    setHasFailed(true);
  };
  const progress = useStoryClock({
    duration,
    isRunning: active && !isHeld && !staysOn,
    hasGone: !active && !isCurrentFocus,
    onEnd: () => props.onNextStory(position + 1),
  });
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [-width, 0] });

  return (
    // A finger may swipe on before the story is known to be in front; else the sheet around it would take the touch.
    <Inert ref={frame} isOn={!isCurrentFocus} pointerEvents="auto" collapsable={false} style={{ flex: 1 }}>
      <Track>
        <Bar style={{ transform: [{ translateX }] }} />
      </Track>
      <Header>
        <Brand
          accessibilityRole="link"
          disabled={!term}
          onPress={() => Navigation.navigate('SearchResultsPage', { term })}
        >
          <Image source={{ uri: brandLogo }} style={{ width: 36, height: 36, borderRadius: 18 }} />
          <BrandName numberOfLines={1}>{brandName}</BrandName>
        </Brand>
        <Close accessibilityLabel={Localized.strings.general.close} onPress={props.onRequestClose}>
          <AssetImage
            value="icon.custom.closeStory"
            style={{ width: 24, height: 24, tintColor: BRAND_TOKENS.colorContentWhite }}
          />
        </Close>
      </Header>
      <View style={{ flex: 1 }}>
        {duration === undefined && !hasFailed && (
          <Waiting
            color={BRAND_TOKENS.colorContentWhite}
            accessibilityLabel={Localized.strings.general.loading}
          />
        )}
        {hasFailed ? (
          <Retry
            accessibilityLabel={Localized.strings.placeholder.error.button}
            onPress={() => {
              setHasFailed(false);
              setAttempt(attempt + 1);
            }}
          >
            <AssetImage
              value="icon.custom.reload"
              style={{ width: 40, height: 40, tintColor: BRAND_TOKENS.colorContentWhite }}
            />
          </Retry>
        ) : (
          wasActive && (
            <NativeAd
              key={attempt}
              slot={slot}
              fields={storyAd}
              templateId={pages[INDEX_TYPE_STORY_PAGE]}
              onAdFailedToLoad={fail}
            >
              {ad => (
                <StoryItemContent
                  ad={ad}
                  position={position}
                  isPlaying={active && !isHeld}
                  hasGone={!active && !isCurrentFocus}
                  onLoadEnd={setDuration}
                  onFail={fail}
                  onPressIn={() => setIsHeld(true)}
                  onPressOut={() => setIsHeld(false)}
                  onRequestChangeStory={props.onRequestChangeStory}
                  onRequestClose={props.onRequestClose}
                />
              )}
            </NativeAd>
          )
        )}
      </View>
    </Inert>
  );
}

const Track = styled(View)({
  height: 3,
  margin: 8,
  borderRadius: 2,
  overflow: 'hidden',
  backgroundColor: hues.veil.progress,
});
const Bar = styled(Animated.View)({
  height: 3,
  width: '100%',
  backgroundColor: BRAND_TOKENS.colorBackgroundWhite,
});
const Header = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: 8,
});
const Brand = styled(Touchable)({
  // The sheet is pulled down by the rest of the header.
  flexShrink: 1,
  minHeight: 44,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 8,
});
const BrandName = styledText('small', 'bold', { flexShrink: 1, color: BRAND_TOKENS.colorContentWhite });
const Close = styled(Touchable)({ width: 44, height: 44, alignItems: 'center', justifyContent: 'center' });
const Waiting = styled(ActivityIndicator)({ position: 'absolute', top: '45%', alignSelf: 'center' });
const Retry = styled(Touchable)({ flex: 1, alignItems: 'center', justifyContent: 'center' });
