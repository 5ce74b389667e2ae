export { ZoltHomeBanner } from './banner/ZoltHomeBanner';
export { openAccelerator } from './openAccelerator';
