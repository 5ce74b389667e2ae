/*
 * Wraps the campaign bridge's banner and connects its two callbacks to analytics. Both events
 * carry the same record, built by toRecord, so a view and a tap can be matched. A tap may also
 * open an address.
 */
import { openAddress } from '@zq-bc/ports';
import { NewHomePageAnalytics } from '~/app/core/analytics';
import type { Campaign } from '~/app/core/campaign';
import { BannerInApp as CampaignBanner } from '~/app/core/campaign/bridge';
import { Container } from '~/app/core/container';

/**
 * The three utm values are joined by colons, as in a:b:c; an undefined one leaves its place empty,
 * as in a::c.
 */
const toRecord = ({ experienceId, experienceName, data }: Campaign) => ({
  screenName: `/${data.trackingTrigger}`,
  promotions: [
    {
      item_id: experienceId,
      item_name: [data.utm_source, data.utm_medium, data.utm_content].join(':'),
      creative_name: experienceName,
      creative_slot: '1',
    },
  ],
});

function handleAppear(campaign: Campaign): void {
  Container.get(NewHomePageAnalytics).handleViewItemModalMcp(toRecord(campaign));
}

function handleTap(campaign: Campaign): void {
  Container.get(NewHomePageAnalytics).handleSelectContentModalMcp(toRecord(campaign));
  // Comes after the analytics call, and a campaign without an address is only recorded.
  if (campaign.data.redirectUrl) openAddress(campaign.data.redirectUrl);
}

/** The campaign bridge's banner, with its visits and taps told to analytics. */
export function BannerInApp({ vucCode }: { vucCode?: string }) {
  return <CampaignBanner userId={vucCode} onAppear={handleAppear} onTap={handleTap} />;
}
