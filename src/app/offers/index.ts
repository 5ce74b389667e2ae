export { LgpdProvider, type LgpdRecord } from './consent/LgpdProvider';
export { openAccountRemoval } from './consent/openAccountRemoval';
export { CouponProvider } from './coupons/CouponProvider';
export { CouponUseCase } from './coupons/CouponUseCase';
export { hasEnded } from './state/offerDays';
export type { Zivo } from './state/offerSections';
export { ZivoAnalytics } from './state/ZivoAnalytics';
export { ZivoProvider } from './state/ZivoProvider';
export { ZivoUseCase } from './state/ZivoUseCase';
