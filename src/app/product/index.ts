export { ProductNavigation } from './pages';
