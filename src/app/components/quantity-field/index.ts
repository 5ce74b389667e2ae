export { CartItemQtySelectField } from './CartItemQtySelectField';
