import { type ReactNode, useEffect, useState } from 'react';
import { AccessAvailabilityProvider, ShippingProvider } from '~/app/cart/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { DividerGray, HBox, HSeparator, VBox, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H3, H4 } from '~/app/components/typography';
import { GlobalAddressProvider } from '~/app/core/address';
import { formatNewAddress } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import type { ProductDetail } from '../ProductDetail';
import { DeliverySection } from './DeliverySection';
import { PickUpSection } from './PickUpSection';
import { ShippingConsult } from './ShippingConsult';
import { shippingEvents } from './shippingEvents';

/** Taps on plus and minus in quick succession are one question. */
const QUIET_TIME = 500;

interface ProductShippingOptionsProps {
  product: ProductDetail;
  quantity: number;
  /** The page is in front. */
  isVisible: boolean;
  /** The customer is somewhere else than the page thought. */
  onNewZipCode: () => void;
}

const Section = ({ icon, title, children }: { icon: string; title: string; children: ReactNode }) => (
  <>
    <HBox vAlign="center">
      <AssetImage value={icon} size="xsmall" type="secondary" />
      <HSeparator small />
      <H4 noMarginTop noGutter>
        {title}
      </H4>
    </HBox>
    <VSeparator small />
    {children}
  </>
);

const LoadingOptions = () => (
  <Shimmer style={{ gap: 8 }}>
    <Shimmer.Text width="70%" />
    <Shimmer.Text width="50%" />
    <Shimmer.Text width="30%" />
    <VSeparator small />
    <Shimmer.Box height={208} />
    <VSeparator small />
    <Shimmer.Box height={208} />
  </Shimmer>
);

/** What it costs and how long it takes to get the product home, and where it can be picked up. */
export function ProductShippingOptions({
  product,
  quantity,
  isVisible,
  ...props
}: ProductShippingOptionsProps) {
  const [consult] = useState(() => new ShippingConsult(product, props.onNewZipCode));
  const shipping = useContainer(ShippingProvider, state => state);
  const outcome = useContainer(consult, state => state.outcome);
  const selectedZipCode = useContainer(GlobalAddressProvider, state => state.selectedAddress?.zipCode);
  const regionZipCode = useContainer(AccessAvailabilityProvider, state => state.zipcode);
  const { canSubmit, address } = shipping;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new code or selection is a new question too
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => void consult.update(quantity), quantity > 1 ? QUIET_TIME : 0);
    return () => clearTimeout(timer);
  }, [consult, isVisible, quantity, canSubmit, selectedZipCode, regionZipCode]);

  const texts = Localized.strings.zipcodeCheck;
  const isConsulted = outcome !== 'unasked' && address !== null;
  const isLoading = outcome === 'asking' || !consult.isOwn();
  const openZipCodeCheck = () => {
    if (isConsulted) shippingEvents.changed();
    Navigation.showModal('ZipCodeCheckModal');
  };
  const retry = () => {
    shippingEvents.consulted();
    void consult.retry(quantity);
  };

  return (
    <VBox bgColor>
      <VSeparator />
      <HBox vAlign="center">
        <HBox.Item>
          <H3 noMarginTop noGutter>
            {isConsulted ? texts.titleConsulted : texts.title}
          </H3>
        </HBox.Item>
        <LinkButton
          disableUnderline
          text={isConsulted ? texts.change : texts.consult}
          disabled={outcome === 'asking'}
          onTap={openZipCodeCheck}
        />
      </HBox>
      {outcome !== 'unasked' && isLoading && <LoadingOptions />}
      {outcome === 'failed' && !isLoading && (
        <>
          <VSeparator small />
          <InfoMessageCard text={texts.failed} />
          <VSeparator small />
          <Button.Secondary expanded text={Localized.strings.placeholder.error.button} onTap={retry} />
        </>
      )}
      {outcome === 'answered' && !isLoading && (
        <>
          <Body numberOfLines={3}>{formatNewAddress(address)}</Body>
          <VSeparator />
          {!shipping.disabledShipping && (
            <Section icon="icon.custom.delivery_truck" title={texts.buyDelivery}>
              <DeliverySection product={product} quotes={shipping.listShipping} />
            </Section>
          )}
          {!shipping.disabledShipping && !shipping.disabledStore && (
            <>
              <VSeparator small />
              <DividerGray />
              <VSeparator />
            </>
          )}
          {!shipping.disabledStore && (
            <Section icon="icon.custom.seller" title={texts.buyAndPickUp}>
              <PickUpSection product={product} stores={shipping.listStores} />
            </Section>
          )}
        </>
      )}
      <VSeparator />
    </VBox>
  );
}
