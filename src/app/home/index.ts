export { homeTab } from './pages';
