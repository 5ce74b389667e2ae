import { type ReactNode, useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Container } from '~/app/core/container';
import type { BooleanKey } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { Image } from '../image';
import { NativeAd, Triggerable } from '../native-ad';
import { Shimmer } from '../shimmer';
import { BannerQueueProvider } from './BannerQueueProvider';
import { type BannerFields, bannerFields, openBanner } from './openBanner';
import { promotionEvents } from './promotionEvents';

interface BannerGoogleSectionProps {
  /** Path of the ad unit. */
  adUnitID: string;
  /** Such as "328x100". */
  adSize?: string | null;
  /** Id of the ad's template; a type that is no number stands for a ready-made banner. */
  type?: string | number | null;
  targeting?: Record<string, string>;
  correlatorGroup?: string;
  /** What analytics calls the promotion. */
  lineItemId?: string;
  /** The switch that the place stands under. Whoever draws the banner has asked for it. */
  firebaseFlag?: BooleanKey;
  containerStyle?: StyleProp<ViewStyle>;
  /** As wide as its parent, in the ad's proportions. */
  isWide?: boolean;
  /** Takes its room already while the ad loads, so that nothing below it moves. */
  keepsPlace?: boolean;
  onAdLoaded?: (ad: BannerFields) => void;
  onAdFailedToLoad?: (error: unknown) => void;
  onAdOpened?: () => void;
  /** Below the picture, and pressed like it. */
  foot?: ReactNode;
}

/** The banner's entry in the queue, until its ad has come or can't be had. */
function useQueue() {
  const queue = Container.get(BannerQueueProvider);
  const [key] = useState(queue.createKey);
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    queue.addKey(key, () => setReady(true));
    return () => queue.removeKey(key);
  }, [queue, key]);
  return { isReady, leaveQueue: () => queue.removeKey(key) };
}

const isTemplate = (type?: string | number | null) => /^\d/.test(String(type ?? ''));

/** A banner of the ad server. A press leads to what it advertises; without an ad there is nothing. */
export function BannerGoogleSection({
  adUnitID,
  adSize,
  type,
  targeting,
  isWide,
  ...props
}: BannerGoogleSectionProps) {
  const [width = 0, height = 0] = (adSize ?? '').split('x').map(Number);
  const { isReady, leaveQueue } = useQueue();
  const [isLoading, setLoading] = useState(true);
  /** Until the ad's picture is there as well, its room stays grey. */
  const [isDrawn, setDrawn] = useState(false);
  const { color } = useTheme();
  const endLoading = () => {
    setLoading(false);
    leaveQueue();
  };
  const report = (moment: keyof typeof promotionEvents, { image, creativeId }: BannerFields) => {
    if (!isTemplate(type)) return;
    const size = [width || image.width, height || image.height].map(String);
    promotionEvents[moment]({ adUnitID, size, targeting, creativeId, lineItemId: props.lineItemId });
  };
  return (
    <>
      {props.keepsPlace && isLoading && height > 0 && (
        <Frame {...{ width, isWide }} style={props.containerStyle}>
          <View style={{ aspectRatio: width / height }}>
            <Shimmer.Box height="100%" />
          </View>
        </Frame>
      )}
      {isReady && (
        <NativeAd
          fields={bannerFields}
          slot={adUnitID}
          size={adSize ?? undefined}
          templateId={isTemplate(type) ? String(type) : undefined}
          targeting={targeting}
          correlator={props.correlatorGroup}
          onAdLoaded={ad => {
            endLoading();
            report('seen', ad);
            props.onAdLoaded?.(ad);
          }}
          onAdFailedToLoad={error => {
            endLoading();
            props.onAdFailedToLoad?.(error);
          }}
          onAdCustomClick={ad => {
            report('opened', ad);
            props.onAdOpened?.();
            openBanner(ad);
          }}
        >
          {({ image, altText, term }) => (
            <Frame width={width || Number(image.width)} isWide={isWide} style={props.containerStyle}>
              <Image
                source={{ uri: image.uri }}
                contentFit="contain"
                style={{
                  aspectRatio: (width || Number(image.width)) / (height || Number(image.height)),
                  backgroundColor: isDrawn ? undefined : color.grayLight,
                }}
                onLoadEnd={() => setDrawn(true)}
              />
              {props.foot}
              <Triggerable
                accessibilityLabel={[Localized.strings.components.ad, altText || term]
                  .filter(Boolean)
                  .join(': ')}
              />
            </Frame>
          )}
        </NativeAd>
      )}
    </>
  );
}

interface FrameProps {
  width: number;
  isWide?: boolean;
}

const Frame = styled(View)<FrameProps>((_theme, { width, isWide }) => ({
  width: isWide ? '100%' : width,
  maxWidth: '100%',
  marginVertical: 10,
}));
