export { ordersTab } from './pages';
