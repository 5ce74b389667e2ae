import { useIsFocused } from '@react-navigation/native';
import { use, useState } from 'react';
import { PageStart } from './PageStart';

/**
 * Whether a section at the top of the page has a place. Once the customer can tap what stands below it, that changes only
 * between two visits, so that nothing moves under their finger; but what was another customer's goes at once.
 */
export function useStablePlace(hasPlace: boolean, customer?: string): boolean {
  const isFocused = useIsFocused();
  const isStarting = use(PageStart);
  const [held, setHeld] = useState({ hasPlace, customer, isFocused });
  const isOfAnother = held.customer !== undefined && customer !== held.customer;
  const mayMove = isStarting || !isFocused || !held.isFocused || (isOfAnother && !hasPlace);
  const next = { hasPlace: mayMove ? hasPlace : held.hasPlace, customer, isFocused };
  const isSame =
    next.hasPlace === held.hasPlace && customer === held.customer && isFocused === held.isFocused;
  if (!isSame) setHeld(next);
  return next.hasPlace;
}
