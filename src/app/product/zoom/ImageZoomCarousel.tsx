import { TAB_ROLE } from '@zq-bc/design-system';
import { useEffect, useRef } from 'react';
import { FlatList, View } from 'react-native';
import { Image } from '~/app/components/image';
import { Touchable } from '~/app/components/touchable';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface ImageZoomCarouselProps {
  images: readonly string[];
  currentIndex: number;
  onChangeSelection: (index: number) => void;
}

/** All pictures in small, with the one on show marked. */
export function ImageZoomCarousel({ images, currentIndex, onChangeSelection }: ImageZoomCarouselProps) {
  const list = useRef<FlatList<string>>(null);
  useEffect(() => {
    list.current?.scrollToIndex({ index: currentIndex, viewPosition: 0.5 });
  }, [currentIndex]);
  return (
    <CarouselContainer>
      <FlatList
        ref={list}
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'center' }}
        data={images}
        keyExtractor={(image, index) => `${image}-${index}`}
        onScrollToIndexFailed={({ index }) => console.warn(`The strip has no picture ${index} yet`)}
        renderItem={({ item, index }) => (
          <StyledThumbnailContainer
            isCurrent={index === currentIndex}
            accessibilityLabel={Localized.strings.productDetail.gallery.show(index + 1, images.length)}
            role={TAB_ROLE}
            aria-selected={index === currentIndex}
            onPress={() => onChangeSelection(index)}
          >
            <Image source={item} contentFit="contain" style={{ width: 60, height: 60 }} />
          </StyledThumbnailContainer>
        )}
      />
    </CarouselContainer>
  );
}

const CarouselContainer = styled(View)(theme => ({
  height: 100,
  justifyContent: 'center',
  backgroundColor: theme.color.white,
}));

const StyledThumbnailContainer = styled(Touchable)<{ isCurrent: boolean }>(({ color }, { isCurrent }) => ({
  marginVertical: 15,
  marginHorizontal: 10,
  overflow: 'hidden',
  borderRadius: 10,
  borderWidth: 3,
  borderColor: isCurrent ? color.accessory3 : 'transparent',
}));
