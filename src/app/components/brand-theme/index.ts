export { BrandTheme } from './BrandTheme';
