import { View } from 'react-native';
import type { CartProduct } from '~/app/cart/shared';
import { Touchable } from '~/app/components/touchable';
import { styled } from '~/app/core/theme';
import { BuyAndPickUpItemsNotFound } from '../card/BuyAndPickUpItemsNotFound';
import { BuyAndPickUpStoreCard } from '../card/BuyAndPickUpStoreCard';
import { findShortProducts } from '../choice/stock';
import type { PickUpStore } from '../PickUpStore';

interface StoreRowProps {
  store: PickUpStore;
  products: readonly CartProduct[];
  selected: boolean;
  showPharmacyPartial: boolean;
  onPress: () => void;
}

/** A store of the list, with what it is short of. */
export function StoreRow({ store, products, selected, showPharmacyPartial, onPress }: StoreRowProps) {
  const disabled = store.isStoreNotSelectable;
  const short = findShortProducts(store, products);
  return (
    <ItemContainer disabled={disabled} style={{ overflow: 'hidden' }}>
      <Touchable
        accessibilityRole="radio"
        aria-checked={selected}
        accessibilityState={{ checked: selected, disabled }}
        disabled={disabled}
        onPress={onPress}
      >
        <BuyAndPickUpStoreCard
          store={store}
          selected={selected}
          disabled={disabled}
          partialProducts={short}
          showPharmacyPartial={showPharmacyPartial}
        />
        <BuyAndPickUpItemsNotFound
          missingProducts={short}
          allProductsMissing={disabled}
          showPharmacyPartial={showPharmacyPartial}
        />
      </Touchable>
    </ItemContainer>
  );
}

const ItemContainer = styled(View)<{ disabled: boolean }>(({ color, spacing }, { disabled }) => ({
  marginBottom: spacing.large,
  borderRadius: 8,
  borderWidth: 1,
  borderColor: disabled ? 'transparent' : color.buyAndPickUp.bgGlobal300,
  backgroundColor: disabled ? color.buyAndPickUp.bgGlobal200 : color.white,
}));
