import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { TradeProvider, type TradeSlot } from '../../trade';

export interface SponsoredRow extends TradeSlot {
  isSponsored: true;
}

/** The products don't wait any longer for places that advertisers may fill. */
const PATIENCE = 1500;
const IN_CATEGORY = 'produto-patrocinado';

async function findSponsoredSlots(isTermSearch: boolean, categoryId?: number | string | null) {
  const trade = Container.get(TradeProvider);
  if (isTermSearch) {
    return (await trade.getEnableAdmanagerSlotSearchProduct()) ? await trade.findSponsoredProduct() : [];
  }
  if (!categoryId) return [];
  const slots = await trade.findSlotByCategory(categoryId);
  return slots.filter(({ slot }) => slot.includes(IN_CATEGORY));
}

/** The advertised places before the products of a term or a category; nothing as long as they are not known. */
export function useSponsoredRows(isTermSearch: boolean, categoryId?: number | string | null) {
  const listing = isTermSearch ? 'term' : String(categoryId);
  const [found, setFound] = useState<{ listing: string; rows: readonly SponsoredRow[] }>();

  useEffect(() => {
    let current = true;
    const settle = (slots: readonly TradeSlot[]) => {
      if (!current) return;
      current = false;
      setFound({ listing, rows: slots.map(slot => ({ ...slot, isSponsored: true })) });
    };
    const timer = setTimeout(settle, PATIENCE, []);
    void findSponsoredSlots(isTermSearch, categoryId).then(settle);
    return () => {
      current = false;
      clearTimeout(timer);
    };
  }, [listing, isTermSearch, categoryId]);

  return found?.listing === listing ? found.rows : undefined;
}
