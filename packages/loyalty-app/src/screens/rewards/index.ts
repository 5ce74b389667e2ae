export { Catalog } from './catalogue/Catalog';
export { Categories } from './catalogue/Categories';
export { Filter } from './catalogue/Filter';
export { ProductDetail } from './product/ProductDetail';
export { ProductDetailDescription } from './product/ProductDetailDescription';
export { Search } from './search/Search';
