import { View } from 'react-native';
import { actions, hasMobile, type StoreButtonType, useWhatsAppSwitch } from '../buttons/storeButtons';
import type { Position, Store } from '../Store';
import { StoreParticularitiesButton, type TextPosition } from './StoreParticularitiesButton';

interface StoreButtonComboProps {
  store: Store;
  location?: Position | null;
  phoneEnabled: boolean;
  textPosition: TextPosition;
  customs: { height: number; iconSize: number };
  allowRow: boolean;
  allowExtended: boolean;
  singleBtn?: boolean;
}

/** What a customer can do with a store, on its own page. */
export function StoreButtonCombo(props: StoreButtonComboProps) {
  const { store, location, phoneEnabled, textPosition, customs, allowRow, allowExtended, singleBtn } = props;
  const isWhatsAppOn = useWhatsAppSwitch();
  const hasFlyer = Boolean(store.priceRange);
  const isAlone = !hasFlyer && !hasMobile(store);

  const buttons: [type: StoreButtonType, isShown: boolean, isExtended: boolean][] = [
    ['route', true, allowExtended || isAlone],
    ['tabloid', hasFlyer, allowExtended],
    ['phone', phoneEnabled, allowExtended || isAlone],
    ['mobile', hasMobile(store) && isWhatsAppOn, allowExtended],
  ];
  return (
    <View style={{ flexDirection: 'row', gap: 8 }}>
      {buttons.map(
        ([type, isShown, isExtended]) =>
          isShown && (
            <StoreParticularitiesButton
              key={type}
              type={type}
              row={allowRow && (!hasFlyer || !hasMobile(store))}
              extended={isExtended}
              singleBtn={singleBtn}
              height={type === 'phone' ? customs.height : undefined}
              iconSize={customs.iconSize}
              textPosition={textPosition}
              onPress={() => actions[type](store, location)}
            />
          ),
      )}
    </View>
  );
}
