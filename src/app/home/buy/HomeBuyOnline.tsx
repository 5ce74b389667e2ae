/*
 * Shows product pictures and a button, both leading to the shop. The parent supplies the pictures
 * and the loading and error states; this component only draws them and reports taps.
 */
import { Button } from '@zq-bc/design-system';
import { HomeCardContent } from '~/app/components/home-card-content';
import { VSeparator } from '~/app/components/layout';
import { addTestId } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { buyEvents } from '../buyEvents';

export const DEFAULT_PAGE = { page: 0, window: 10 };

interface HomeBuyOnlineProps {
  /** Addresses of the pictures. */
  images: readonly string[];
  loading: boolean;
  /**
   * Of any type, since only its truthiness is used: the card is told that something failed, not
   * what.
   */
  error?: unknown;
}

/**
 * Both ways lead to the same page; the argument only tells analytics which one was used.
 */
function openShop(by: 'picture' | 'link'): void {
  buyEvents.shopOpened(by);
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
        onItemTap={() => openShop('picture')}
      />
      <VSeparator />
      <VSeparator />
      <Button
        fullWidth
        label={showMoreProducts}
        onPress={() => openShop('link')}
        {...addTestId(Localized.strings.automationTestId.buttonCallToAction(showMoreProducts))}
      />
    </>
  );
}
