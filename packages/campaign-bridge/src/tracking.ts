import { campaignSdk, type ProductView } from './sdk';
import { TrackActionEvents } from './vocabulary';

type Answer = 'S' | 'N';
export type Consents = Record<
  'sms' | 'email' | 'telefone' | 'notificacao_app' | 'pbm' | 'site_app_farmacia',
  Answer
>;

export const viewItem = (item: ProductView): void => campaignSdk().viewItem(item);

export const trackActionRegisterUpdated = (): void =>
  campaignSdk().trackAction(TrackActionEvents.RegisterUpdated);

/** Tells which page is in front. */
export const trackActionNavigateTo = (routeName: string): void => campaignSdk().trackAction(routeName);

const channels: Record<keyof Consents, readonly [accepted: string, refused: string]> = {
  sms: [TrackActionEvents.SmsAccepted, TrackActionEvents.SmsRefused],
  email: [TrackActionEvents.EmailAccepted, TrackActionEvents.EmailRefused],
  telefone: [TrackActionEvents.CallAccepted, TrackActionEvents.CallRefused],
  notificacao_app: [TrackActionEvents.NotificationsAccepted, TrackActionEvents.NotificationsRefused],
  pbm: [TrackActionEvents.LabAccepted, TrackActionEvents.LabRefused],
  site_app_farmacia: [TrackActionEvents.ZivoAccepted, TrackActionEvents.ZivoRefused],
};

const isChannel = (name: string): name is keyof Consents => Object.hasOwn(channels, name);

/** Tells the customer's answers about data privacy, in the record's order. */
export function trackActionLgpd(consents: Partial<Consents>): void {
  for (const [name, answer] of Object.entries(consents)) {
    if (!isChannel(name)) continue;
    const [accepted, refused] = channels[name];
    campaignSdk().trackAction(answer === 'S' ? accepted : refused);
  }
  campaignSdk().trackAction(TrackActionEvents.LgpdUpdated);
}
