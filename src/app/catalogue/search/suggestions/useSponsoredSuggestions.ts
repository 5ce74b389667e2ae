import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { TradeProvider, type TradeSlot } from '../../trade';

async function findSlots(): Promise<readonly TradeSlot[]> {
  const trade = Container.get(TradeProvider);
  if (!(await trade.getEnableAdmanagerSlotSearchProduct())) return [];
  return (await trade.findSponsoredProductAutocomplete()).slice(0, 2);
}

/** The places among the suggestions that advertisers can pay for, found out when the suggestions first show. */
export function useSponsoredSuggestions(isVisible: boolean): readonly TradeSlot[] {
  const [slots, setSlots] = useState<readonly TradeSlot[]>();
  const isWanted = isVisible && !slots;
  useEffect(() => {
    if (!isWanted) return;
    let current = true;
    void findSlots().then(found => current && setSlots(found));
    return () => {
      current = false;
    };
  }, [isWanted]);
  return slots ?? [];
}
