import { platform } from '../platform';
import type { AnalyticsKit, AttributionKit } from './hostKits';
import { sanitize } from './sanitize';
import { isStandAlone } from './settings';
import { storage } from './storage';

type Send = (name: string, parameters: unknown) => unknown;

/** Who is reported about, and where to. */
export interface AnalyticsSource extends Partial<AttributionKit> {
  partner: string;
  analytics?: AnalyticsKit;
  /** Gets a copy of each event that the programme hears of. */
  analyticsFunction?: Send;
  /** The three of the shop around. */
  analyticsZQFunction?: Send;
  userPropertyZQFunction?: Send;
  logPurchaseZQFunction?: (purchase: object) => unknown;
}

interface Body {
  user_id: string;
  client_id: string;
  user_properties: Record<string, { value: string }>;
}

const installIdStorage = storage('@clientInstallId');

async function getInstallId(): Promise<string> {
  const stored = await installIdStorage.getItem();
  if (stored) return stored;
  const id = platform().createId();
  await installIdStorage.setItem(id);
  return id;
}

const ranges = [250, 500, 1000, 2500, 5000, 10_000];

/** How many points a member has, roughly: "251_a_500". */
export function balanceRange(points: number): string {
  if (!Number.isFinite(points)) return '';
  const index = ranges.findIndex(limit => points <= limit);
  if (index === 0) return `ate_${ranges[0]}`;
  if (index === -1) return `acima_${(ranges.at(-1) ?? 0) + 1}`;
  return `${(ranges[index - 1] ?? 0) + 1}_a_${ranges[index]}`;
}

/** An event that gets lost is all that may go wrong. */
async function quietly(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch {}
}

/** Reports what members do: to the vendors' kits from the programme's own app, else to the programme and to the shop. */
export class Analytics {
  source: AnalyticsSource = { partner: '' };
  /** Begins every report to the programme, once the member and their points are known. */
  private body?: Body;

  identify = (memberId: string, balance: number, status: string) =>
    quietly(async () => {
      const statusUsuario = status.toLowerCase().replaceAll('_', '-');
      const { userPropertyZQFunction } = this.source;
      this.body = {
        user_id: memberId,
        client_id: await getInstallId(),
        user_properties: {
          dimension2: { value: sanitize(balance) },
          dimension3: { value: sanitize(status) },
        },
      };
      userPropertyZQFunction?.('saldoZolt', balanceRange(balance));
      userPropertyZQFunction?.('statusUsuario', statusUsuario);
      if (isStandAlone()) await this.tellKits(memberId, String(balance), statusUsuario);
    });

  /** Nobody is reported about any more. The kits remember who it was at the last start. */
  forget = () =>
    quietly(async () => {
      this.body = undefined;
      if (isStandAlone()) await this.tellKits(null, null, null);
    });

  private async tellKits(id: string | null, balance: string | null, status: string | null): Promise<void> {
    platform().identifyCrashReports?.(id ?? '');
    const { analytics } = this.source;
    await analytics?.setUserId(id);
    await analytics?.setUserProperty('saldoZolt', balance);
    await analytics?.setUserProperty('statusUsuario', status);
  }

  trackLogEvent = (category?: string, action?: string, label?: string) =>
    quietly(() => {
      if (!category || !action || !label) return;
      const eventAction = sanitize(action);
      const eventLabel = sanitize(label);
      const { analytics, partner } = this.source;
      if (isStandAlone()) {
        const eventCategory = `zolt-app:${sanitize(category)}`;
        return analytics?.logEvent('event', { eventCategory, eventAction, eventLabel });
      }
      const eventCategory = `/zolt-app:embedded-${partner}:${sanitize(category)}`.toLowerCase();
      this.send('event', { eventCategory, eventAction, eventLabel });
    });

  trackScreenView = (name?: string, screenName?: string) =>
    quietly(() => {
      if (!screenName) return;
      const { analytics, partner } = this.source;
      if (isStandAlone()) {
        const path = `/zolt-app/${sanitize(screenName)}/`;
        return analytics?.logScreenView({ screen_name: path, screen_class: path });
      }
      const pageName = sanitize(`/zolt-app/embedded-${partner}/${screenName}/`);
      if (name) this.send(name, { pageName });
    });

  trackLogExtraEvent = (name?: string, params?: object) =>
    quietly(() => {
      if (!name || !params) return;
      if (isStandAlone()) return this.source.analytics?.logEvent(name, params);
      this.send(name, params);
    });

  /** An event in the shop's own words. */
  analyticsZQEvent = (name: string, params: unknown) =>
    quietly(() => this.source.analyticsZQFunction?.(name, params));

  logPurchase = (purchase: object) => quietly(() => this.source.logPurchaseZQFunction?.(purchase));

  trackAdjustEvent = (token: string) =>
    quietly(() => {
      const { Adjust, AdjustEvent } = this.source;
      if (Adjust && AdjustEvent) Adjust.trackEvent(new AdjustEvent(token));
    });

  /** Tells which campaign has brought the member. What it gives ends that. */
  initAdjust = async (): Promise<() => void> => {
    const { Adjust, AdjustConfig } = this.source;
    if (!isStandAlone() || !Adjust || !AdjustConfig) return () => {};
    await quietly(async () => {
      const { ENV, ZOLT_ATTRIBUTION_KEY } = platform().settings;
      const { EnvironmentProduction, EnvironmentSandbox } = AdjustConfig;
      const environment = ENV === 'production' ? EnvironmentProduction : EnvironmentSandbox;
      const config = new AdjustConfig(ZOLT_ATTRIBUTION_KEY, environment);
      config.setExternalDeviceId(await getInstallId());
      Adjust.create(config);
    });
    return () => Adjust.componentWillUnmount();
  };

  sanitize = sanitize;

  /** Each report holds one event. */
  private send(name: string, params: object): void {
    if (!this.body || !this.source.partner) return;
    const record = { ...this.body, events: [{ name, params }] };
    platform().reportAnalytics(record);
    this.source.analyticsFunction?.(name, JSON.stringify(record));
  }
}
