import { useImperativeHandle, useLayoutEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { CartProvider, findCartItem } from '~/app/core/cart';
import { useContainer } from '~/app/core/StateContainer';
import { AddCart } from './AddCart';
import { AddToCart } from './AddToCart';
import type { AddCartCompleteProps } from './addToCartTypes';
import { PbmDiscountConflictAlert } from './PbmDiscountConflictAlert';

/** Puts a product into the cart and changes how many of it are there. Its `ref` does the same for the owner. */
export const AddCartComplete = (props: AddCartCompleteProps) => (
  // Lists use their rows again: what was tapped for one product must not reach the next.
  <ProductControl key={props.product.sku || props.product.skuString} {...props} />
);

function ProductControl({ ref, ...props }: AddCartCompleteProps) {
  const { product, qtyCart, showStepper, isLoading, controlMedV3, redirectToPdp } = props;
  const [control] = useState(() => new AddToCart(props));
  useLayoutEffect(() => control.follow(props));
  useImperativeHandle(ref, () => control, [control]);

  const { loading, isModalVisible } = useContainer(control, state => state);
  const isCartBusy = useContainer(CartProvider, state => state.loading);
  const inCart = useContainer(
    CartProvider,
    ({ simpleProductList }) => findCartItem(simpleProductList, product)?.qty ?? 0,
  );
  return (
    <AddCart
      {...props}
      qty={qtyCart ?? inCart}
      showStepper={showStepper || inCart > 0}
      loading={Boolean(isLoading) || loading}
      onAddToCart={props.onAddToCart ?? control.handleAddProducts}
      onUpdateToCart={props.onUpdateToCart ?? control.handleUpdateCart}
      onRemoveFromCart={props.onRemoveFromCart ?? control.handleRemoveProduct}
      onAddControlledMed={controlMedV3 ?? redirectToPdp}
      shouldAllowQtyChange={control.shouldAllowQtyChange}
    >
      {isCartBusy && <Pressable accessible={false} style={layer} onPress={ignore} testID="cart-busy" />}
      {isModalVisible && (
        <PbmDiscountConflictAlert
          isVisible
          onCancelTap={control.onCloseModalConflict}
          onContinueTap={control.onPbmConflict}
        />
      )}
    </AddCart>
  );
}

const ignore = () => {};
/** Above all of the control, the trigger of a sponsored product included. */
const layer = { ...StyleSheet.absoluteFill, zIndex: 2 };
