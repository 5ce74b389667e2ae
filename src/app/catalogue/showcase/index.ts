export { HorizontalCarousel } from './HorizontalCarousel';
export { HorizontalCarouselProduct } from './HorizontalCarouselProduct';
export { ProductsProvider, type Showcase } from './ProductsProvider';
export { Showcases } from './Showcases';
export { useVisibleItems } from './useVisibleItems';
