export { Gallery } from './Gallery';
export {
  GalleryItemSeparatorStyled,
  GalleryItemTouchableStyled,
  GalleryMenuItemStyled,
  GalleryMenuStyled,
} from './galleryStyled';
export { Pagination } from './Pagination';
