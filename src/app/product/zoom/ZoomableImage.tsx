import { useEffect, useState } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { Image } from '~/app/components/image';
import { createPinchZoom } from './createPinchZoom';

interface ZoomableImageProps {
  uri: string;
  width: number;
  height: number;
  /** It is the one on show. */
  isCurrent: boolean;
  isZoomed: boolean;
  /** While a picture is enlarged, the others stay where they are. */
  onZoom: (isZoomed: boolean) => void;
}

/** Browsers leave to the picture what they don't do with a touch themselves: here they only turn the pages. */
const touchAction = (isZoomed: boolean) => ({ touchAction: isZoomed ? 'none' : 'pan-x' }) as ViewStyle;

export function ZoomableImage({ uri, width, height, isCurrent, isZoomed, onZoom }: ZoomableImageProps) {
  const [{ panHandlers, reset, transform }] = useState(() => createPinchZoom({ width, height }, onZoom));
  useEffect(() => {
    if (!isCurrent) reset();
  }, [isCurrent, reset]);
  return (
    <View style={[{ width, height, overflow: 'hidden' }, touchAction(isZoomed)]} {...panHandlers}>
      <Animated.View style={{ flex: 1, transform }}>
        <Image source={uri} contentFit="contain" style={{ flex: 1 }} />
      </Animated.View>
    </View>
  );
}
