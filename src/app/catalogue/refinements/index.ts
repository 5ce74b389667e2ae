export { BrandCarouselByCategory } from './BrandCarouselByCategory';
export { getFiltersByProps } from './getFiltersByProps';
export { QuickFilter } from './QuickFilter';
