import { useNow } from '@zq-bc/ports';
import { memo } from 'react';
import { Localized } from '~/app/core/texts';
import { isStoreOpen } from '../hours/storeHours';
import { StatusText } from '../info/storeTexts';
import type { StoreHours } from './StoreOpenHours';

export const StoreIsOpen = memo(function StoreIsOpen(props: StoreHours & { allow24h?: boolean }) {
  const { fullTime, schedule, allow24h } = props;
  const { open24h, openNow, closed } = Localized.strings.storesList;
  const isOpen = useNow(() => isStoreOpen(fullTime, schedule));
  const openText = allow24h && fullTime ? open24h : openNow;
  return (
    <StatusText isOpen={isOpen} isLarge isBold>
      {isOpen ? openText : closed}
    </StatusText>
  );
});
