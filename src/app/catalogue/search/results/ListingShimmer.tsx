import { View } from 'react-native';
import { Shimmer } from '~/app/components/shimmer';
import { useContainer } from '~/app/core/StateContainer';
import { SearchProvider } from '~/app/core/search';
import { styled } from '~/app/core/theme';
import { ResultsShimmer } from '../../product-list';
import type { ListingSlots } from './useListingSlots';

interface ListingShimmerProps {
  term?: string | null;
  categoryId?: number | string | null;
  campaignId?: number | string | null;
  onTapGoToReminder?: boolean;
  /** What advertisers have around the listing, once that is known. */
  slots?: ListingSlots;
}

/** A listing that is still loading. Its products stand where they will come, below what mostly stands over them. */
export function ListingShimmer({ term, categoryId, campaignId, slots, ...props }: ListingShimmerProps) {
  const hasQuickFilter = useContainer(SearchProvider, state => state.enableQuickFilter);
  if (props.onTapGoToReminder) return <ResultsShimmer />;
  const banners = slots && [...Object.values(slots.banners).flat(), ...slots.campaignBanners];
  const hasBanner = banners ? banners.length > 0 : Boolean(term || categoryId || campaignId);
  const hasBrands = Boolean(categoryId) && slots?.brandSlots.length !== 0;
  return (
    <Shimmer style={{ flex: 1, overflow: 'hidden' }}>
      {hasBanner && <Banner />}
      {hasBrands && (
        <Block>
          <Shimmer.Text width={160} height={24} />
          <Line style={{ flexWrap: 'nowrap' }}>
            <Shimmer.Box width={124} />
            <Shimmer.Box width={124} />
            <Shimmer.Box width={124} />
          </Line>
        </Block>
      )}
      {hasQuickFilter && (
        <Block>
          <Shimmer.Text width={160} height={20} />
          <Line>
            <Pill width={200} />
            <Pill width={180} />
          </Line>
        </Block>
      )}
      <ResultsShimmer />
    </Shimmer>
  );
}

const Banner = styled(Shimmer.Box)(({ spacing }) => ({
  width: 'auto',
  height: 'auto',
  aspectRatio: 3.28,
  marginVertical: 10,
  marginHorizontal: spacing.gutter,
}));
const Block = styled(View)(({ spacing }) => ({
  gap: spacing.regular,
  overflow: 'hidden',
  padding: spacing.gutter,
}));
const Line = styled(View)(({ spacing }) => ({ flexDirection: 'row', flexWrap: 'wrap', gap: spacing.small }));
const Pill = styled(Shimmer.Box)({ height: 44, borderRadius: 22 });
