import { useNow } from '@zq-bc/ports';
import { isBetweenDates } from '../core/formats';
import type { PromotionalStamp } from '../providers/CatalogProvider';

/** What a reward's card shows of its promotion. */
export const usePromotion = (reward: PromotionalStamp) => ({
  promotional: useNow(() =>
    isBetweenDates(reward.zolt_initialDatePromotional, reward.zolt_effectiveDatePromotional),
  ),
  promotionalText: reward.zolt_promotionalStampText,
  promotionalContainerColor: reward.zolt_hexadecimalBackgroundColorPromotionalStamp,
  promotionalTextColor: reward.zolt_hexadecimalTextColorPromotionalStamp,
});
