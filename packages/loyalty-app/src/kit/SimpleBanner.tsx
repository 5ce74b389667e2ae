import { Platform } from 'react-native';
import { contentPage as pages } from '../core/content';
import { navigationRef } from '../core/navigation';
import { Redirect } from '../core/Redirect';
import { useAnalytics } from '../providers/AnalyticsProvider';
import { useAuth } from '../providers/AuthProvider';
import type { CommerceBanner } from '../providers/ProductOptionsProvider';
import { BannerPicture, CarrouselBanner } from './BannerPicture';
import { Touchable } from './Touchable';

export interface SimpleBannerProps {
  banner?: CommerceBanner;
  contentPage?: string;
  isLoading?: boolean;
}

const HINT = Platform.select({ ios: 'Banner. Toque duas vezes para ativar.', default: 'Banner' });

/** One banner alone. */
export function SimpleBanner({ banner, contentPage = '', isLoading = false }: SimpleBannerProps) {
  const { isLogged } = useAuth();
  const { trackLogEvent } = useAnalytics();
  if (!banner || isLoading) return null;
  const { title, image, searchlink = '' } = banner;
  const open = () => {
    if (contentPage === pages.HOME) void trackLogEvent('home', 'clique:carrosel-banners', title);
    Redirect.to(navigationRef, searchlink, title, isLogged);
  };
  return (
    <CarrouselBanner>
      <Touchable accessibilityLabel={title} accessibilityHint={HINT} onPress={open}>
        <BannerPicture uri={image} />
      </Touchable>
    </CarrouselBanner>
  );
}
