import { useEffect, useState } from 'react';
import { isOn } from '~/app/core/remote-config';
import type { Position, Store } from '../Store';
import { callStore, showFlyer, showRoute, writeToStore } from './storeActions';

export type StoreButtonType = 'route' | 'tabloid' | 'phone' | 'mobile';

/** The colour of each button among the theme's for stores */
export const buttonColors = {
  route: 'route',
  tabloid: 'brochure',
  phone: 'phone',
  mobile: 'mobile',
} as const satisfies Record<StoreButtonType, string>;

export type ContactFacts = Pick<Store, 'priceRange' | 'phones' | 'mobilePhone' | 'location'>;

export const hasMobile = ({ mobilePhone }: Pick<Store, 'mobilePhone'>) => Boolean(mobilePhone?.length);
export const hasPhoneNumber = ({ phones }: Pick<Store, 'phones'>) => Boolean(phones?.length);

/** The switch for WhatsApp buttons. It counts as on until it has been read. */
export function useWhatsAppSwitch(): boolean {
  const [isShown, setShown] = useState(true);
  useEffect(() => setShown(isOn('store_whatsapp')), []);
  return isShown;
}

export const actions: Record<StoreButtonType, (store: ContactFacts, location?: Position | null) => unknown> =
  {
    route: showRoute,
    tabloid: showFlyer,
    phone: ({ phones }) => callStore(phones?.[0] ?? ''),
    mobile: writeToStore,
  };
