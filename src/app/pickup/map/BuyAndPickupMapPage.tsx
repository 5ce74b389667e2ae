import { useColumn } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Root } from '~/app/components/layout';
import type { PageProps } from '~/app/core/page';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import type { Position } from '~/app/stores';
import { CardMap } from '~/app/stores/shared';
import type { PickUpStore } from '../PickUpStore';
import { BuyAndPickupNotification } from './BuyAndPickupNotification';
import { MapCard, NewMapCard } from './mapCards';

export interface PickUpMapParams {
  /** In the order of their cards */
  stores: readonly PickUpStore[];
  /** The card shown first */
  index?: number;
  userLocation?: Position | null;
  /** A store can be chosen here. */
  goToCheckout?: boolean;
  /** Tells what the stores are short of. */
  fromNewBuyAndPickup?: boolean;
  onSelectStoreHandler?: (store: PickUpStore, origin: 'MapPage') => void;
}

/** How much of its neighbours stands beside the card in the middle */
const PREVIEW_CARD_WIDTH = 17;

/** What the store on show is short of */
function StockNotice({ store }: { store?: PickUpStore }) {
  const isNotSelectable = store?.isStoreNotSelectable ?? false;
  const missing = store?.listIdItemsWithoutStock?.length ?? 0;
  const { mapWarning } = Localized.strings.buyAndPickUp.unavailableProducts;
  return (
    <BuyAndPickupNotification
      show={store !== undefined && !store.hasCompleteStock}
      text={mapWarning(isNotSelectable, missing)}
      isStoreSelectable={!isNotSelectable}
    />
  );
}

function PickUpMap({ stores, index, userLocation, goToCheckout, ...params }: PickUpMapParams) {
  const { fromNewBuyAndPickup, onSelectStoreHandler } = params;
  const { width } = useColumn();
  const { spacing } = useTheme();
  const { chooseStore, chooseThis } = Localized.strings.components.delivery.store;
  const separator = spacing.small;
  const sideInset = fromNewBuyAndPickup ? separator + PREVIEW_CARD_WIDTH : spacing.xxLarge;
  const itemWidth = width - 2 * sideInset;
  const step = fromNewBuyAndPickup ? itemWidth + separator : itemWidth;
  const action = {
    customActionLabel: goToCheckout ? (fromNewBuyAndPickup ? chooseStore : chooseThis) : undefined,
    onTapCustomAction: (store: PickUpStore) => onSelectStoreHandler?.(store, 'MapPage'),
  };
  return (
    <CardMap
      stores={stores}
      cardIndex={index}
      userLocation={userLocation}
      fromNewBuyAndPickup={fromNewBuyAndPickup}
      step={step}
      sideInset={sideInset}
      renderCard={store =>
        fromNewBuyAndPickup ? (
          <View style={{ marginRight: separator }}>
            <NewMapCard store={store} cardWidth={itemWidth} {...action} />
          </View>
        ) : (
          <MapCard store={store} cardWidth={itemWidth} location={userLocation} {...action} />
        )
      }
    >
      {map => fromNewBuyAndPickup && <StockNotice store={stores[map.index]} />}
    </CardMap>
  );
}

/** Stores for pick-up on a map, each with its card: those that were found, or the one where an order waits. */
export function BuyAndPickupMapPage({ route: { params } }: PageProps<'BuyAndPickupMapPage'>) {
  return <Root>{params && <PickUpMap {...params} />}</Root>;
}
