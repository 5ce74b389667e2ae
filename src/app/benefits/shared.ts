/** What pages of other features build with; it loads with the first of them. */
export { BuyMyBenefits } from './BuyMyBenefits';
export { Freightmeter } from './Freightmeter';
export { handleBenefitsDescription } from './handleBenefitsDescription';
export {
  AnalyticsSendAtivarBeneficioOnPDP,
  AnalyticsSendModalErrorAtivarBeneficioOnPDP,
  ProductDetailBenviraError,
} from './ProductDetailBenviraError';
export { setIntervalImmediately } from './setIntervalImmediately';
