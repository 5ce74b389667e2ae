/** What pages of other features build with; it loads with the first of them. */
export { BuyMyBenefits } from './pieces/BuyMyBenefits';
export { Freightmeter } from './pieces/Freightmeter';
export { handleBenefitsDescription } from './pieces/handleBenefitsDescription';
export {
  AnalyticsSendAtivarBeneficioOnPDP,
  AnalyticsSendModalErrorAtivarBeneficioOnPDP,
  ProductDetailBenviraError,
} from './pieces/ProductDetailBenviraError';
export { setIntervalImmediately } from './pieces/setIntervalImmediately';
