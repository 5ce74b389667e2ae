export { OrderWatch } from './order/OrderWatch';
