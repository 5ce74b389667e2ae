export { moreMenuTab } from './pages';
