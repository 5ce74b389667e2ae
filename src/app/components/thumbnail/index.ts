export { THUMBNAIL_SIZE, Thumbnail, type ThumbnailProps } from './Thumbnail';
