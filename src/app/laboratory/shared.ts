/** What pages of other features build with; it loads with the first of them. */
export { PbmDiscountCard } from './card/PbmDiscountCard';
export { DiscountDialogs } from './discount/DiscountDialogs';
export { DiscountSteps } from './discount/DiscountSteps';
export { PbmDiscountInfo } from './discount/PbmDiscountInfo';
export { PbmModalDiscountRules } from './discount/PbmModalDiscountRules';
export { PbmPricePointsText } from './discount/PbmPricePointsText';
export { HomeProgrammes } from './home/HomeProgrammes';
