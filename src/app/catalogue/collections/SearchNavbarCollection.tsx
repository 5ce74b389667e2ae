import { componentEvents } from '~/app/components/componentEvents';
import { NavButton, type SearchNavbarProps } from '~/app/components/header';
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
  componentEvents.cartOpened('ProductDetailPage_cart_icon');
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
