import { useColumn } from '@zq-bc/design-system';
import { Pressable } from 'react-native';
import { Thumbnail } from '~/app/components/thumbnail';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';
import type { ProductDetail } from '../ProductDetail';
import { type CarouselRef, ProductDetailHeaderCarousel } from './ProductDetailHeaderCarousel';

/** A place on the screen. */
export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface ProductGalleryProps {
  product: ProductDetail;
  /** Opens a picture full-screen, out of the place of the gallery. */
  showImageZoomModal: (rect: Rect, index: number) => void;
}

export const picturesOf = ({ gallery, image }: ProductDetail): readonly string[] =>
  gallery?.length ? gallery : image ? [image] : [];

export function ProductGallery({ product, showImageZoomModal }: ProductGalleryProps) {
  const { width } = useColumn();
  const { spacing } = useTheme();
  const itemWidth = width - 2 * spacing.gutter;
  const pictures = picturesOf(product);

  const enlarge = (container: CarouselRef, index: number) =>
    container.current?.measureInWindow((x, y, w, h) =>
      showImageZoomModal({ x, y, width: w, height: h }, index),
    );
  if (pictures.length === 0) {
    return (
      <Page disabled>
        <Thumbnail size="xxlarge" />
      </Page>
    );
  }
  return (
    <ProductDetailHeaderCarousel
      data={pictures}
      itemWidth={itemWidth}
      itemComponent={({ item, index }, container) => (
        <Page
          accessibilityRole="button"
          accessibilityLabel={Localized.strings.productDetail.gallery.enlarge(index + 1, pictures.length)}
          onPress={() => enlarge(container, index)}
        >
          <Thumbnail fixedWidth size="xxlarge" img={{ uri: item }} />
        </Page>
      )}
    />
  );
}

const Page = styled(Pressable)({ width: '100%', alignItems: 'center' });
