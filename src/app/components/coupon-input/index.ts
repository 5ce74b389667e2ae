export { InputAddCoupon } from './InputAddCoupon';
