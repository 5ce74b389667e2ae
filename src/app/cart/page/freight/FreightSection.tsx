import { View } from 'react-native';
import { CartPrimeTagLabel } from '~/app/components/freight-tags';
import { InfoMessageCard } from '~/app/components/info-message-card';
import { LSeparator, VSeparator } from '~/app/components/layout';
import { LinkButton } from '~/app/components/link-button';
import { Shimmer } from '~/app/components/shimmer';
import { FreightLabel } from '~/app/components/typography';
import type { ShippingOption } from '~/app/core/cart';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import { FreightTitle } from './FreightTitle';
import { type FreightConditions, FreightRow, ShippingRow } from './ShippingRow';

const TITLE_HEIGHT = 38;
const PICK_UP_HEIGHT = 66;

interface FreightSectionProps extends FreightConditions {
  seller: { name: string; shippings?: readonly ShippingOption[] };
  /** False while the stores only hand the seller's products out. */
  isDelivered: boolean;
  /** The seller's products can be picked up in a store. Missing while that isn't known. */
  buyAndPickup: boolean | undefined;
  hasSubscriptionsItems: boolean;
  /** Subscriptions can be picked up in a store, too. */
  subscriptionBuyAndPickupToggle: boolean;
  /** Asks once more for the quotes that could not be had. */
  onRetry?: () => void;
}

function PickUp({
  seller,
  hasSubscriptionsItems,
}: Pick<FreightSectionProps, 'seller' | 'hasSubscriptionsItems'>) {
  const { freeText, newText, subscription } = Localized.strings.components.cardFreight.buyAndPickUp;
  return (
    <>
      <FreightTitle type="buy-and-pickup" seller={seller.name} iconSize="xxsmall" />
      <FreightLabel>
        <FreightLabel strong>{freeText}</FreightLabel> {newText}
      </FreightLabel>
      {hasSubscriptionsItems && (
        <FreightRow accessible accessibilityLabel={subscription.accessibility.withdrawFreeAccessibility}>
          <FreightLabel>
            <FreightLabel strong>{subscription.prefix}</FreightLabel> {subscription.sufix}
          </FreightLabel>
        </FreightRow>
      )}
      <VSeparator small />
    </>
  );
}

/** Stands where pick-up most likely will be, so that the options below it don't move. */
const PickUpShimmer = () => (
  <Shimmer style={{ height: PICK_UP_HEIGHT, justifyContent: 'center', gap: 12 }}>
    <Shimmer.Text width="50%" />
    <Shimmer.Text width="80%" />
  </Shimmer>
);

/** Stands where the delivery options of a first quote will be. */
const OptionsShimmer = ({ count }: { count: number }) => (
  <Shimmer>
    <FreightRow style={{ height: TITLE_HEIGHT }}>
      <Shimmer.Text width="60%" />
    </FreightRow>
    {Array.from({ length: count }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the rows are all alike
      <FreightRow key={index}>
        <Shimmer.Text width="50%" />
        <Shimmer.Text width={64} />
      </FreightRow>
    ))}
  </Shimmer>
);

/** Why there is no way of delivery. */
function NoOptions({ seller, onRetry }: Pick<FreightSectionProps, 'seller' | 'onRetry'>) {
  const { accessAvailability, components } = Localized.strings;
  const { textDefault } = components.cardFreight.shipping;
  const { failed, tryAgain } = components.delivery.freight;
  if (onRetry) {
    return (
      <>
        <FreightLabel>{failed}</FreightLabel>
        <LinkButton text={tryAgain} onTap={onRetry} />
      </>
    );
  }
  return (
    <FreightRow>
      <FreightLabel>
        {seller.shippings ? accessAvailability.unavailableForDelivery : textDefault}
      </FreightLabel>
    </FreightRow>
  );
}

/** For members of the delivery club, whose freight no benefit card has to pay. */
export const FreightSectionPrime = (props: Omit<FreightSectionProps, 'showFreeShipping'>) => (
  <FreightSection {...props} showFreeShipping={false} />
);

/** How a seller's products can reach the customer, and at what price. */
export function FreightSection(props: FreightSectionProps) {
  const { seller, isDelivered, buyAndPickup, hasSubscriptionsItems, onRetry, ...conditions } = props;
  const { shippings = [] } = seller;
  const hasOptions = shippings.length > 0;
  const canPickUp = props.subscriptionBuyAndPickupToggle || !hasSubscriptionsItems;
  if (!canPickUp && !hasOptions) return <LSeparator />;
  return (
    <Ground>
      <LSeparator />
      <Card>
        {buyAndPickup && canPickUp && <PickUp {...{ seller, hasSubscriptionsItems }} />}
        {buyAndPickup === undefined && canPickUp && <PickUpShimmer />}
        {hasOptions && <FreightTitle type="delivery" seller={seller.name} iconSize="xxsmall" />}
        {hasOptions && conditions.isPrime && <CartPrimeTagLabel />}
        {!hasOptions && conditions.isLoading && <OptionsShimmer count={buyAndPickup === false ? 1 : 3} />}
        {!isDelivered && (
          <InfoMessageCard text={Localized.strings.components.cardFreight.shipping.onlyInStore} />
        )}
        {isDelivered && !hasOptions && !conditions.isLoading && (onRetry || buyAndPickup === false) && (
          <NoOptions {...{ seller, onRetry }} />
        )}
        {shippings.map(option => (
          <ShippingRow key={option.id} option={option} {...conditions} />
        ))}
      </Card>
    </Ground>
  );
}

const Ground = styled(View)(({ color, spacing }) => ({
  marginTop: -spacing.xSmall,
  backgroundColor: color.white,
}));

const Card = styled(View)(({ border, color, spacing }) => ({
  margin: spacing.gutter,
  paddingHorizontal: spacing.gutter,
  paddingVertical: spacing.small,
  borderWidth: 1,
  borderColor: color.accessory3,
  borderRadius: border.radius,
}));
