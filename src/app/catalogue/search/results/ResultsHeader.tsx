import { View } from 'react-native';
import { BuyBanners, openCampaign } from '~/app/components/campaign-banners';
import { CountDownTimer } from '~/app/components/count-down-timer';
import { styled } from '~/app/core/theme';
import { BrandCarouselByCategory, QuickFilter } from '../../refinements';
import { BannerSearchResults } from './BannerSearchResults';
import type { ListingSlots } from './useListingSlots';

export interface ResultsHeaderProps {
  term?: string | null;
  fatherCategoryName?: string;
  banners: ListingSlots['banners'];
  campaignBanners: ListingSlots['campaignBanners'];
  brandSlots: ListingSlots['brandSlots'];
  /** The brands among the results. */
  brands: readonly { id: string }[];
  onBrandTap: (brandId: string, brandName: string) => void;
  /** When the offer that led here ends. */
  bannerResultExpiration?: string;
}

/** Scrolls with the products: ads, brands and further refinements. */
export const ResultsHeader = ({ brands, onBrandTap, ...props }: ResultsHeaderProps) => (
  <View>
    <BannerSearchResults
      banners={props.banners}
      term={props.term}
      fatherCategoryName={props.fatherCategoryName}
    />
    <BuyBanners banners={props.campaignBanners} pageSource="categorias" onBannerTap={openCampaign} />
    <BrandCarouselByCategory {...{ brands, onBrandTap }} slots={props.brandSlots} />
    <QuickFilter />
    {props.bannerResultExpiration && (
      <CountDown>
        <CountDownTimer showOnlyCountDown date={props.bannerResultExpiration} />
      </CountDown>
    )}
  </View>
);

const CountDown = styled(View)(theme => ({ paddingHorizontal: theme.spacing.gutter }));
