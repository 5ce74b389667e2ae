import { openOutside, toMapPosition } from '@zq-bc/ports';
import { toOnlyNumbers } from '~/app/core/format';
import { showError } from '~/app/core/messages';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { openRoute } from '~/platform/mapApps';
import type { Position, Store } from '../Store';
import { storeEvents } from '../storeEvents';

/** Opens an address of another app and then tells of it; without such an app the customer is told so. */
async function openApp(address: string, tell?: () => void): Promise<void> {
  try {
    await openOutside(address);
  } catch {
    showError(Localized.strings.stores.appMissing);
    return;
  }
  tell?.();
}

export function showRoute({ location }: Pick<Store, 'location'>, from?: Position | null): void {
  const destination = toMapPosition(location);
  if (!destination) return;
  storeEvents.routeAsked();
  const { storesList, general } = Localized.strings;
  void openRoute({
    start: toMapPosition(from),
    destination,
    title: storesList.showRoute,
    message: storesList.map.chooseMapAppMessage,
    cancelText: general.cancel,
  });
}

export function showFlyer({ priceRange }: Pick<Store, 'priceRange'>): void {
  if (!priceRange) return;
  Navigation.showModal('TabloidViewerPage', { priceRangeId: priceRange });
  storeEvents.flyerAsked();
}

/** A long-distance marker is written as a zero and letters, "0xx11". */
const withoutMarker = (phone: string) => phone.replace(/\b0\D/g, '');

export const callStore = (phone: string) =>
  openApp(`tel:${toOnlyNumbers(withoutMarker(phone))}`, storeEvents.called);

const toWhatsApp = (phone: string) => `whatsapp://send?text=&phone=${phone}`;

type Mobile = Pick<Store, 'mobilePhone'>;

const firstMobile = ({ mobilePhone }: Mobile) => toWhatsApp(toOnlyNumbers(`+55${mobilePhone?.[0]}`));

export const writeToStore = (store: Mobile) => openApp(firstMobile(store), storeEvents.written);

/** The pick-up card counts the press, whether WhatsApp opens or not. */
export function writeToPickUpStore(store: Mobile): void {
  void openApp(firstMobile(store));
  storeEvents.written();
}

/** To a number of the contact list, which goes out nearly as it is stored */
export const writeToNumber = (phone: string) =>
  openApp(toWhatsApp(withoutMarker(`+55${phone}`)), storeEvents.written);
