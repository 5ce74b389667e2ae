import { useEffect, useEffectEvent, useState } from 'react';
import { ProductItemShimmer } from '../../product-card';
import { CustomTargetingType, SearchSponsoredProduct, templateOf } from '../../trade';
import type { SponsoredRow } from './useListingSlots';

interface SponsoredCellProps
  extends Omit<React.ComponentProps<typeof SearchSponsoredProduct>, 'slot' | 'type' | 'customTargetingType'> {
  row: SponsoredRow;
  /** No ad came for the place. */
  onEmpty: () => void;
}

/** A place is held no longer than this for an ad that doesn't come. */
const PATIENCE = 3000;

/** An advertised place of the grid, held by a placeholder until its ad is there. */
export function SponsoredCell({ row, onEmpty, ...card }: SponsoredCellProps) {
  const [isLoaded, setLoaded] = useState(false);
  const giveUp = useEffectEvent(onEmpty);
  useEffect(() => {
    if (isLoaded) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isLoaded]);
  return (
    <>
      {!isLoaded && <ProductItemShimmer customWidth="100%" />}
      <SearchSponsoredProduct
        {...card}
        isSponsored
        expanded
        customItemWidth="100%"
        stepperWidth={160}
        slot={row.slot}
        type={templateOf(row)}
        customTargetingType={card.term ? CustomTargetingType.TERM : CustomTargetingType.CATEGORY}
        onAdLoaded={() => setLoaded(true)}
        onAddFailedToLoad={onEmpty}
      />
    </>
  );
}
