import { Button, Icon } from '@zq-bc/design-system';
import { View } from 'react-native';
import type { CartProduct } from '~/app/cart/shared';
import { RadioFieldImage } from '~/app/components/radio-field';
import { Shimmer } from '~/app/components/shimmer';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';
import type { PickUpStore } from '../PickUpStore';
import { BuyAndPickUpStoreWarningPartialStock } from './BuyAndPickUpStoreWarningPartialStock';
import { StoreCardInfo } from './StoreCardInfo';

interface BuyAndPickUpStoreCardProps {
  store: PickUpStore;
  selected?: boolean;
  disabled?: boolean;
  /** Products that the store is short of */
  partialProducts?: readonly CartProduct[];
  /** Stores that are short of something can be chosen too. */
  showPharmacyPartial?: boolean;
  useEllipsis?: boolean;
  /** A location mark in place of the radio */
  isMark?: boolean;
  /** Shows a button that leads to another store. */
  onNavigate?: () => void;
}

/** A store where the order can be picked up. */
export function BuyAndPickUpStoreCard({ store, partialProducts = [], ...props }: BuyAndPickUpStoreCardProps) {
  const { selected, disabled, showPharmacyPartial, useEllipsis, isMark, onNavigate } = props;
  const { change } = Localized.strings.buyAndPickUp;
  const isShort = !store.hasCompleteStock && partialProducts.length > 0;
  return (
    <Card>
      <Row>
        {isMark ? (
          <Icon symbol="zqicon-location-filled" colorName="colorBrand500" size="large" />
        ) : (
          <RadioFieldImage selected={selected} disabled={disabled} style={{ marginRight: 0 }} />
        )}
        <StoreCardInfo store={store} useEllipsis={useEllipsis} />
        {onNavigate && <Button styleType="ghost" size="small" label={change} onPress={onNavigate} />}
      </Row>
      {showPharmacyPartial && !store.isStoreNotSelectable && isShort && (
        <BuyAndPickUpStoreWarningPartialStock store={store} partialProducts={partialProducts} />
      )}
    </Card>
  );
}

/** Stands for a card while the stores are looked for. */
export const StoreCardShimmer = () => (
  <Card testID="store-shimmer">
    <Shimmer style={{ gap: 12 }}>
      <Shimmer.Text width="50%" />
      <Shimmer.Text width="35%" />
      <Shimmer.Text width="80%" />
      <Shimmer.Text width="60%" />
    </Shimmer>
  </Card>
);

const Card = styled(View)({ minHeight: 120, justifyContent: 'center', padding: 16 });
const Row = styled(View)({ flexDirection: 'row', alignItems: 'center', columnGap: 12 });
