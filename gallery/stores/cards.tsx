/*
 * Draws the store cards and the toast of the store search. The two sample stores go through the
 * same props, so differences between their cards come from the stores' data alone. Further cards
 * show the full schedule on an order's page and the loading state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { formatAddress } from '~/app/core/format';
import { AnimatedToast, StoreComponent, StoreMapCard } from '~/app/stores/shared';
import { here, plainStore, sampleStore } from './sampleStore';

const stores = [sampleStore, plainStore];
const nothing = () => {};

/**
 * The toast doesn't hide itself: onClose has to set the state that it gets back as isVisible.
 * Nothing sets it to true again, so a closed toast returns only with a new mount.
 */
function Toast() {
  const [isVisible, setVisible] = useState(true);
  return (
    <View style={{ height: 140, overflow: 'hidden' }}>
      <AnimatedToast
        isVisible={isVisible}
        onClose={() => setVisible(false)}
        icon="icon.custom.warning"
        text="Não temos resultados para essa combinação de filtros"
      />
    </View>
  );
}

export const cards = {
  StoreComponent: () => (
    <View style={{ gap: 24 }}>
      {stores.map(store => (
        <StoreComponent
          key={store.id}
          store={store}
          address={formatAddress(store.address)}
          userLocation={here}
          whoPickUpName="maria souza"
          showStoreActions
        />
      ))}
      <StoreComponent
        store={sampleStore}
        address={formatAddress(sampleStore.address)}
        showFullSchedule
        orderDetailPage
      />
    </View>
  ),
  // The last card has neither a location nor isClickable, since it stands for a store that is
  // still loading.
  StoreMapCard: () => (
    <>
      {stores.map(store => (
        <StoreMapCard
          key={store.id}
          store={store}
          location={here}
          cardWidth={300}
          isClickable
          onCardPress={nothing}
        />
      ))}
      <StoreMapCard store={sampleStore} loading cardWidth={300} onCardPress={nothing} />
    </>
  ),
  AnimatedToast: Toast,
};
