import { memo, type Ref } from 'react';
import {
  Animated,
  Image,
  type ImageURISource,
  type ScrollViewInstance,
  type ScrollViewProps,
} from 'react-native';
import { ContentContainer } from './ContentContainer';

interface PlmSliderProps extends Pick<ScrollViewProps, 'onLayout' | 'onScroll'> {
  ref?: Ref<ScrollViewInstance>;
  images: ImageURISource[];
  pageWidth: number;
  imageSize: number;
}

/** The pages, one picture each. */
export const PlmSlider = memo(function PlmSlider({
  images,
  pageWidth,
  imageSize,
  ...scroller
}: PlmSliderProps) {
  return (
    <Animated.ScrollView
      {...scroller}
      testID="pages"
      tabIndex={0}
      horizontal
      pagingEnabled
      showsHorizontalScrollIndicator={false}
      decelerationRate={0}
      snapToAlignment="center"
      scrollEventThrottle={16}
    >
      {images.map(({ uri }) => (
        <ContentContainer key={uri} style={{ width: pageWidth }}>
          <Image source={{ uri }} resizeMode="contain" style={{ width: imageSize, height: imageSize }} />
        </ContentContainer>
      ))}
    </Animated.ScrollView>
  );
});
