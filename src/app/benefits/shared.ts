/** What pages of other features build with; it loads with the first of them. */
export { BuyMyBenefits } from './components/BuyMyBenefits';
export { Freightmeter } from './components/Freightmeter';
export { handleBenefitsDescription } from './components/handleBenefitsDescription';
export {
  AnalyticsSendAtivarBeneficioOnPDP,
  AnalyticsSendModalErrorAtivarBeneficioOnPDP,
  ProductDetailBenviraError,
} from './components/ProductDetailBenviraError';
export { setIntervalImmediately } from './components/setIntervalImmediately';
