import { useEffect, useRef, useState } from 'react';
import { Animated, type ImageURISource, Platform, type ScrollViewInstance } from 'react-native';
import { VSeparator } from '../layout';
import { GalleryMenu } from './GalleryMenu';
import { Pagination } from './Pagination';
import { PlmSlider } from './PlmSlider';

interface GalleryProps {
  images: ImageURISource[];
  /** Leaves the thumbnails out. */
  isVertical?: boolean;
  imageSizeSmall?: boolean;
}

/** A few pictures to swipe through, with thumbnails that lead to them. */
export function Gallery({ images, isVertical = false, imageSizeSmall = false }: GalleryProps) {
  const [selected, setSelected] = useState(0);
  const [pageWidth, setPageWidth] = useState(100);
  const [offset] = useState(() => new Animated.Value(0));
  const scroller = useRef<ScrollViewInstance>(null);
  /** The page to which a tapped thumbnail is still leading. */
  const target = useRef<number>(undefined);

  const count = images.length;
  useEffect(() => {
    if (count > 5) console.warn('Gallery does not look good with more than 5 items');
  }, [count]);

  const select = (page: number) => {
    setSelected(page);
    target.current = page;
    scroller.current?.scrollTo({ x: pageWidth * page, animated: true });
  };

  const follow = (x: number) => {
    const page = Math.round(x / pageWidth);
    if (target.current === undefined) setSelected(page);
    else if (target.current === page) target.current = undefined;
  };

  return (
    <>
      {!isVertical && (
        <>
          <GalleryMenu images={images} selected={selected} onSelect={select} />
          <VSeparator />
          <VSeparator small />
        </>
      )}
      <PlmSlider
        ref={scroller}
        images={images}
        pageWidth={pageWidth}
        imageSize={imageSizeSmall ? 96 : 124}
        onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setPageWidth(layout.width)}
        onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
          useNativeDriver: Platform.OS !== 'web',
          listener: ({ nativeEvent }: { nativeEvent: { contentOffset: { x: number } } }) =>
            follow(nativeEvent.contentOffset.x),
        })}
      />
      <VSeparator />
      <Pagination images={images} pageWidth={pageWidth} offset={offset} />
    </>
  );
}
