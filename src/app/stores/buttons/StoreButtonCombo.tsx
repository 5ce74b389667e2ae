import { View } from 'react-native';
import { useLargeText } from '~/app/core/theme';
import type { Position, Store } from '../Store';
import { StoreActionButton } from './StoreActionButton';
import { actions, hasMobile, useWhatsAppSwitch } from './storeButtons';

/** What a customer can do with a store, under it in the list and on its card. */
export function StoreButtonCombo({ store, location }: { store: Store; location?: Position | null }) {
  const isWhatsAppOn = useWhatsAppSwitch();
  const hasFlyer = Boolean(store.priceRange);
  const isLarge = useLargeText();
  const row = isLarge || !hasFlyer || !hasMobile(store);
  const button = { row, storeName: store.name };
  return (
    <View style={{ flexDirection: isLarge ? 'column' : 'row', gap: 8 }}>
      <StoreActionButton
        type="route"
        {...button}
        extended={!hasFlyer && !hasMobile(store)}
        onPress={() => actions.route(store, location)}
      />
      {hasFlyer && <StoreActionButton type="tabloid" {...button} onPress={() => actions.tabloid(store)} />}
      {hasMobile(store) && isWhatsAppOn && (
        <StoreActionButton type="mobile" {...button} onPress={() => actions.mobile(store)} />
      )}
    </View>
  );
}
