export { AdClick } from './AdClick';
export { generateNewCorrelator } from './generateNewCorrelator';
export { type AdCallbacks, NativeAd } from './NativeAd';
export { Triggerable } from './Triggerable';
