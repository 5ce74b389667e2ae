import { useState } from 'react';
import { Animated, View, type ViewStyle } from 'react-native';
import { Image } from '~/app/components/image';
import { createPinchZoom } from './createPinchZoom';

interface ZoomableImageProps {
  uri: string;
  width: number;
  height: number;
  isZoomed: boolean;
  /** While a picture is enlarged, the others stay where they are. */
  onZoom: (isZoomed: boolean) => void;
}

/** Browsers leave to the picture what they don't do with a touch themselves: here they only turn the pages. */
const touchAction = (isZoomed: boolean) => ({ touchAction: isZoomed ? 'none' : 'pan-x' }) as ViewStyle;

export function ZoomableImage({ uri, width, height, isZoomed, onZoom }: ZoomableImageProps) {
  const [{ panHandlers, transform }] = useState(() => createPinchZoom({ width, height }, onZoom));
  return (
    <View style={[{ width, height, overflow: 'hidden' }, touchAction(isZoomed)]} {...panHandlers}>
      <Animated.View style={{ flex: 1, transform }}>
        <Image source={uri} contentFit="contain" style={{ flex: 1 }} />
      </Animated.View>
    </View>
  );
}
