import { report } from './events';
import { readDocument } from './remoteDocuments';

interface ExperienceSettings {
  region: string;
  siteName: string;
  isSandbox: boolean;
  isWifiOnly: boolean;
}

export interface Experiences {
  variantName(campaign: string, element: string): string | undefined;
  variantContent(campaign: string, element: string): string | undefined;
}

type Campaigns = Record<string, Record<string, { variantName?: string; content?: string }>>;

/** What the A/B service shows this customer, by campaign and element. */
export async function fetchExperiences({ siteName }: ExperienceSettings): Promise<Experiences | undefined> {
  const campaigns = (await readDocument('ab-content', siteName)) as Campaigns | undefined;
  if (!campaigns) return undefined;
  return {
    variantName: (campaign, element) => campaigns[campaign]?.[element]?.variantName,
    variantContent: (campaign, element) => campaigns[campaign]?.[element]?.content,
  };
}

/** Counts the customer among those who saw the campaign. */
export function markSeen(campaign: string): void {
  report('ab-content', { seen: campaign });
}
