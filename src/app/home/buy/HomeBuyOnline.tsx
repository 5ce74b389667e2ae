import { Button } from '@zq-bc/design-system';
import { HomeCardContent } from '~/app/components/home-card-content';
import { VSeparator } from '~/app/components/layout';
import { ANALYTICS_STRINGS, AnalyticsService, PriorityLevelEvent } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';

export const DEFAULT_PAGE = { page: 0, window: 10 };

interface HomeBuyOnlineProps {
  /** Addresses of the pictures. */
  images: readonly string[];
  loading: boolean;
  error?: unknown;
}

const { IMAGE_CLICK, LINK_CLICK } = ANALYTICS_STRINGS.HOME.BUY;

function openShop(event: string): void {
  const analytics = Container.get(AnalyticsService);
  analytics.sendEvent(event);
  const tap = { eventCategory: 'compre_agora', eventAction: 'clicou', eventLabel: 'quero_comprar' };
  analytics.sendEvent('home_compre_agora', tap, PriorityLevelEvent.LEVEL_4);
  Navigation.navigate('NewHomePage');
}

/** A card with pictures of products, and the way to more of them. */
export function HomeBuyOnline({ images, loading, error }: HomeBuyOnlineProps) {
  const { showMoreProducts } = Localized.strings.home;
  return (
    <>
      <VSeparator />
      <HomeCardContent
        images={images}
        loading={loading}
        error={Boolean(error)}
        onItemTap={() => openShop(IMAGE_CLICK)}
      />
      <VSeparator />
      <VSeparator />
      <Button
        fullWidth
        label={showMoreProducts}
        onPress={() => openShop(LINK_CLICK)}
        {...addTestId(Localized.strings.automationTestId.buttonCallToAction(showMoreProducts))}
      />
    </>
  );
}
