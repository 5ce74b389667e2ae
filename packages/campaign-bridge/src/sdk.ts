import type { CampaignEvent } from './Campaign';

export interface ProductView {
  productId: string;
  productName: string;
  evgDescription: string;
  imageUrl: string;
  price: number;
  url: string;
}

export interface Subscription {
  remove(): void;
}

/** The campaign kit, as each platform has it. */
export interface CampaignSdk {
  viewItem(item: ProductView): void;
  viewItemWith(item: ProductView, details: object): void;
  viewItemDetail(item: ProductView): void;
  viewItemDetailWith(item: ProductView, details: object): void;
  purchase(order: object): void;
  setUserId(userId?: string): Promise<void>;
  getUserId(): Promise<string | undefined>;
  /** Asks for the campaigns of a place; they arrive under its name. */
  setCampaignHandler(target: string): void;
  subscribeTo(target: string, handler: (campaign: CampaignEvent) => void): Subscription;
  trackImpression(campaign: CampaignEvent): void;
  trackClickthrough(campaign: CampaignEvent): void;
  trackDismissal(campaign: CampaignEvent): void;
  closeActiveCampaign(campaign: CampaignEvent): void;
  trackAction(name: string): void;
}

let linked: CampaignSdk | undefined;

/** Gives the package its kit; the host does it once, before anything else. */
export function linkCampaignSdk(sdk: CampaignSdk): void {
  linked = sdk;
}

export function campaignSdk(): CampaignSdk {
  if (!linked) {
    throw new Error(
      'The campaign kit is not linked. Install the native dependencies, build the app anew, and run it outside a development sandbox.',
    );
  }
  return linked;
}
