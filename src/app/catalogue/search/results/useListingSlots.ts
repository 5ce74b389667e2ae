import { useEffect, useState } from 'react';
import { Container } from '~/app/core/container';
import { TradeProvider, type TradeSlot } from '../../trade';

export interface SponsoredRow extends TradeSlot {
  isSponsored: true;
}

type Slots = readonly TradeSlot[];

/** The places of a listing that advertisers can pay for. */
export interface ListingSlots {
  /** They stand before the products. */
  sponsored: readonly SponsoredRow[];
  /** Logos of brands in a category. */
  brandSlots: Slots;
  /** Banners over the products. */
  banners: { term: Slots; category: Slots; campaign: Slots };
}

interface Listing {
  term?: string | null;
  categoryId?: number | string | null;
  campaignId?: number | string | null;
}

/** The products don't wait any longer for places that advertisers may fill. */
const PATIENCE = 1500;
const IN_CATEGORY = 'produto-patrocinado';
const none: Slots = [];

async function findSponsored({ term, categoryId }: Listing): Promise<Slots> {
  const trade = Container.get(TradeProvider);
  if (term)
    return (await trade.getEnableAdmanagerSlotSearchProduct()) ? await trade.findSponsoredProduct() : none;
  if (!categoryId) return none;
  const slots = await trade.findSlotByCategory(categoryId);
  return slots.filter(({ slot }) => slot.includes(IN_CATEGORY));
}

async function findBrandSlots({ term, categoryId }: Listing): Promise<Slots> {
  const trade = Container.get(TradeProvider);
  const [isOn] = await trade.getFlagsFeaturedBrands();
  if (!isOn || term || !categoryId) return none;
  return trade.sortListByName(await trade.findBannerFeaturedBrandByCategory(categoryId));
}

async function findSlots(listing: Listing): Promise<ListingSlots> {
  const { term, categoryId, campaignId } = listing;
  const trade = Container.get(TradeProvider);
  const [sponsored, brandSlots, ofTerm, ofCategory, ofCampaign] = await Promise.all([
    findSponsored(listing),
    findBrandSlots(listing),
    term ? trade.findSearchBannerByKeyValue() : undefined,
    !term && categoryId ? trade.findBannersByCategory(categoryId) : none,
    !term && campaignId ? trade.findBannerByCampaign(campaignId) : undefined,
  ]);
  return {
    sponsored: sponsored.map(slot => ({ ...slot, isSponsored: true })),
    brandSlots,
    banners: {
      term: ofTerm ? [ofTerm] : none,
      category: ofCategory,
      campaign: ofCampaign ? [ofCampaign] : none,
    },
  };
}

const noSlots: ListingSlots = {
  sponsored: [],
  brandSlots: [],
  banners: { term: none, category: none, campaign: none },
};

/**
 * The advertised places of a listing; nothing as long as they are not known. They are found out before the products
 * show, which would otherwise move when the ads come.
 */
export function useListingSlots({ term, categoryId, campaignId }: Listing): ListingSlots | undefined {
  const listing = JSON.stringify(term ? { term: 'any' } : { categoryId, campaignId });
  const [found, setFound] = useState<{ listing: string; slots: ListingSlots }>();

  useEffect(() => {
    let current = true;
    const settle = (slots: ListingSlots) => {
      if (current) setFound({ listing, slots });
      current = false;
    };
    const timer = setTimeout(settle, PATIENCE, noSlots);
    void findSlots(JSON.parse(listing)).then(settle);
    return () => {
      current = false;
      clearTimeout(timer);
    };
  }, [listing]);

  return found?.listing === listing ? found.slots : undefined;
}
