import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { BenviraProvider } from '~/app/benefits';
import { isShippingValid } from '~/app/cart/shared';
import { AssetImage } from '~/app/components/asset-image';
import { BottomSheet } from '~/app/components/bottom-sheet';
import { Form } from '~/app/components/form';
import { VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { LoadingState } from '~/app/components/loading-state';
import { Shimmer } from '~/app/components/shimmer';
import { Body, H3 } from '~/app/components/typography';
import { PrimeProvider, sellerIsZQ } from '~/app/core/address';
import { CartProvider, type ShippingOption } from '~/app/core/cart';
import { addTestId } from '~/app/core/format';
import { Navigation, useClosePage } from '~/app/core/navigation';
import type { PageProps } from '~/app/core/page';
import { useContainer } from '~/app/core/StateContainer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { chooseShipping, findAgain, findShipping, isRefused } from './deliveryChoice';
import { deliveryEvents } from './deliveryEvents';
import { RadioItemPrime } from './RadioItemPrime';
import { type Quoted, useShippingQuotes } from './useShippingQuotes';

export interface ReceiveAtHomeParams extends Quoted {
  sellerId: string;
  /** The benefit card may pay the freight; read from the card where it is left out. */
  canShowFreeShipping?: boolean;
  /** Stands in the title. */
  addressName?: string | null;
  /** Hears which quote was chosen. */
  onChangeShipping?: (option: ShippingOption) => void;
}

interface QuotesProps extends ReceiveAtHomeParams {
  sheet: string;
}

function take(option: ShippingOption, { sheet, onChangeShipping }: QuotesProps): void {
  chooseShipping(option);
  onChangeShipping?.(option);
  deliveryEvents.quoteChosen(option);
  Navigation.close(sheet);
}

/** The club's members pay no freight. */
export const BottomSheetPrimeLabel = () => (
  <Banner>
    <AssetImage value="icon.custom.prime.diamond" size="xsmall" />
    <View style={{ flex: 1 }}>
      <H3>{Localized.strings.components.prime.shipping_title}</H3>
      <Body>{Localized.strings.components.prime.shipping_description}</Body>
    </View>
  </Banner>
);

function Quotes(props: QuotesProps) {
  const { sellerId } = props;
  const { quotes, loading, error, retry } = useShippingQuotes(sellerId, props);
  const isPrime = useContainer(PrimeProvider, state => state.isPrime);
  const chosen = useContainer(CartProvider, state => findShipping(state, sellerId));
  const isPaidByCard = useContainer(BenviraProvider, state => state.canShowFreeShipping);
  const { canShowFreeShipping = isPaidByCard } = props;
  const { failed, tryAgain } = Localized.strings.components.delivery.freight;
  /** The quote that a basket was made lighter for; it is taken when it comes again for the new basket. */
  const [wanted, setWanted] = useState<ShippingOption>();
  const isReported = useRef(false);
  const takeWanted = useEffectEvent((option: ShippingOption) => take(option, props));
  useEffect(() => {
    if (!quotes?.length) return;
    if (!isReported.current) {
      isReported.current = true;
      deliveryEvents.quotesShown(quotes);
    }
    const option = wanted && findAgain(quotes, wanted);
    if (option && !isRefused(option)) takeWanted(option);
  }, [quotes, wanted]);

  function choose(option: ShippingOption) {
    if (!isRefused(option)) {
      take(option, props);
      return;
    }
    const { fastDeliveryDisabled } = option;
    Navigation.showOverlay('WarningWeightBottomSheet', {
      allowed: fastDeliveryDisabled?.productsAllowedQuantity ?? [],
      callback: () => setWanted(option),
    });
  }

  const isFree = quotes?.every(quote => sellerIsZQ(quote.sellerId) && quote.price.value === 0);
  const { deliveryButton } = Localized.strings.automationTestId.checkoutPage.shippings;
  return (
    <LoadingState loading={loading} error={error || !quotes} data={!loading && quotes?.length !== 0}>
      <LoadingState.Shimmer>
        {/* As high as the usual three, which come where they can be tapped. */}
        <View accessibilityLabel={Localized.strings.general.loading}>
          {[1, 2, 3].map(row => (
            <Row key={row}>
              <Shimmer.Text width="60%" />
            </Row>
          ))}
        </View>
      </LoadingState.Shimmer>
      <LoadingState.ErrorPlaceholder>
        <Message>
          <Body>{failed}</Body>
          <LinkButton text={tryAgain} onTap={retry} />
        </Message>
      </LoadingState.ErrorPlaceholder>
      <LoadingState.EmptyState>
        <Message>
          <H3>{Localized.strings.checkout.shipping.none}</H3>
        </Message>
      </LoadingState.EmptyState>
      {isPrime && isFree && <BottomSheetPrimeLabel />}
      <Form.Field name="shipping" value={chosen && quotes && findAgain(quotes, chosen)?.id}>
        {quotes?.map(quote => (
          <RadioItemPrime
            key={quote.id}
            sellerId={quote.sellerId}
            quote={quote}
            id={quote.id}
            label={quote.title}
            description={quote.deadlineText}
            value={quote.price.label}
            showFreeShipping={canShowFreeShipping && isShippingValid(quote)}
            onValueChange={() => choose(quote)}
            {...addTestId(deliveryButton(quote.type.toLowerCase()))}
          />
        ))}
      </Form.Field>
    </LoadingState>
  );
}

function Sheet({ params, routeKey }: { params: ReceiveAtHomeParams; routeKey: string }) {
  const close = useClosePage();
  const { title } = Localized.strings.checkout.shipping.bottomSheet;
  const { addressName } = params;
  return (
    <BottomSheet title={addressName ? `${title}: ${addressName}` : title} onClose={close}>
      <Quotes {...params} sheet={routeKey} />
      <VSeparator />
    </BottomSheet>
  );
}

/** Offers the ways in which a seller's products can be brought to the address. */
export function ReceiveAtHomeBottomSheet({ route: { params, key } }: PageProps<'ReceiveAtHomeBottomSheet'>) {
  return params ? <Sheet params={params} routeKey={key} /> : null;
}

const Message = styled(View)({ padding: 16, minHeight: 88 });
const Row = styled(View)({ height: 64, justifyContent: 'center', paddingHorizontal: 16 });
const Banner = styled(View)(({ color }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  columnGap: 12,
  margin: 16,
  padding: 12,
  borderRadius: 8,
  backgroundColor: color.prime.background,
}));
