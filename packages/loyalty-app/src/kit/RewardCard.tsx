import type { PromotionalStamp } from '../providers/CatalogProvider';
import { ProductCard, type ProductCardProps } from './ProductCard';
import { usePromotion } from './usePromotion';

/** The card of one of the programme's rewards, with its promotion for as long as that runs. */
export const RewardCard = ({ reward, ...card }: ProductCardProps & { reward: PromotionalStamp }) => (
  <ProductCard {...usePromotion(reward)} {...card} />
);
