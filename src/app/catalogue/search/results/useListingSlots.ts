import { useEffect, useState } from 'react';
import type { CampaignBanner } from '~/app/components/campaign-banners';
import { Container } from '~/app/core/container';
import { query } from '~/app/core/graphql';
import { useQuery } from '~/app/core/query';
import { PriceProvider } from '~/app/core/region';
import { useContainer } from '~/app/core/StateContainer';
import { UserProvider } from '~/app/core/session';
import { resultsEvents } from '../../list-analytics';
import { loadSponsoredRows, type SponsoredRow, TradeProvider, type TradeSlot } from '../../trade';

type Slots = readonly TradeSlot[];

/** The places around a listing that advertisers can pay for. */
export interface ListingSlots {
  /** Logos of brands in a category. */
  brandSlots: Slots;
  /** Banners over the products. */
  banners: { term: Slots; category: Slots; campaign: Slots };
  /** The back end's own banners for a category. */
  campaignBanners: readonly CampaignBanner[];
}

interface Listing {
  term?: string | null;
  categoryId?: number | string | null;
  campaignId?: number | string | null;
}

/** The products don't wait any longer for what advertisers may pay for. */
const PATIENCE = 1500;
const IN_CATEGORY = 'produto-patrocinado';
const none: Slots = [];

async function findSponsoredSlots({ term, categoryId }: Listing): Promise<Slots> {
  const trade = Container.get(TradeProvider);
  if (term)
    return (await trade.getEnableAdmanagerSlotSearchProduct()) ? await trade.findSponsoredProduct() : none;
  if (!categoryId) return none;
  const slots = await trade.findSlotByCategory(categoryId);
  return slots.filter(({ slot }) => slot.includes(IN_CATEGORY));
}

async function findSponsored(listing: Listing): Promise<readonly SponsoredRow[]> {
  const { term, categoryId } = listing;
  const [name, value] = term ? ['calmiquor_native', term] : ['calmiquor_categoria', String(categoryId)];
  return loadSponsoredRows(await findSponsoredSlots(listing), { [name]: value });
}

async function findBrandSlots({ categoryId }: Listing): Promise<Slots> {
  const trade = Container.get(TradeProvider);
  const [isOn] = await trade.getFlagsFeaturedBrands();
  if (!isOn || !categoryId) return none;
  return trade.sortListByName(await trade.findBannerFeaturedBrandByCategory(categoryId));
}

async function findCampaignBanners(categoryId: number | string): Promise<readonly CampaignBanner[]> {
  const session = Container.get(UserProvider);
  const userId = session.state.user ? session.getUserIdHatched(session.state.user) : '';
  const categoryPageRequest = { userId, categoryId: String(categoryId) };
  const answer = await query(
    'list-category-banner',
    { categoryPageRequest },
    { fetchPolicy: 'network-only' },
  );
  // Nobody misses an advertisement.
  if (answer.error) return [];
  const found = answer.data.listCategoryBanners;
  resultsEvents.campaignsSeen(found);
  return found;
}

/** One row of banners, so that the products aren't far: the back end's own where no advertiser has the place. */
async function findCategoryBanners({ term, categoryId }: Listing) {
  if (term || !categoryId) return { ofCategory: none, campaignBanners: [] };
  const ofCategory = await Container.get(TradeProvider).findBannersByCategory(categoryId);
  return { ofCategory, campaignBanners: ofCategory.length > 0 ? [] : await findCampaignBanners(categoryId) };
}

async function findSlots(listing: Listing): Promise<ListingSlots> {
  const { term, campaignId } = listing;
  const trade = Container.get(TradeProvider);
  const [brandSlots, { ofCategory, campaignBanners }, ofTerm, ofCampaign] = await Promise.all([
    findBrandSlots(listing),
    findCategoryBanners(listing),
    term ? trade.findSearchBannerByKeyValue() : undefined,
    !term && campaignId ? trade.findBannerByCampaign(campaignId) : undefined,
  ]);
  return {
    brandSlots,
    campaignBanners,
    banners: {
      term: ofTerm ? [ofTerm] : none,
      category: ofCategory,
      campaign: ofCampaign ? [ofCampaign] : none,
    },
  };
}

const noSlots: ListingSlots = {
  brandSlots: [],
  banners: { term: none, category: none, campaign: none },
  campaignBanners: [],
};
const noSponsored: readonly SponsoredRow[] = [];

/** What is found for a listing, or `otherwise` when that takes too long; nothing until then. */
function useFoundInTime<Found>(
  listing: Listing,
  find: (listing: Listing) => Promise<Found>,
  otherwise: Found,
): Found | undefined {
  const asked = JSON.stringify(listing);
  const [found, setFound] = useState<{ asked: string; value: Found }>();

  useEffect(() => {
    let current = true;
    const settle = (value: Found) => {
      if (current) setFound({ asked, value });
      current = false;
    };
    const timer = setTimeout(settle, PATIENCE, otherwise);
    find(JSON.parse(asked)).then(settle, () => settle(otherwise));
    return () => {
      current = false;
      clearTimeout(timer);
    };
  }, [asked, find, otherwise]);

  return found?.asked === asked ? found.value : undefined;
}

/** The ads keep their places when another region's or benefit card's prices hold. Only their products are read again. */
function usePricesOfNow(rows: readonly SponsoredRow[] = noSponsored): readonly SponsoredRow[] {
  const prices = Container.get(PriceProvider);
  const priceKey = useContainer(prices, () => prices.getPriceKey());
  const isOld = rows.some(row => row.priceKey !== priceKey);
  // biome-ignore lint/plugin: until there is an answer, the last prices stay
  const { data } = useQuery(
    'list-combo-products',
    isOld ? { skus: rows.map(({ product }) => product.sku) } : null,
    { fetchPolicy: 'network-only', keepsLast: true, isQuiet: true },
  );
  return rows.map(row => {
    const product = data?.listComboProducts.find(({ sku }) => sku === row.product.sku);
    return product ? { ...row, product } : row;
  });
}

/**
 * All that advertisers have around and among the products of a listing; nothing as long as it is not known. It is found
 * out before the products show, which would otherwise move under the customer's finger.
 */
export function useListingSlots({ term, categoryId, campaignId }: Listing) {
  const slots = useFoundInTime({ term: term ? 'any' : null, categoryId, campaignId }, findSlots, noSlots);
  const sponsored = useFoundInTime(term ? { term } : { categoryId }, findSponsored, noSponsored);
  const priced = usePricesOfNow(sponsored);
  return slots && sponsored && { ...slots, sponsored: priced };
}
