export {
  type BenefitCard,
  type BenefitDiscount,
  type BenefitEvents,
  BenviraProvider,
  PbmProvider,
} from './contracts';
