import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { ShippingProvider } from '~/app/cart/shared';
import { AssetImage } from '~/app/components/asset-image';
import { Button } from '~/app/components/button';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { DividerGray, HBox, HSeparator, VBox, VSeparator } from '~/app/components/layout';
import { Spared } from '~/app/components/lazy-section';
import { LinkButton } from '~/app/components/link-button';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H3, H4 } from '~/app/components/typography';
import { PrimeProvider } from '~/app/core/address';
import { formatNewAddress } from '~/app/core/format';
import { Navigation } from '~/app/core/navigation';
import { PlaceProvider, PriceProvider } from '~/app/core/region';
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
}

const Section = ({ icon, title, children }: { icon: string; title: string; children: ReactNode }) => (
  <>
    <Spared>
      <HBox vAlign="center">
        <AssetImage value={icon} size="xsmall" type="secondary" />
        <HSeparator small />
        <H4 noMarginTop noGutter>
          {title}
        </H4>
      </HBox>
      <VSeparator small />
    </Spared>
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
export function ProductShippingOptions({ product, quantity, isVisible }: ProductShippingOptionsProps) {
  const [consult] = useState(() => new ShippingConsult());
  const shipping = useContainer(ShippingProvider, state => state);
  const isOwn = useContainer(ShippingProvider, () => consult.isOwn(product, quantity));
  const { outcome, question: asked } = useContainer(consult, state => state);
  const readQuestion = () => consult.getQuestion(product, quantity);
  useContainer(PlaceProvider, readQuestion);
  useContainer(PrimeProvider, readQuestion);
  const question = useContainer(PriceProvider, readQuestion);

  const ask = useEffectEvent(() => void consult.update(product, quantity));
  useEffect(() => {
    if (!isVisible || !question) return;
    const timer = setTimeout(ask, quantity > 1 ? QUIET_TIME : 0);
    return () => clearTimeout(timer);
  }, [isVisible, question, quantity]);

  const texts = Localized.strings.zipcodeCheck;
  const { address } = shipping;
  const isConsulted = question !== undefined && address !== null;
  const isLoading = question !== undefined && (outcome === 'asking' || asked !== question || !isOwn);
  const openZipCodeCheck = () => {
    if (isConsulted) shippingEvents.changed();
    Navigation.showModal('ZipCodeCheckModal');
  };
  const retry = () => {
    shippingEvents.consulted();
    void consult.retry(product, quantity);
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
          disabled={isLoading}
          onTap={openZipCodeCheck}
        />
      </HBox>
      {isLoading && <LoadingOptions />}
      {question && outcome === 'failed' && !isLoading && (
        <>
          <VSeparator small />
          <InfoMessageCard text={texts.failed} />
          <VSeparator small />
          <Button.Secondary expanded text={Localized.strings.placeholder.error.button} onTap={retry} />
        </>
      )}
      {question && outcome === 'answered' && !isLoading && (
        <>
          <Body>{formatNewAddress(address)}</Body>
          <VSeparator />
          {!shipping.disabledShipping && (
            <Spared>
              <Section icon="icon.custom.delivery_truck" title={texts.buyDelivery}>
                <DeliverySection product={product} quotes={shipping.listShipping} />
              </Section>
            </Spared>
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
