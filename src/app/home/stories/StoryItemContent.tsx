import { useEffect } from 'react';
import { View } from 'react-native';
import { bannerTarget, openBanner } from '~/app/components/ad-banner';
import { Button } from '~/app/components/button';
import { Image } from '~/app/components/image';
import { Inert } from '~/app/components/inert';
import { Triggerable } from '~/app/components/native-ad';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { filledText, or, type Reader, record, text } from '~/platform/readers';
import { VideoView } from '~/platform/video';

export enum StoryType {
  IMAGE = 'imagem',
  VIDEO = 'video',
  GIF = 'gif',
}

const media = or(record({ uri: or(text, '') }), { uri: '' });

const storyFields = record({
  ...bannerTarget,
  typeStory: filledText,
  backgroundImage: media,
  animationVideo: media,
  buttonText: or(text, ''),
});

type StoryAd = NonNullable<ReturnType<typeof storyFields>>;

const sourceOf = ({ typeStory, backgroundImage, animationVideo }: StoryAd) =>
  typeStory === StoryType.IMAGE ? backgroundImage.uri : animationVideo.uri;

/** A story page as the ad server has it. One without its picture or film has nothing to show. */
export const storyAd: Reader<StoryAd> = value => {
  const ad = storyFields(value);
  return ad && sourceOf(ad) ? ad : undefined;
};

interface StoryItemContentProps {
  ad: StoryAd;
  position: number;
  isPlaying: boolean;
  /** Another story has taken its turn. */
  hasGone: boolean;
  /** Told how long the story takes, in milliseconds; nothing when it has to load again. */
  onLoadEnd: (duration?: number) => void;
  onFail: () => void;
  onPressIn: () => void;
  onPressOut: () => void;
  onRequestChangeStory: (index: number) => void;
  onRequestClose: () => void;
}

/** What a picture stays, and a moving picture without an end of its own. */
const STILL = 13_500;

export function StoryItemContent({
  ad,
  position,
  isPlaying,
  hasGone,
  onLoadEnd,
  ...props
}: StoryItemContentProps) {
  const { typeStory, buttonText } = ad;
  const isFilm = typeStory !== StoryType.IMAGE;
  useEffect(() => {
    if (isFilm && hasGone) onLoadEnd(undefined);
  }, [isFilm, hasGone, onLoadEnd]);

  function open() {
    props.onRequestClose();
    openBanner(ad);
  }

  return (
    <>
      <View style={{ flex: 1 }}>
        {!isFilm && (
          <Image
            source={{ uri: sourceOf(ad) }}
            contentFit="contain"
            style={{ flex: 1 }}
            onLoad={() => onLoadEnd(STILL)}
            onError={() => onLoadEnd(STILL)}
          />
        )}
        {isFilm && !hasGone && (
          <VideoView
            uri={sourceOf(ad).replace('?', '.mp4')}
            isPlaying={isPlaying}
            isLooping={typeStory === StoryType.GIF}
            isMuted={typeStory === StoryType.GIF}
            onLoad={seconds => onLoadEnd(typeStory === StoryType.VIDEO ? seconds * 1000 : STILL)}
            onFail={props.onFail}
          />
        )}
        <Zones>
          <Zone
            accessibilityLabel={Localized.strings.home.stories.previous}
            onPress={() => props.onRequestChangeStory(position - 1)}
          />
          <Zone
            isWide
            accessibilityLabel={Localized.strings.home.stories.hold}
            onPressIn={props.onPressIn}
            onPressOut={props.onPressOut}
          />
          <Zone
            accessibilityLabel={Localized.strings.home.stories.next}
            onPress={() => props.onRequestChangeStory(position + 1)}
          />
        </Zones>
      </View>
      {Boolean(buttonText) && (
        <Action>
          <Inert>
            <Button.Primary expanded text={buttonText} />
          </Inert>
          <Triggerable accessibilityLabel={buttonText} onPress={open} />
        </Action>
      )}
    </>
  );
}

const Zones = styled(View)({
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  right: 0,
  flexDirection: 'row',
});
const Zone = styled(Touchable)<{ isWide?: boolean }>((_theme, { isWide }) => ({ flex: isWide ? 3 : 1 }));
const Action = styled(View)({ margin: 16 });
