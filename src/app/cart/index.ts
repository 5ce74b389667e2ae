export { CartProvider } from './contracts';
