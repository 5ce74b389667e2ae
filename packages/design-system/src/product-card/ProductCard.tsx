import { InternalUseProductCard, type InternalUseProductCardProps } from './InternalUseProductCard';

export type ProductCardProps = InternalUseProductCardProps;

export const ProductCard = ({ manufacturerDiscount = false, ...props }: ProductCardProps) => (
  <InternalUseProductCard {...props} manufacturerDiscount={manufacturerDiscount} />
);
