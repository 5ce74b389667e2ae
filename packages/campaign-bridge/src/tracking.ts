/*
 * Turns what the customer does into named actions for the campaign kit. Each function fetches the
 * kit through `campaignSdk` when it is called, so one called before `linkCampaignSdk` throws. The
 * consent functions are made by `tell`; `trackActionLgpd` chooses among them by the record's keys
 * and then reports the update.
 */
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

/**
 * Binds the two names now and fetches the kit only in the inner function, so the constants below
 * can be made while the module loads, before a kit is linked.
 */
const tell = (accepted: string, refused: string) => (isGiven: boolean) =>
  campaignSdk().trackAction(isGiven ? accepted : refused);

const { SmsAccepted, SmsRefused, EmailAccepted, EmailRefused, CallAccepted, CallRefused } = TrackActionEvents;
const { NotificationsAccepted, NotificationsRefused, LabAccepted, LabRefused } = TrackActionEvents;

/** Each tells whether one of the consents was given. */
export const trackActionLgpdSms = tell(SmsAccepted, SmsRefused);
export const trackActionLgpdEmail = tell(EmailAccepted, EmailRefused);
export const trackActionLgpdCall = tell(CallAccepted, CallRefused);
export const trackActionLgpdNotifications = tell(NotificationsAccepted, NotificationsRefused);
export const trackActionLgpdLab = tell(LabAccepted, LabRefused);
export const trackActionLgpdZivo = tell(TrackActionEvents.ZivoAccepted, TrackActionEvents.ZivoRefused);
/** The customer has gone through them. */
export const trackActionLgpdUpdated = (): void => campaignSdk().trackAction(TrackActionEvents.LgpdUpdated);

/**
 * Typed by `Consents`, so a consent added there without a function here doesn't compile.
 */
const channels: Record<keyof Consents, (isGiven: boolean) => void> = {
  sms: trackActionLgpdSms,
  email: trackActionLgpdEmail,
  telefone: trackActionLgpdCall,
  notificacao_app: trackActionLgpdNotifications,
  pbm: trackActionLgpdLab,
  site_app_farmacia: trackActionLgpdZivo,
};

/**
 * Looks at own keys only: with `in`, an inherited name such as "toString" would pass and be
 * called.
 */
const isChannel = (name: string): name is keyof Consents => Object.hasOwn(channels, name);

/** Tells the customer's answers about data privacy, in the record's order. */
export function trackActionLgpd(consents: Partial<Consents>): void {
  // `{ sms: 'S', pbm: 'N' }` tells `SmsAccepted`, `LabRefused` and then `LgpdUpdated`. An answer
  // other than "S" counts as a refusal.
  for (const [name, answer] of Object.entries(consents)) {
    if (isChannel(name)) channels[name](answer === 'S');
  }
  trackActionLgpdUpdated();
}
