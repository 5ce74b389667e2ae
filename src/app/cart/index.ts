import { lendCart } from './lendCart';

export { CartNavigation } from './pages';
export * from './state';

lendCart();
