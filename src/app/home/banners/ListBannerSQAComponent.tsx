/*
 * Shows a horizontal row of combo ads under a title that links to the full list. The slots come
 * from TradeProvider's state, filtered by position and sorted. Each ad reports whether it loaded,
 * and these reports decide between the title, an empty space in its place, and neither.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import {
  BannerSQAComponent,
  BannerSQAShimmer,
  CarouselTitle,
  formatTargets,
  TradePosition,
  TradeProvider,
  type TradeSlot,
} from '~/app/catalogue/shared';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useAsyncData } from '~/app/core/query';
import { isOn } from '~/app/core/remote-config';
import { Localized } from '~/app/core/texts';

async function findSlots(): Promise<readonly TradeSlot[]> {
  const trade = Container.get(TradeProvider);
  // Has to finish before the next line, which reads the slots from the provider's state and not
  // from this call.
  await trade.loadHomeSlots();
  return trade.sortByOrder(trade.state.homeSlots.filter(({ position }) => position === TradePosition.SQA));
}

/** Collections whose products make a combo, as advertisers offer them. */
export const ListBannerSQAComponent = () => (isOn('enable_admanager_banner_sqa') ? <Combos /> : null);

function Combos() {
  const slots = useAsyncData(findSlots);
  const [anyLoaded, setAnyLoaded] = useState(false);
  // Counted with an updater function, so several failures in one render pass all add up.
  const [failures, setFailures] = useState(0);
  if (slots?.length === 0) return null;

  // Matters only until the first ad loads. With three slots, two failures keep the title's space
  // and the third removes it.
  const isLoading = !slots || failures < slots.length;
  const { title, seeMore } = Localized.strings.sqa;
  return (
    <>
      {anyLoaded ? (
        <CarouselTitle text={title} linkText={seeMore} onTap={() => Navigation.navigate('SQAListPage')} />
      ) : (
        isLoading && <View style={{ height: 60 }} />
      )}
      <ScrollView
        horizontal
        // Keyboards reach the row through its banners, and until then as a whole.
        tabIndex={anyLoaded ? undefined : 0}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={{ gap: 10, paddingLeft: 18, paddingRight: 14, paddingVertical: 8 }}
      >
        {!slots && <BannerSQAShimmer />}
        {slots?.map((slot, index) => (
          <BannerSQAComponent
            key={slot.id}
            index={index}
            slot={slot.slot}
            type={slot.format}
            targets={formatTargets(slot)}
            onAdLoaded={() => setAnyLoaded(true)}
            onAdFailedToLoad={() => setFailures(count => count + 1)}
          />
        ))}
      </ScrollView>
    </>
  );
}
