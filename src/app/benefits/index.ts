export { BenviraProvider, type ExceedingPaymentInfo } from './state/BenviraProvider';
export type { BenefitDiscount, BenviraCard, BestBenefitCard } from './state/BenviraState';
export type { BenefitEvents } from './state/BenviraStore';
