/*
 * Turns a list of banners into promotions and sends them together as one event, with the screen's
 * name beside them.
 */
import { PriorityLevelEvent, sendEvent } from '~/app/core/analytics';

interface PromotionItem {
  id?: string | number | null;
  item_id?: string | number;
  name?: string | null;
  item_name?: string;
  slot?: string | number | null;
}

interface PromotionEvent {
  eventName: 'view_item_list' | 'select_content';
  items: readonly PromotionItem[];
  /** What the ads were chosen by. */
  target?: Record<string, string>;
  screenName: string;
}

/** Tells analytics which banners were seen or opened. */
export function analyticsAddEvents({ eventName, items, target, screenName }: PromotionEvent): void {
  // An item without a slot is named by its position, so the third becomes `slot-2`; a slot of 0 is
  // kept.
  const promotions = items.map((item, position) => ({
    item_id: item.id ?? item.item_id,
    item_name: item.name ?? item.item_name,
    creative_name: target?.targetingCalmitov,
    creative_slot: `slot-${item.slot ?? position}`,
  }));
  // `false` for a list that was seen, and spreading `false` adds no field.
  const content = eventName === 'select_content' && { content_type: 'Internal Promotions' };
  const params = { screenName, promotions, ...content };
  sendEvent(eventName, params, PriorityLevelEvent.LEVEL_5);
}
