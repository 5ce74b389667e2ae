import { InternalUseCardProduct, type InternalUseCardProductProps } from './InternalUseCardProduct';

export type CardProductProps = Partial<InternalUseCardProductProps>;

/** A product's tile. It measures the device itself, whatever width a caller gives. */
export function CardProduct({
  variant = 'vertical',
  showAction = true,
  showPurchaseInformation = true,
  showTag = false,
  manufacturerDiscount = false,
  ...props
}: CardProductProps) {
  return (
    <InternalUseCardProduct
      {...props}
      variant={variant}
      showAction={showAction}
      showPurchaseInformation={showPurchaseInformation}
      showTag={showTag}
      manufacturerDiscount={manufacturerDiscount}
      deviceWidth={undefined}
    />
  );
}
