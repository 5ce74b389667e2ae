import { View } from 'react-native';
import { Button } from '~/app/components/button';
import { DividerGray } from '~/app/components/layout';
import { styled } from '~/app/core/theme';
import type { Position } from '~/app/stores';
import { StoreComponent } from '~/app/stores/shared';
import { StoreCardInfo } from '../card/StoreCardInfo';
import type { PickUpStore } from '../PickUpStore';

interface MapCardProps {
  store: PickUpStore;
  cardWidth: number;
  /** Shows the button that chooses the store. */
  customActionLabel?: string;
  onTapCustomAction: (store: PickUpStore) => void;
}

function ChooseButton({ store, customActionLabel, onTapCustomAction }: MapCardProps) {
  if (!customActionLabel) return null;
  return (
    <>
      <DividerGray />
      <Button.BuyAndPickup
        small
        expanded
        text={customActionLabel}
        disabled={store.isStoreNotSelectable}
        onTap={() => onTapCustomAction(store)}
      />
    </>
  );
}

/** A store that was found for the order. */
export const NewMapCard = (props: MapCardProps) => (
  <Card cardWidth={props.cardWidth}>
    <StoreCardInfo store={props.store} useEllipsis />
    <ChooseButton {...props} />
  </Card>
);

/** The store where an order waits. */
export const MapCard = ({ location, ...props }: MapCardProps & { location?: Position | null }) => {
  const { street, number } = props.store.address;
  return (
    <Card cardWidth={props.cardWidth}>
      <StoreComponent
        store={props.store}
        address={`${street}, ${number}`}
        userLocation={location}
        showStoreActions
      />
      <ChooseButton {...props} />
    </Card>
  );
};

const Card = styled(View)<{ cardWidth: number }>(({ color, spacing }, { cardWidth }) => ({
  width: cardWidth,
  gap: spacing.small,
  marginBottom: spacing.small,
  padding: spacing.large,
  borderRadius: 10,
  backgroundColor: color.white,
}));
