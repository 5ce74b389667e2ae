export { CheckoutNavigation, checkoutPage } from './pages';
