import type { ComponentType } from 'react';
import { BuyMyBenefits } from '~/app/benefits/shared';
import { Showcases } from '~/app/catalogue/shared';
import { useContainer } from '~/app/core/StateContainer';
import { useCustomer } from '~/app/core/session';
import { HomeLgpd, HomeZivo } from '~/app/offers/shared';
import { HomeScheduleBanner, SCHEDULE_BANNER_HEIGHT } from '~/app/scheduling/shared';
import { BannerHero } from '../banners/BannerHero';
import { HomePageTopFlashOfferBanner } from '../banners/HomePageTopFlashOfferBanner';
import { HomePageFooterBanner, HomePageTopBanner } from '../banners/homeBanners';
import { ListBannerSQAComponent } from '../banners/ListBannerSQAComponent';
import { CategoriesCarousel } from '../categories/CategoriesCarousel';
import { FrequentlyBuyCarousel } from '../frequently-buy/FrequentlyBuyCarousel';
import { Stories } from '../stories/Stories';
import { BUY_PBM_HEIGHT, BuyPbm } from './BuyPbm';
import { DynamicHomeProvider } from './DynamicHomeProvider';
import { IDynamicHomeContent, type SectionType } from './dynamicHome';
import { LOYALTY_HEIGHT, LoyaltySection } from './LoyaltySection';
import { MedicineSection } from './MedicineSection';
import { OrderTracker } from './OrderTracker';

interface HomePart {
  /** It decides by itself whether there is something to show. */
  Section: ComponentType;
  /** About how high it is, for as long as it is far from the screen. */
  height: number;
  /** It has something to do wherever it stands. */
  atOnce?: true;
}

const ScheduleSection = () => <HomeScheduleBanner isLogged={Boolean(useCustomer())} />;

/** What the customer buys often stands over the showcases where the page has no other place for it. */
function ProductsSection() {
  const hasPlace = useContainer(DynamicHomeProvider, ({ data }) =>
    data.some(({ type }) => type === IDynamicHomeContent.FREQUENTLY_BUY_CAROUSEL),
  );
  return (
    <>
      {!hasPlace && <FrequentlyBuyCarousel />}
      <Showcases />
    </>
  );
}

/** What each section shows. A feature that has something for the home page adds it here. */
export const homeSections: Record<SectionType, HomePart> = {
  STORIES: { Section: Stories, height: 112 },
  ORDER_TRACKER: { Section: OrderTracker, height: 0 },
  BANNER_HERO: { Section: BannerHero, height: 242 },
  FREQUENTLY_BUY_CAROUSEL: { Section: FrequentlyBuyCarousel, height: 0 },
  BANNER_FLASH: { Section: HomePageTopFlashOfferBanner, height: 246 },
  CATEGORIES: { Section: CategoriesCarousel, height: 204 },
  DISCOUNT_COMBOS: { Section: ListBannerSQAComponent, height: 398 },
  ZIVO: { Section: HomeZivo, height: 498 },
  BANNER_TOP: { Section: HomePageTopBanner, height: 120 },
  BANNER_SCHEDULE: { Section: ScheduleSection, height: SCHEDULE_BANNER_HEIGHT },
  ZOLT: { Section: LoyaltySection, height: LOYALTY_HEIGHT },
  CARROUSEL_PRODUCTS: { Section: ProductsSection, height: 465 },
  ADHERENCE_CARD: { Section: MedicineSection, height: 0 },
  BUY_PBM: { Section: BuyPbm, height: BUY_PBM_HEIGHT },
  BUY_MY_BENNEFITS: { Section: BuyMyBenefits, height: 222 },
  BANNER_FOOTER: { Section: HomePageFooterBanner, height: 120 },
  LGPD: { Section: HomeLgpd, height: 0, atOnce: true },
};
