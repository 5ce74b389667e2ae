import { TAB_ROLE } from '@zq-bc/design-system';
import { Image, type ImageURISource } from 'react-native';
import { Localized } from '~/app/core/texts';
import {
  GalleryItemSeparatorStyled,
  GalleryItemTouchableStyled,
  GalleryMenuItemStyled,
  GalleryMenuStyled,
} from './galleryStyled';

interface GalleryMenuProps {
  images: ImageURISource[];
  selected: number;
  onSelect: (page: number) => void;
}

export const GalleryMenu = ({ images, selected, onSelect }: GalleryMenuProps) => (
  <GalleryMenuStyled role="tablist">
    {images.map((image, page) => (
      <GalleryMenuItemStyled key={image.uri}>
        {page > 0 && <GalleryItemSeparatorStyled style={{ width: images.length >= 4 ? 4 : 8 }} />}
        <GalleryItemTouchableStyled
          isSelected={page === selected}
          role={TAB_ROLE}
          aria-selected={page === selected}
          accessibilityLabel={`${Localized.strings.components.picture} ${page + 1}`}
          onPress={() => onSelect(page)}
        >
          <Image source={image} resizeMode="contain" style={{ width: 40, height: 40 }} />
        </GalleryItemTouchableStyled>
      </GalleryMenuItemStyled>
    ))}
  </GalleryMenuStyled>
);
