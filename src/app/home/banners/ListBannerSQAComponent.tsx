import { useState } from 'react';
import { ScrollView } from 'react-native';
import {
  BannerSQAComponent,
  CarouselTitle,
  formatTargets,
  TradePosition,
  TradeProvider,
} from '~/app/catalogue/shared';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useComeback } from '~/app/core/question';
import { RemoteConfigService } from '~/app/core/remote-config';
import { useContainer } from '~/app/core/StateContainer';
import { commonStrings } from '~/app/core/texts';

/** Collections whose products make a combo, as advertisers offer them. */
export function ListBannerSQAComponent() {
  const trade = Container.get(TradeProvider);
  const homeSlots = useContainer(trade, state => state.homeSlots);
  const [isOn] = useState(() => Container.get(RemoteConfigService).getBoolean('enable_admanager_banner_sqa'));
  const [anyLoaded, setAnyLoaded] = useState(false);
  useComeback(isOn && homeSlots.length === 0 && (() => trade.loadHomeSlots()));
  const slots = trade.sortByOrder(homeSlots.filter(({ position }) => position === TradePosition.SQA));
  if (!isOn || slots.length === 0) return null;

  const { title, seeMore } = commonStrings.sqa;
  return (
    <>
      {anyLoaded && (
        <CarouselTitle text={title} linkText={seeMore} onTap={() => Navigation.navigate('SQAListPage')} />
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingHorizontal: 14, paddingVertical: 8 }}
      >
        {slots.map((slot, index) => (
          <BannerSQAComponent
            key={slot.id}
            index={index}
            slot={slot.slot}
            type={slot.format}
            targets={formatTargets(slot)}
            onAdLoaded={() => setAnyLoaded(true)}
          />
        ))}
      </ScrollView>
    </>
  );
}
