import { View } from 'react-native';
import { openBanner } from '~/app/components/ad-banner';
import { Button } from '~/app/components/button';
import { Image } from '~/app/components/image';
import { Triggerable } from '~/app/components/native-ad';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';
import { VideoView } from '~/platform/video';

export enum StoryType {
  IMAGE = 'imagem',
  VIDEO = 'video',
  GIF = 'gif',
}

/** A story page as the ad server has it; what isn't set is empty or missing. */
export interface StoryAd {
  typeStory: string;
  backgroundImage?: { uri: string };
  animationVideo?: { uri: string };
  buttonText?: string;
  collectionId?: string;
  term?: string;
  categoryId?: string;
  sku?: string;
  url?: string;
}

interface StoryItemContentProps {
  ad: StoryAd;
  position: number;
  isPlaying: boolean;
  /** Another story has taken its turn. */
  hasGone: boolean;
  /** Told how long the story takes, in milliseconds. */
  onLoadEnd: (duration: number) => void;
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
  const { typeStory, backgroundImage, animationVideo, buttonText } = ad;
  const { collectionId = '', term = '', categoryId = '', sku = '', url = '' } = ad;

  function open() {
    props.onRequestClose();
    openBanner({ collectionId, term, categoryId, sku, url });
  }

  return (
    <>
      <View style={{ flex: 1 }}>
        {typeStory === StoryType.IMAGE ? (
          <Image
            source={{ uri: backgroundImage?.uri }}
            contentFit="contain"
            style={{ flex: 1 }}
            onLoad={() => onLoadEnd(STILL)}
            onError={() => onLoadEnd(STILL)}
          />
        ) : (
          <VideoView
            uri={(animationVideo?.uri ?? '').replace('?', '.mp4')}
            isPlaying={isPlaying}
            isAtStart={hasGone}
            isLooping={typeStory === StoryType.GIF}
            isMuted={typeStory === StoryType.GIF}
            onLoad={seconds => onLoadEnd(typeStory === StoryType.VIDEO ? seconds * 1000 : STILL)}
          />
        )}
        <Zones>
          <Zone
            accessibilityLabel="História anterior"
            onPress={() => props.onRequestChangeStory(position - 1)}
          />
          <Zone
            isWide
            accessibilityLabel="Segurar a história"
            onPressIn={props.onPressIn}
            onPressOut={props.onPressOut}
          />
          <Zone
            accessibilityLabel="Próxima história"
            onPress={() => props.onRequestChangeStory(position + 1)}
          />
        </Zones>
      </View>
      {Boolean(buttonText) && (
        <Action>
          <Button.Primary expanded text={buttonText} />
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
