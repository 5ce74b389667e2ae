import { DiscountBadge, DSDiscountBadge, ZivoBadge } from './discountBadges';
import {
  BenviraStrike,
  BenviraTag,
  BenviraTagBenefit,
  BenviraTagBenefitCard,
  DiscountLaboratoryTag,
} from './programmeTags';

/** The badges that tell a product's discount. The caller chooses the badge and formats the value. */
export const Discount = {
  Badge: DiscountBadge,
  ZivoBadge,
  BenviraTag,
  BenviraStrikeTag: BenviraStrike,
  BenviraTagBenefit,
  BenviraTagBenefitCard,
  LaboratoryTag: DiscountLaboratoryTag,
  DSBadge: DSDiscountBadge,
};
