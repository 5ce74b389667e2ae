export { loadSponsoredRows, type SponsoredRow } from './loadSponsoredRows';
export { CustomTargetingType, SearchSponsoredProduct } from './SearchSponsoredProduct';
export { SearchSponsoredProductAutocomplete } from './SearchSponsoredProductAutocomplete';
export { SponsoredProductPDP } from './SponsoredProductPDP';
export { TradeProvider } from './TradeProvider';
export {
  formatTargets,
  TradePosition,
  type TradeSlot,
  templateOf,
} from './tradeSlots';
