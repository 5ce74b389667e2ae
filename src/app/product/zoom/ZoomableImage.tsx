import { Image } from 'expo-image';
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { createPinchZoom } from './pinchZoom';

interface ZoomableImageProps {
  uri: string;
  width: number;
  height: number;
  /** While a picture is enlarged, the others stay where they are. */
  onZoom: (isZoomed: boolean) => void;
}

export function ZoomableImage({ uri, width, height, onZoom }: ZoomableImageProps) {
  const [{ panHandlers, transform }] = useState(() => createPinchZoom({ width, height }, onZoom));
  return (
    <View style={{ width, height, overflow: 'hidden' }} {...panHandlers}>
      <Animated.View style={{ flex: 1, transform }}>
        <Image source={uri} contentFit="contain" style={{ flex: 1 }} />
      </Animated.View>
    </View>
  );
}
