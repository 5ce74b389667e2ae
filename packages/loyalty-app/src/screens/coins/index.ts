export { KepCoinConversion } from './KepCoinConversion';
export { KepCoinConversionFail } from './KepCoinConversionFail';
export { KepCoinConversionSucess } from './KepCoinConversionSucess';
export { KepCoinHome } from './KepCoinHome';
export { KepCoinTermsOfUse } from './KepCoinTermsOfUse';
export { KepCoinWelcome } from './KepCoinWelcome';
