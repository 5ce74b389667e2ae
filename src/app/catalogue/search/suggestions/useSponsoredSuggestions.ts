import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { TradeProvider, type TradeSlot } from '../../trade';

/** The places among the suggestions that advertisers can pay for. */
export function useSponsoredSuggestions(): readonly TradeSlot[] {
  const [slots, setSlots] = useState<readonly TradeSlot[]>([]);
  useEffect(() => {
    let current = true;
    const load = async () => {
      const trade = Container.get(TradeProvider);
      if (!(await trade.getEnableAdmanagerSlotSearchProduct())) return;
      const found = await trade.findSponsoredProductAutocomplete();
      if (current && found) setSlots(found.slice(0, 2));
    };
    void load();
    return () => {
      current = false;
    };
  }, []);
  return slots;
}
