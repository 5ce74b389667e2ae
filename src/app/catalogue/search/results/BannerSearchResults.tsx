import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { analyticsAddEvents, BannerGoogleSection } from '~/app/components/ad-banner';
import { Container } from '~/app/core/container';
import { styled } from '~/app/core/theme';
import { TradeProvider, type TradeSlot } from '../../trade';

type Id = number | string;

interface BannerProps {
  slots: readonly TradeSlot[];
  slot: TradeSlot;
  targeting: Record<string, string>;
  screenName: string;
}

/** Asks for the slots of a row once, when the row is first shown. */
function useSlots(find: (trade: TradeProvider) => Promise<readonly TradeSlot[] | TradeSlot | undefined>) {
  const [slots, setSlots] = useState<readonly TradeSlot[]>([]);
  const [findOnce] = useState(() => find);
  useEffect(() => {
    let current = true;
    void findOnce(Container.get(TradeProvider)).then(found => {
      if (current && found) setSlots([found].flat());
    });
    return () => {
      current = false;
    };
  }, [findOnce]);
  return slots;
}

function Banner({ slots, slot, targeting: target, screenName }: BannerProps) {
  const tell = (eventName: 'view_item_list' | 'select_content', items: readonly TradeSlot[]) =>
    analyticsAddEvents({ eventName, items, target, screenName });
  return (
    <BannerContainer>
      <BannerGoogleSection
        adSize={slot.sizes?.[0]}
        adUnitID={slot.slot}
        type={slot.type}
        targeting={target}
        onAdLoaded={() => tell('view_item_list', slots)}
        onAdOpened={() => tell('select_content', [slot])}
      />
    </BannerContainer>
  );
}

export function BannerSearchTerm({ term }: { term: string }) {
  const slots = useSlots(trade => trade.findSearchBannerByKeyValue());
  return slots.map(slot => (
    <Banner
      key={slot.id}
      {...{ slots, slot }}
      targeting={{ calmiquor_app_search: term }}
      screenName="/search"
    />
  ));
}

interface BannerSearchCategoryProps {
  categoryId: Id;
  fatherCategoryName?: string;
}

export function BannerSearchCategory({ categoryId, fatherCategoryName }: BannerSearchCategoryProps) {
  const slots = useSlots(trade => trade.findBannersByCategory(categoryId));
  const [screenName] = useState(`/categoria/${fatherCategoryName ?? ''}`);
  const draw = (slot: TradeSlot) => (
    <Banner
      {...{ slots, slot, screenName }}
      targeting={{ targetingCalmiquor: 'slot_collection_carrousel' }}
    />
  );
  if (slots.length < 2) return slots[0] ? draw(slots[0]) : null;
  return (
    <FlatList
      horizontal
      showsHorizontalScrollIndicator={false}
      data={slots}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => draw(item)}
    />
  );
}

/** A campaign's own banner only says where the customer is. */
export function BannerSearchCampaign({ campaignId }: { campaignId: Id }) {
  const slots = useSlots(trade => trade.findBannerByCampaign(campaignId));
  return (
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
}

interface BannerSearchResultsProps {
  term?: string | null;
  categoryId?: Id | null;
  campaignId?: Id | null;
  fatherCategoryName?: string;
}

/** The ad banners that belong to what is listed. */
export function BannerSearchResults({ term, categoryId, campaignId, ...names }: BannerSearchResultsProps) {
  if (term) return <BannerSearchTerm term={term} />;
  return (
    <>
      {categoryId && <BannerSearchCategory categoryId={categoryId} {...names} />}
      {campaignId && <BannerSearchCampaign campaignId={campaignId} />}
    </>
  );
}

const BannerContainer = styled(View)({ alignItems: 'center', marginHorizontal: 10 });
const CollectionView = styled(View)({ pointerEvents: 'none' });
