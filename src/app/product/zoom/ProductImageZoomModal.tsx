import { Animate, useColumn, Window } from '@zq-bc/design-system';
import { useRef, useState } from 'react';
import { Animated, Easing, FlatList, View } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { AssetImage } from '~/app/components/asset-image';
import { Image } from '~/app/components/image';
import { THUMBNAIL_SIZE } from '~/app/components/thumbnail';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import { ImageZoomCarousel } from './ImageZoomCarousel';
import { ZoomableImage } from './ZoomableImage';

const STRIP = 100;
const SMALL = THUMBNAIL_SIZE.xxlarge;

interface ProductImageZoomModalProps {
  images: readonly string[];
  /** The picture to begin with, and where on the screen it stands. */
  initialIndex: number;
  initialPos: { y: number };
  /** The pictures have gone back to their place. */
  onDismiss: () => void;
}

/** The window covers the whole screen, unlike the page beneath it. */
const { top = 0, bottom = 0 } = initialWindowMetrics?.insets ?? {};

/** A product's pictures as large as the screen. They grow out of the gallery and shrink back into it. */
export function ProductImageZoomModal({
  images,
  initialIndex,
  initialPos,
  onDismiss,
}: ProductImageZoomModalProps) {
  const { width, height } = useColumn();
  const { newHeader } = useTheme();
  const pager = useRef<FlatList<string>>(null);
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  const [isZoomed, setZoomed] = useState(false);
  /** 1 is the gallery's place and size, 0 the whole screen. */
  const [transitionValue] = useState(() => new Animated.Value(1));
  const [isMoving, setMoving] = useState(true);
  const pageHeight = height - STRIP - bottom;

  const move = (toValue: 0 | 1, onEnd: () => void) => {
    setMoving(true);
    const [duration, easing] = toValue ? [200, Easing.out(Easing.ease)] : [250, Easing.in(Easing.ease)];
    Animate.timing(transitionValue, { toValue, duration, easing, useNativeDriver: false }).start(onEnd);
  };
  const between = (full: number, small: number) =>
    transitionValue.interpolate({ inputRange: [0, 1], outputRange: [full, small] });
  const close = () => move(1, onDismiss);
  const select = (index: number) => {
    setCurrentIndex(index);
    setZoomed(false);
    pager.current?.scrollToIndex({ index });
  };

  return (
    <Window
      saysName
      aria-label={Localized.strings.productDetail.gallery.title}
      transparent
      animationType="none"
      onShow={() => move(0, () => setMoving(false))}
      onRequestClose={close}
    >
      <StyledFloatButton
        accessibilityLabel={Localized.strings.productDetail.gallery.close}
        style={{ top: 8 + top }}
        onPress={close}
      >
        <AssetImage value={newHeader.backIcon} size="xsmall" type={newHeader.iconColor} />
      </StyledFloatButton>
      {isMoving && (
        <AnimationCanvas>
          <Animated.View
            style={{
              alignItems: 'center',
              justifyContent: 'center',
              marginTop: between(0, initialPos.y),
              height: between(pageHeight, SMALL),
            }}
          >
            <Animated.View style={{ width: between(width, SMALL), height: between(width, SMALL) }}>
              <Image source={images[currentIndex]} contentFit="contain" style={{ flex: 1 }} />
            </Animated.View>
          </Animated.View>
        </AnimationCanvas>
      )}
      <Ground style={{ paddingBottom: bottom }}>
        <FlatList
          ref={pager}
          horizontal
          pagingEnabled
          scrollEnabled={!isZoomed}
          showsHorizontalScrollIndicator={false}
          data={images}
          initialScrollIndex={initialIndex}
          getItemLayout={(_, index) => ({ length: width, offset: width * index, index })}
          keyExtractor={(image, index) => `${index}-${image}`}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => setCurrentIndex(Math.round(nativeEvent.contentOffset.x / width))}
          renderItem={({ item, index }) => (
            <ZoomableImage
              uri={item.split('?')[0] ?? item}
              width={width}
              height={pageHeight}
              isCurrent={index === currentIndex}
              isZoomed={isZoomed}
              onZoom={setZoomed}
            />
          )}
        />
        <ImageZoomCarousel images={images} currentIndex={currentIndex} onChangeSelection={select} />
      </Ground>
    </Window>
  );
}

const Ground = styled(View)(theme => ({ flex: 1, backgroundColor: theme.color.white }));

const AnimationCanvas = styled(Ground)({ position: 'absolute', inset: 0, zIndex: 10 });

const StyledFloatButton = styled(Touchable)({
  position: 'absolute',
  left: 8,
  zIndex: 1000,
  width: 48,
  height: 48,
  alignItems: 'center',
  justifyContent: 'center',
});
