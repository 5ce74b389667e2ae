import { findPackageService } from '@zq-bc/ports';
import { isTab, Navigation, prefer, toPackage, toPage } from '../navigation';
import { getRoute, type OneClickState } from './notificationRoutes';
import { openAdherence } from './openAdherence';

/** A notification that the customer opened. */
export interface OpenedNotification {
  /** What came with it. */
  data: Record<string, unknown>;
  title?: string;
  body?: string;
  /** For a notice that the app has scheduled: the feature that did, and the record that it tells of. */
  feature?: string;
  userInfo?: Record<string, unknown>;
  /** Label of the pressed button. */
  action?: string;
}

/** Says whether it has dealt with the notification. */
export type OpenHandler = (notification: OpenedNotification) => boolean | Promise<boolean>;

const handlerNames = [
  'bannerNotificationHandler',
  'reminderAlreadyBoughtNotificationHandler',
  'reminderBuyNowNotificationHandler',
  'reminderShowStoreNotificationHandler',
  'reminderStopNotificationHandler',
  'reminderSnoozeNotificationHandler',
  'orderStatusNotificationHandler',
  'zoltNotificationHandler',
  'adherenceNotificationHandler',
] as const;

/** The loyalty programme: the package's screen, or else the page that tells of it. */
async function openLoyalty(): Promise<void> {
  await findPackageService('Navigator');
  const toProgramme = toPackage('loyalty/home', 'Navigator', screens => screens.addToStack('loyalty/home'));
  prefer(true, toProgramme, toPage('OneClickPage'))?.();
}

/** A dose's notice, or a message about the programme. */
export async function openDose({ data }: OpenedNotification): Promise<boolean> {
  const isDose = String(data.mainComponent ?? '').includes('adherence');
  if (data.flag !== 'adherence' && !isDose) return false;
  await openAdherence();
  return true;
}

const handlers: Partial<Record<(typeof handlerNames)[number], OpenHandler>> = {
  async bannerNotificationHandler({ data }) {
    const route = getRoute(String(data.url ?? ''), oneClickState);
    if (!route) return false;
    if (route.page === 'loyalty/home') {
      await openLoyalty();
      return true;
    }
    if (route.page === 'HomeAdherence') {
      await openAdherence();
      return true;
    }
    const params = data.sku ? { ...route.params, sku: data.sku } : route.params;
    const page = { name: route.page, params };
    // What the customer was doing stays beneath.
    if (isTab(page.name)) Navigation.navigate(page);
    else Navigation.push(page);
    return true;
  },
  orderStatusNotificationHandler({ data }) {
    if (!data.orderId) return false;
    Navigation.push('OrderDetailPage', { id: Number(data.orderId), idString: String(data.orderId) });
    return true;
  },
  async zoltNotificationHandler({ data }) {
    if (data.flag !== 'zolt') return false;
    Navigation.navigate('EmbeddedZolt');
    return true;
  },
  adherenceNotificationHandler: openDose,
};

let oneClickState: OneClickState | undefined;

/** The loyalty programme names the container that learns the status of a one-tap sign-up. */
export function provideOneClickState(container: OneClickState): void {
  oneClickState = container;
}

/** A feature takes over the notifications that are its own. */
export function handleOpened(name: (typeof handlerNames)[number], handler: OpenHandler): void {
  handlers[name] = handler;
}

/** Offers the notification to one handler after the other, until one has dealt with it. */
export async function runOpenHandlers(notification: OpenedNotification): Promise<void> {
  for (const name of handlerNames) {
    if (await handlers[name]?.(notification)) return;
  }
}
