import { NavButton, type SearchNavbarProps } from '~/app/components/header';
import { ANALYTICS_STRINGS, AnalyticsService } from '~/app/core/analytics';
import { Container } from '~/app/core/container';
import { Navigation } from '~/app/core/navigation';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { BackButton } from '../search/bar/BackButton';
import { SearchNavbar } from '../search/bar/SearchNavbar';

type SearchNavbarCollectionProps = Pick<
  SearchNavbarProps,
  'onSubmitEditing' | 'onFocus' | 'onBlur' | 'onValueChange'
>;

function openCart(): void {
  const origin = { cart_click_origin: 'ProductDetailPage_cart_icon' };
  Container.get(AnalyticsService).sendEvent(ANALYTICS_STRINGS.CART.CLICK, origin);
  Navigation.navigate('CartPage');
}

/** The search bar over a collection, between the way back and the cart. */
export function SearchNavbarCollection(props: SearchNavbarCollectionProps) {
  const { newHeader } = useTheme();
  const { general, searchResult } = Localized.strings;
  return (
    <SearchNavbar
      {...props}
      showTrailingButton
      placeholder={general.search}
      leftActions={<BackButton />}
      rightActions={
        <NavButton
          showProductQty
          icon={newHeader.cartIcon}
          accessibilityLabel={searchResult.cartButton.accessibilityLabel}
          onTap={openCart}
        />
      }
    />
  );
}
