import type { CampaignEvent, CampaignSdk } from '@zq-bc/campaign-bridge';
import { report } from './events';
import { askBackend } from './localBackend';

const TIME_LIMIT = 10_000;
const handlers = new Map<string, Set<(campaign: CampaignEvent) => void>>();
let user: string | undefined;

const tell = (event: string) => (details: object | string) => report('campaigns', { event, user, details });

async function askCampaigns(target: string): Promise<CampaignEvent[]> {
  try {
    const body = { target, user };
    const answer = await askBackend<{ campaigns: unknown }>('campaigns', { body, timeout: TIME_LIMIT });
    return Array.isArray(answer.campaigns) ? answer.campaigns : [];
  } catch {
    // A campaign that doesn't come is missed by nobody.
    return [];
  }
}

/** The campaign service: it is told what the customer does, and picks campaigns for the places of the app. */
export const campaignKit: CampaignSdk = {
  viewItem: tell('view-item'),
  viewItemWith: (item, details) => tell('view-item')({ ...item, ...details }),
  viewItemDetail: tell('view-item-detail'),
  viewItemDetailWith: (item, details) => tell('view-item-detail')({ ...item, ...details }),
  purchase: tell('purchase'),
  trackAction: tell('action'),
  trackImpression: tell('impression'),
  trackClickthrough: tell('clickthrough'),
  trackDismissal: tell('dismissal'),
  closeActiveCampaign: tell('close'),
  getUserId: async () => user,
  async setUserId(userId) {
    user = userId;
  },
  subscribeTo(target, handler) {
    const listening = handlers.get(target) ?? new Set();
    handlers.set(target, listening.add(handler));
    return { remove: () => void listening.delete(handler) };
  },
  setCampaignHandler(target) {
    void askCampaigns(target).then(campaigns => {
      for (const campaign of campaigns) for (const handle of handlers.get(target) ?? []) handle(campaign);
    });
  },
};
