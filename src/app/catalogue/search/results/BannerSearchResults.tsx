import { FlatList, View } from 'react-native';
import { BannerGoogleSection } from '~/app/components/ad-banner';
import { styled } from '~/app/core/theme';
import { catalogueEvents } from '../../catalogueEvents';
import type { TradeSlot } from '../../trade';
import type { ListingSlots } from './useListingSlots';

interface BannerProps {
  slots: readonly TradeSlot[];
  slot: TradeSlot;
  targeting: Record<string, string>;
  screenName: string;
  /** Others stand beside it. */
  isAmongOthers?: boolean;
}

function Banner({ slots, slot, targeting: target, screenName, isAmongOthers }: BannerProps) {
  const place = { target, screenName };
  return (
    <BannerContainer isAmongOthers={isAmongOthers}>
      <BannerGoogleSection
        isWide={!isAmongOthers}
        keepsPlace
        adSize={slot.sizes?.[0]}
        adUnitID={slot.slot}
        type={slot.type}
        targeting={target}
        onAdLoaded={() => catalogueEvents.bannersSeen({ ...place, items: slots })}
        onAdOpened={() => catalogueEvents.bannerOpened({ ...place, items: [slot] })}
      />
    </BannerContainer>
  );
}

interface BannerRowProps {
  slots: readonly TradeSlot[];
}

export const BannerSearchTerm = ({ slots, term }: BannerRowProps & { term: string }) =>
  slots.map(slot => (
    <Banner
      key={slot.id}
      {...{ slots, slot }}
      targeting={{ calmiquor_app_search: term }}
      screenName="/search"
    />
  ));

export function BannerSearchCategory({
  slots,
  fatherCategoryName = '',
}: BannerRowProps & { fatherCategoryName?: string }) {
  const isAmongOthers = slots.length > 1;
  const draw = (slot: TradeSlot) => (
    <Banner
      {...{ slots, slot, isAmongOthers }}
      targeting={{ targetingCalmiquor: 'slot_collection_carrousel' }}
      screenName={`/categoria/${fatherCategoryName}`}
    />
  );
  if (!isAmongOthers) return slots[0] ? draw(slots[0]) : null;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={slots}
      keyExtractor={({ id }) => String(id)}
      contentContainerStyle={{ paddingHorizontal: 8 }}
      renderItem={({ item }) => draw(item)}
    />
  );
}

/** A campaign's own banner only says where the customer is. */
export const BannerSearchCampaign = ({ slots }: BannerRowProps) => (
  <CollectionView>
    {slots.map(slot => (
      <Banner
        key={slot.id}
        {...{ slots, slot }}
        targeting={{ targetingCalmiquor: 'admanager_slot_collection' }}
        screenName="/collection"
      />
    ))}
  </CollectionView>
);

interface BannerSearchResultsProps {
  banners: ListingSlots['banners'];
  term?: string | null;
  fatherCategoryName?: string;
}

/** The ad banners that belong to what is listed. */
export function BannerSearchResults({ banners, term, fatherCategoryName }: BannerSearchResultsProps) {
  if (term) return <BannerSearchTerm slots={banners.term} term={term} />;
  return (
    <>
      <BannerSearchCategory slots={banners.category} fatherCategoryName={fatherCategoryName} />
      <BannerSearchCampaign slots={banners.campaign} />
    </>
  );
}

const BannerContainer = styled(View)<{ isAmongOthers?: boolean }>(({ spacing }, { isAmongOthers }) => ({
  paddingHorizontal: isAmongOthers ? spacing.small : spacing.gutter,
}));
const CollectionView = styled(View)({ pointerEvents: 'none' });
