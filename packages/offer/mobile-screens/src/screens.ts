export { ActivatedOffersScreen } from './activated/ActivatedOffersScreen';
export { OfferHomeScreen } from './home/OfferHomeScreen';
