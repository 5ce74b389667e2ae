import type { ViewProps } from 'react-native';
import { HorizontalCarousel } from '~/app/catalogue/shared';
import { SparedCells } from '~/app/components/lazy-section';
import { Shimmer } from '~/app/components/shimmer';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { useAsyncData } from '~/app/core/query';
import { openLogin } from '~/app/core/session';
import { Localized } from '~/app/core/texts';
import type { ScheduleBannerCard } from '../state/records';
import { ScheduleProvider } from '../state/ScheduleProvider';
import { openCard } from './openCard';
import { ScheduleHomeCard } from './ScheduleHomeCard';
import { scheduleHomeEvents } from './scheduleHomeEvents';

export const SCHEDULE_BANNER_HEIGHT = 346;

async function loadCards(): Promise<readonly ScheduleBannerCard[]> {
  const provider = Container.get(ScheduleProvider);
  await provider.fetchFeatureFlag();
  return (await provider.getHomeBanner())?.scheduleGetHomeBanner ?? [];
}

function seeMore(isLogged: boolean): void {
  if (!isLogged) {
    openLogin();
    return;
  }
  scheduleHomeEvents.allPressed();
  Navigation.showModal('ScheduleHomePage');
}

/** The health services that stores offer, as a row of cards. */
export function HomeScheduleBanner({ isLogged, ...frame }: ViewProps & { isLogged: boolean }) {
  const cards = useAsyncData(loadCards);
  if (!cards) {
    return (
      <Shimmer style={{ height: SCHEDULE_BANNER_HEIGHT, padding: 16, paddingTop: 48 }}>
        <Shimmer.Box height="100%" />
      </Shimmer>
    );
  }
  if (cards.length === 0) return null;

  const { title, seeMore: linkText } = Localized.strings.schedule.components.homeScheduleBanner;
  return (
    <SparedCells {...frame} style={[{ minHeight: SCHEDULE_BANNER_HEIGHT }, frame.style]}>
      <HorizontalCarousel
        data={cards}
        widthSeparatorSize={16}
        removeClippedSubviews
        title={{ text: title, linkText, onTap: () => seeMore(isLogged) }}
        renderItem={({ item }) => (
          <ScheduleHomeCard
            title={item.title}
            description={item.description}
            image={item.imageUrl}
            color={item.color}
            onPressLabel={item.linkTitle}
            onPress={() => openCard(item, isLogged)}
          />
        )}
      />
    </SparedCells>
  );
}
