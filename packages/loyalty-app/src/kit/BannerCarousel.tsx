import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, View } from 'react-native';
import { contentPage as pages } from '../core/content';
import { navigationRef } from '../core/navigation';
import { Redirect } from '../core/Redirect';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { useAuth } from '../providers/AuthProvider';
import type { CommerceBanner } from '../providers/ProductOptionsProvider';
import { BannerPicture, CarrouselBanner } from './BannerPicture';
import { KitIcon } from './KitIcon';
import { useIsCovered } from './Spared';
import { Swiper } from './Swiper';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { styled, useThemeContext, ValuePx } from './theme';

export interface BannerCarouselProps {
  /** The page that shows it, one of the core's `contentPage`. */
  contentPage?: string;
  banners?: CommerceBanner[];
  isLoading?: boolean;
}

/** What a tap reports: category and action, and where the shop hears that it happened. */
const clicks: Partial<Record<string, [category: string, action: string, screenName?: string]>> = {
  [pages.HOME]: ['home', 'clique:carrosel-banners', '/zolt/home'],
  [pages.CATALOG]: ['explorar', 'clique:botao:lista-premios', '/zolt/trocar-zolt'],
  [pages.EXPLORE]: ['explorar', 'clique:banner'],
};

const BUTTON_DELAY = 500;

/** The programme's banners, which turn by themselves. */
export function BannerCarousel({ contentPage, banners, isLoading = false }: BannerCarouselProps) {
  const { isLogged } = useAuth();
  const { trackLogEvent, analyticsZQEvent } = useAnalytics();
  const isInFront = useIsFocused();
  const isCovered = useIsCovered();
  const [showsButtons, setShowsButtons] = useState(false);
  const [furthest, setFurthest] = useState(0);
  const given = Array.isArray(banners) ? banners : [];
  const shown = given.filter(({ image }) => image);
  const slot = contentPage === pages.HOME ? '4' : '1';

  const reportShown = useEffectEvent(() => {
    const isHome = /^Home(Page)?$/.test(navigationRef.current?.getCurrentRoute()?.name ?? '');
    const place = isHome ? 'home' : 'tocar-zolt';
    const promotions = given.map(({ id, title }) => ({
      item_id: id,
      item_name: title,
      creative_name: title,
      creative_slot: slot,
    }));
    void analyticsZQEvent('view_item_list', { screenName: `zolt/${place}`, promotions: { ...promotions } });
  });
  useEffect(() => {
    reportShown();
    const timer = setTimeout(() => setShowsButtons(true), BUTTON_DELAY);
    return () => clearTimeout(timer);
  }, []);

  function open({ id, title, searchlink = '' }: CommerceBanner) {
    const [category, action, screenName] = clicks[contentPage ?? ''] ?? [];
    void trackLogEvent(category, action, title);
    if (screenName) {
      const promotions = { item_id: id, item_name: title, creative_name: searchlink, creative_slots: slot };
      void analyticsZQEvent('select_content', { screenName, promotions });
    }
    Redirect.to(navigationRef, searchlink, title, isLogged, contentPage);
  }

  if (shown.length === 0 || isLoading) return null;
  return (
    <CarrouselBanner>
      {!isCovered && (
        <Swiper
          autoplay={isInFront}
          showsButtons={showsButtons}
          dotStyle={{ bottom: -24 }}
          onIndexChanged={index => setFurthest(Math.max(furthest, index))}
        >
          {shown.map((banner, index) =>
            // Those after the next one are drawn when they come near.
            index > furthest + 1 ? (
              <View key={banner.id} />
            ) : (
              <Banner
                key={banner.id}
                banner={banner}
                place={`Página ${index + 1} de ${shown.length}`}
                onPress={() => open(banner)}
              />
            ),
          )}
        </Swiper>
      )}
    </CarrouselBanner>
  );
}

interface BannerProps {
  banner: CommerceBanner;
  place: string;
  onPress: () => void;
}

function Banner({ banner: { title, image, searchlink }, place, onPress }: BannerProps) {
  const { brands } = useThemeContext().theme.colorsZolt;
  const content = (
    <>
      <BannerPicture uri={image} />
      {Boolean(searchlink) && (
        <ViewCta>
          <Text type="body2" bold colorName="secondary">
            Saiba mais
          </Text>
          <KitIcon source="chevron-right" size={ValuePx(12)} color={brands.secondary} />
        </ViewCta>
      )}
    </>
  );
  if (!searchlink || !Redirect.isValidRoute(searchlink)) return <View>{content}</View>;
  const hint = Platform.select({
    ios: `Banner. Toque duas vezes para ativar. ${place}`,
    default: `Banner\n${' '.repeat(18)}${place}\n${' '.repeat(16)}`,
  });
  return (
    <Touchable accessibilityLabel={title} accessibilityHint={hint} onPress={onPress}>
      {content}
    </Touchable>
  );
}

const ViewCta = styled(View)(theme => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingVertical: ValuePx(6),
  paddingLeft: ValuePx(12),
  paddingRight: ValuePx(8),
  backgroundColor: theme.colorsZolt.greys.grey2,
}));
