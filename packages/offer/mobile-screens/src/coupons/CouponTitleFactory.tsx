import { BrandText } from '@zq-bc/ports';
import { type Coupon, CouponType } from '@zq-bc-coupon/business-impl/contracts';

/** What the coupon gives: the words that stand out, and the rest. */
function titleOf({ type, savingPercentage, savingPrice }: Coupon): [bold: string, plain: string] {
  const percentage = savingPercentage?.label ?? '';
  const amount = savingPrice?.priceValue?.label ?? '';
  switch (type) {
    case CouponType.CUPOM_TOTAL_PORCENTAGEM:
      return [`${percentage} de desconto`, ' OFF em todo o app'];
    case CouponType.CUPOM_TOTAL_VALOR:
      return [`${amount} de desconto`, ` em compras acima de ${savingPrice?.minPrice?.label ?? ''}`];
    case CouponType.CUPOM_FORNECEDOR_VALOR_PRODUTO:
      return ['', `Ganhe ${amount} de desconto`];
    default:
      return ['', `Ganhe ${percentage} de desconto`];
  }
}

/** How screen readers tell a coupon's button from the next one's. */
export const nameButton = (label: string, coupon: Coupon) => `${label}: ${titleOf(coupon).join('')}`;

interface CouponTitleProps {
  data: Coupon;
  /** "prime" on the card of a club's coupon. */
  origin?: 'prime';
  size?: 14 | 16;
}

export function CouponTitleFactory({ data, origin, size = 14 }: CouponTitleProps) {
  const [bold, plain] = titleOf(data);
  return (
    <BrandText
      size={size}
      numberOfLines={origin ? 2 : undefined}
      style={{ flex: 1 }}
      testID="offer_coupon_title"
      accessibilityLabel={bold + plain}
    >
      {bold ? (
        <BrandText isStrong size={size}>
          {bold}
        </BrandText>
      ) : null}
      {`${plain} ${origin ? 'na farmácia ou app.' : ''}`}
    </BrandText>
  );
}
