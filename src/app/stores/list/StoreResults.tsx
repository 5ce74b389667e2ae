/*
 * Shows the same stores either as a list or on a map, with placeholders for a failure and for an
 * empty result. StoreListStore supplies the data and the actions, while useListMapSwitch decides
 * which view is drawn and drives the fade between them. Paging, retrying and searching an area go
 * straight to the store's methods, and the new state comes back through useContainer.
 */
import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { OverlayLoading } from '~/app/components/loading';
import { LoadingState } from '~/app/components/loading-state';
import { Placeholder } from '~/app/components/placeholder';
import { Navigation } from '~/app/core/navigation';
import { useRetryOnReturn } from '~/app/core/query';
import { useContainer } from '~/app/core/StateContainer';
import { FloatImageButton } from '../components/FloatImageButton';
import { StoresMap } from '../map/StoresMap';
import type { Store } from '../Store';
import { ListStores } from './ListStores';
import type { StoreListStore } from './StoreListStore';
import { useListMapSwitch } from './useListMapSwitch';

interface StoreResultsProps {
  list: StoreListStore;
  /** What stands below the stores */
  children?: ReactNode;
}

/** The stores that were found, as a list or on a map. */
export function StoreResults({ list, children }: StoreResultsProps) {
  const state = useContainer(list, all => all);
  const { stores, hasNextPage, hasFailed, userLocation, isSearching } = state;
  // The hook gets retry only when a failure has left nothing to show, and false otherwise. If page
  // 2 fails after 20 stores, those stay on screen and ListStores learns of it through hasFailed;
  // retry would begin again at page 0.
  useRetryOnReturn(hasFailed && stores.length === 0 && list.retry);
  const { showMap, isAnimating, transition, transitionButtonPosY, toggleListMap } = useListMapSwitch();
  // Passes on the customer's own location, even when the stores were searched around a place
  // chosen on the map.
  const onDetail = (store: Store) => Navigation.push('StoreDetailPage', { store, userLocation });
  // Both views take these, so either can replace the other at a toggle without losing stores or
  // handlers.
  const shared = { stores, onDetail, userLocation, toggleListMap, inTransition: isAnimating };

  // Content and floating button fade in opposite directions on one value: at 0.25 the view has an
  // opacity of 0.25 and the button 0.75. The overlay follows isSearching, which stays false while
  // a further page loads, so paging doesn't cover the list.
  return (
    <View style={{ flex: 1 }}>
      <LoadingState loading={isSearching} error={hasFailed && stores.length === 0} data={stores.length > 0}>
        <LoadingState.ErrorPlaceholder>
          <Placeholder type={Placeholder.Type.Generic} onTap={list.retry} />
        </LoadingState.ErrorPlaceholder>
        <LoadingState.EmptyState>
          <Placeholder type={Placeholder.Type.EmptyStore} onTap={() => list.handleSubmit('')} />
        </LoadingState.EmptyState>
        <Animated.View style={{ flex: 1, opacity: transition }}>
          {showMap ? (
            <StoresMap
              {...shared}
              refreshStores={list.refreshStores}
              hasLocationPermission={state.hasLocationPermission}
              loading={isSearching}
              onShowMorePress={hasNextPage ? list.getNextPage : undefined}
            />
          ) : (
            <ListStores
              {...shared}
              hasNextPage={hasNextPage}
              hasFailed={hasFailed}
              onRequestNextStores={list.getNextPage}
            />
          )}
        </Animated.View>
        {isAnimating && (
          <Animated.View
            style={{
              position: 'absolute',
              right: 16,
              top: transitionButtonPosY,
              zIndex: 100,
              opacity: transition.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }),
            }}
          >
            <FloatImageButton value={showMap ? 'icon.custom.store.list' : 'icon.custom.store.map'} />
          </Animated.View>
        )}
        {children}
      </LoadingState>
      {isSearching && <OverlayLoading />}
    </View>
  );
}
