import { useEffect } from 'react';
import { AdClick } from '~/app/components/native-ad';
import { reportAd } from '~/platform/ads';
import { ProductItemVatro, type ProductItemVatroProps } from '../../product-card';
import type { SponsoredRow } from '../../trade';

interface SponsoredCellProps extends Omit<ProductItemVatroProps, 'product'> {
  row: SponsoredRow;
}

/** An advertised product among the results. */
export function SponsoredCell({ row: { slot, product }, onTap, ...card }: SponsoredCellProps) {
  useEffect(() => reportAd('impression', slot), [slot]);
  const reportClick = () => reportAd('click', slot);
  const openProduct: typeof onTap = (...tapped) => {
    reportClick();
    onTap?.(...tapped);
  };
  return (
    <AdClick value={reportClick}>
      <ProductItemVatro
        {...card}
        isSponsored
        expanded
        customItemWidth="100%"
        stepperWidth={160}
        product={product}
        onTap={openProduct}
      />
    </AdClick>
  );
}
