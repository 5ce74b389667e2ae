import { Animated, type ImageURISource, View } from 'react-native';
import { styled } from '~/app/core/theme';

interface PaginationProps {
  images: ImageURISource[];
  pageWidth: number;
  offset: Animated.Value;
}

/** One dot a picture; the one of the page in view stands out. */
export const Pagination = ({ images, pageWidth, offset }: PaginationProps) => (
  <Row aria-hidden>
    {images.map(({ uri }, page) => (
      <Dot
        key={uri}
        style={{
          opacity: offset.interpolate({
            inputRange: [page - 1, page, page + 1].map(place => place * pageWidth),
            outputRange: [0.3, 1, 0.3],
            extrapolate: 'clamp',
          }),
        }}
      />
    ))}
  </Row>
);

const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  justifyContent: 'center',
  gap: spacing.small,
}));

const Dot = styled(Animated.View)(({ color }) => ({
  width: 8,
  height: 8,
  borderRadius: 4,
  backgroundColor: color.secondary,
}));
