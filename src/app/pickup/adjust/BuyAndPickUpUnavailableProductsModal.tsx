import { useSubmission } from '@zq-bc/ports';
import { useEffect } from 'react';
import { View } from 'react-native';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Button } from '~/app/components/button';
import { ProductHeader } from '~/app/components/product-header';
import { Body } from '~/app/components/typography';
import { capitalizeText } from '~/app/core/format';
import { useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { confirmStore, type StoreChoice } from '../choice/confirmStore';
import { useOwnProducts } from '../choice/ownProducts';
import { pickUpEvents } from '../choice/pickUpEvents';
import type { StoreChoicePage } from '../choice/selectStore';
import { findShortProducts, stockOf } from '../choice/stock';

export interface UnavailableProductsParams extends StoreChoice {
  pageWhichOpenedModal: StoreChoicePage;
}

const MAX_HEIGHT = 564;

function Sheet({ params, pageKey }: { params: UnavailableProductsParams; pageKey: string }) {
  const { store, buyAndPickupTab, pageWhichOpenedModal } = params;
  const isOnMap = pageWhichOpenedModal === 'MapPage';
  const ownProducts = useOwnProducts();
  const products = findShortProducts(store, ownProducts);
  // Without them nothing would be left to pick up.
  const isRemovable = products.length < ownProducts.length;
  const [isRemoving, submit] = useSubmission();
  const remove = () => confirmStore({ store, buyAndPickupTab, pageKey, getQuantity: () => 0 });
  useEffect(() => {
    if (isOnMap) pickUpEvents.missingProductsShown(buyAndPickupTab);
  }, [isOnMap, buyAndPickupTab]);

  const close = useClosePage();
  const { unavailableProducts, partialStock } = Localized.strings.buyAndPickUp;
  const { title, subtitle, confirmRemoveText, confirmRemoveButton } = unavailableProducts;
  return (
    <BottomSheet
      title={title(capitalizeText(store.name), products.length)}
      maxHeight={MAX_HEIGHT}
      onClose={close}
    >
      <Content>
        {isRemovable && <Body>{subtitle}</Body>}
        {products.map(({ sku, skuString, name, brand, image }, index) => {
          const quantity = stockOf(store, sku);
          return (
            <ProductHeader
              key={skuString}
              title={name}
              brandName={brand}
              description={quantity ? partialStock(quantity) : undefined}
              imgUrl={image}
              divisor={index < products.length - 1}
            />
          );
        })}
        {isRemovable && <Body>{confirmRemoveText}</Body>}
        <View style={{ gap: 8 }}>
          {isRemovable && (
            <Button.BuyAndPickup
              expanded
              text={confirmRemoveButton(products.length)}
              loading={isRemoving}
              onTap={() => void submit(remove)}
            />
          )}
          {(isOnMap || !isRemovable) && (
            <Button.BuyAndPickupSecondary
              expanded
              text={Localized.strings.checkout.buyAndPickUp.selectOtherStore}
              onTap={close}
            />
          )}
        </View>
      </Content>
    </BottomSheet>
  );
}

/** Offers to leave out what the chosen store doesn't have, or another store where that is everything. */
export function BuyAndPickUpUnavailableProductsModal({
  route,
}: PageProps<'BuyAndPickUpUnavailableProductsModal'>) {
  return route.params ? <Sheet params={route.params} pageKey={route.key} /> : null;
}

const Content = styled(View)({ padding: 16, gap: 16 });
