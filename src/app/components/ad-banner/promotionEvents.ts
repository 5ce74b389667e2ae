/*
 * Builds the analytics parameters of one banner and passes them on if they validate. Both events
 * share `send`, so they differ in nothing but their name.
 */
import { tagifyMiddleware } from '~/app/core/analytics';
import { validateObj, validString } from '~/app/core/validation';

interface Promotion {
  adUnitID: string;
  /** Width and height. */
  size: string[];
  targeting?: Record<string, string>;
  creativeId: string;
  lineItemId?: string;
}

/** A banner that is meant for no place isn't told. */
function send(eventName: 'view_promotion' | 'select_promotion', ad: Promotion): void {
  // Only the first targeting entry counts: `{ home: 'top' }` gives the slot `home/top`. Missing or
  // empty targeting leaves `place` undefined, and nothing is sent.
  const [place] = Object.entries(ad.targeting ?? {});
  if (!place) return;
  const params = {
    creative_name: validString({ value: ad.creativeId }),
    creative_slot: validString({ value: place.join('/'), validate: place }),
    promotion_id: ad.lineItemId ?? 'banner-slot-v1',
    location_id: validString({ value: ad.adUnitID }),
    slot_size: validString({ value: ad.size.join('x'), validate: ad.size }),
    event_source: 'sdk-firebase-migracao',
  };
  if (validateObj(params, ['promotion_id'])) tagifyMiddleware(eventName, params);
}

/** What analytics hears of the ad server's banners. */
export const promotionEvents = {
  seen: (ad: Promotion) => send('view_promotion', ad),
  opened: (ad: Promotion) => send('select_promotion', ad),
};
