import { Button, useNotedStage } from '@zq-bc/design-system';
import { type ReactNode, useState } from 'react';
import { Platform, useWindowDimensions } from 'react-native';
import { ProductProvider } from '~/app/catalogue/shared';
import { Inert } from '~/app/components/inert';
import { VBox, VSeparator } from '~/app/components/layout';
import { Triggerable } from '~/app/components/native-ad';
import { Stepper } from '~/app/components/stepper';
import { Container } from '~/app/core/container';
import { Localized } from '~/app/core/texts';
import { needsPurchaseSteps } from '~/app/prescription';
import { AccessAvailabilityProvider } from '../region';
import { addToCartEvents } from './addToCartEvents';
import type { AddCartCompleteProps } from './addToCartTypes';
import { useHandedFocus } from './useHandedFocus';

/** Taps in quick succession are one change. */
const QUIET_TIME = 500;

interface AddCartProps extends AddCartCompleteProps {
  qty?: number;
  loading: boolean;
  shouldAllowQtyChange: (value: number) => Promise<boolean>;
  onAddControlledMed?: () => void;
  /** Lies over the control. */
  children?: ReactNode;
}

function describeProduct({ product }: AddCartProps) {
  const { sku, skuString, nrp, pbm } = product;
  const region = Container.get(AccessAvailabilityProvider);
  return {
    sku,
    skuString,
    nrp,
    idPbm: pbm?.idPbm,
    programName: pbm?.name,
    isPbmApplied: pbm?.isApplied,
    accessAvailability: region.state.accessAvailabilityEnabled && region.isProductAvailable(product),
  };
}

const isBrowser = Platform.OS === 'web';

interface AdTriggerProps {
  isSponsored?: boolean;
  accessibilityLabel: string;
  accessibilityHint: string;
  onPress: () => void;
  children: ReactNode;
}

/** The button of a sponsored product tells the ad server of its presses. */
function AdTrigger({ isSponsored, children, ...trigger }: AdTriggerProps) {
  if (!isSponsored) return children;
  return (
    <>
      <Inert style={{ alignSelf: 'stretch' }}>{children}</Inert>
      <Triggerable {...trigger} />
    </>
  );
}

/** A button for a product that isn't in the cart yet; a stepper for one that is. */
export function AddCart(props: AddCartProps) {
  const { product, qty = 0, loading, title, position = 'center', noGutter } = props;
  const { sku, skuString, clickUrl, trackingUrl } = product;
  const { fontScale } = useWindowDimensions();
  // Many of these stand on a page.
  const spoken = {
    accessibilityLabel: Localized.strings.automationTestId.buyButton,
    accessibilityHint: product.name,
  };
  const width =
    props.showStepper && props.stepperWidth ? props.stepperWidth * Math.max(fontScale, 1) : '100%';
  /** What the customer is tapping towards. The cart's own quantity shows again as soon as the change has ended. */
  const [chosen, setChosen] = useState<number>();
  const { stepper, place, notePress } = useHandedFocus(Boolean(props.showStepper), loading);
  useNotedStage(props.showStepper);

  const settle = async (value: number, change: unknown) => {
    try {
      await change;
    } finally {
      setChosen(current => (current === value ? undefined : current));
    }
  };

  const handleAddToCart = () => {
    notePress();
    if (trackingUrl) void Container.get(ProductProvider).handleTrackingUrl(trackingUrl);
    if (needsPurchaseSteps(product)) return props.onAddControlledMed?.();
    addToCartEvents.logQuantityChanges(props, 0, 1);
    const { deviceId } = props;
    return props.onAddToCart?.([{ ...describeProduct(props), qty: 1, deviceId, clickUrl }]);
  };

  const handleQtyChange = (value: number) => {
    if (value === qty) return;
    addToCartEvents.logQuantityChanges(props, qty, value);
    if (value <= 0) {
      notePress();
      return props.onRemoveFromCart?.([{ sku, skuString, qty: 0 }]);
    }
    const update = [{ ...describeProduct(props), qty: value }];
    return props.onUpdateToCart?.({ previousQty: qty, currentQty: value, update });
  };

  const change = (value: number) => void settle(value, qty > 0 ? handleQtyChange(value) : handleAddToCart());

  return (
    <VBox
      ref={place}
      collapsable={false}
      noGutter
      vAlign={position}
      hAlign={position}
      {...(isBrowser && { role: 'group', 'aria-label': product.name })}
      style={{ width, maxWidth: '100%', alignSelf: position }}
    >
      {!noGutter && <VSeparator small />}
      {props.showStepper ? (
        <Stepper
          ref={stepper}
          ctrlThroughProps
          initialValue={chosen ?? qty}
          debounceTime={QUIET_TIME}
          productName={product.name}
          loading={loading}
          max={product.maxQty}
          maxPdp={props.maxPdp}
          minPdp={props.minPdp}
          shouldAllowValueChange={props.shouldAllowQtyChange}
          // Nothing is sent for a quantity that the owner holds, so a button beside the stepper may rely on it.
          onChangeDebounce={props.qtyCart === undefined ? setChosen : handleQtyChange}
          onValueChange={props.qtyCart === undefined ? change : undefined}
        />
      ) : (
        <AdTrigger isSponsored={props.isSponsored} {...spoken} onPress={handleAddToCart}>
          <Button
            fullWidth
            size="medium"
            styleType={props.isBlackFriday ? 'black' : 'conversion'}
            label={title || Localized.strings.productDetail.addToCart}
            {...spoken}
            loading={loading}
            onPress={handleAddToCart}
          />
        </AdTrigger>
      )}
      {!noGutter && <VSeparator small />}
      {props.children}
    </VBox>
  );
}
