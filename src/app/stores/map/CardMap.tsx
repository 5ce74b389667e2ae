import { toMapPosition } from '@zq-bc/ports';
import { type ReactElement, type ReactNode, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { View } from 'react-native';
import { Localized } from '~/app/core/texts';
import { useTheme } from '~/app/core/theme';
import { type MapRegion, MapView } from '~/platform/map';
import type { Position } from '../Store';
import type { PlacedStore } from './positions';
import { StoreCardListView } from './StoreCardListView';
import { StoreMarker } from './StoreMarker';
import { useMapCards } from './useMapCards';

interface CardMapProps<Store> {
  stores: readonly Store[];
  /** The card chosen at first, and again when the stores change */
  cardIndex?: number;
  userLocation?: Position | null;
  /** Draws a card. `choose` brings it to the middle, together with its pin. */
  renderCard: (store: Store, card: { isChosen: boolean; choose: () => void }) => ReactElement;
  /** From one card to the next */
  step: number;
  /** Left of the first card and right of the last, so that the chosen one stands in the middle */
  sideInset: number;
  footer?: ReactElement;
  /** The pins also tell whether a store has all products. */
  fromNewBuyAndPickup?: boolean;
  /** The camera and the cards rest meanwhile. */
  isPaused?: boolean;
  onRegionChange?: (region: MapRegion) => void;
  /** The map is about to move its camera by itself. */
  onAutoMove?: () => void;
  /** What floats over the map. The cards' height is 0 until they are laid out. */
  children?: (map: {
    listHeight: number;
    index: number;
    moveToRegion: (region: MapRegion) => void;
  }) => ReactNode;
}

/** Stores as pins on a map and as cards along its lower edge, of which one is chosen in both. */
export function CardMap<Store extends PlacedStore>(props: CardMapProps<Store>) {
  const { stores, cardIndex = 0, userLocation, renderCard, step, sideInset, isPaused = false } = props;
  const { fromNewBuyAndPickup, onRegionChange, onAutoMove, children } = props;
  const map = useMapCards({ stores, cardIndex, step, isPaused, onAutoMove });
  const [isMapReady, setMapReady] = useState(false);
  const [listHeight, setListHeight] = useState(0);
  // Of the highest card so far, so that what floats over the map doesn't go up and down with each swipe.
  const keepHeight = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setListHeight(height => Math.max(height, layout.height));
  const { color } = useTheme();
  return (
    <View style={{ flex: 1, backgroundColor: color.store.lightGray }}>
      <MapView
        ref={map.camera}
        style={{ position: 'absolute', inset: 0 }}
        accessibilityLabel={Localized.strings.stores.map.title}
        userPosition={toMapPosition(userLocation)}
        userPositionTitle={Localized.strings.storesList.map.myLocation}
        onLayout={() => setMapReady(true)}
        onReady={map.handleReady}
        onRegionChange={onRegionChange}
      >
        {isMapReady &&
          stores.map((store, index) => {
            const coordinate = toMapPosition(store.location);
            return (
              coordinate && (
                <StoreMarker
                  key={store.id}
                  coordinate={coordinate}
                  label={store.name ?? undefined}
                  selected={index === map.index}
                  hasCompleteStock={store.hasCompleteStock}
                  fromNewBuyAndPickup={fromNewBuyAndPickup}
                  onPress={() => map.choose(index)}
                />
              )
            );
          })}
      </MapView>
      {children?.({ listHeight, index: map.index, moveToRegion: map.moveToRegion })}
      <StoreCardListView
        ref={map.cards}
        testID="store-cards"
        data={stores}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) =>
          renderCard(item, { isChosen: index === map.index, choose: () => map.choose(index, true) })
        }
        getItemLayout={(_, index) => ({ length: step, offset: sideInset + step * index, index })}
        extraData={map.index}
        snapToInterval={step}
        contentContainerStyle={{ paddingHorizontal: sideInset }}
        ListFooterComponent={props.footer}
        onLayout={keepHeight}
        onSettle={map.handleCardScroll}
      />
    </View>
  );
}
