export { ZoltHomeBanner } from './banner/ZoltHomeBanner';
export { ZoltModal } from './modal/ZoltModal';
export { openAccelerator } from './openAccelerator';
