export { AdClick } from './AdClick';
export { type AdCallbacks, NativeAd } from './NativeAd';
export { Triggerable } from './Triggerable';
