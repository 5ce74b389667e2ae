export {
  type BenefitCard,
  type BenefitDiscount,
  type BenefitEvents,
  BenviraProvider,
  PbmProvider,
  type ProgrammeAnswer,
} from './contracts';
